/*
 * Places the character's name and picture around the middle of the view, with the children below
 * the picture. Both halves are positioned from the 50% line by the same offset, so name and
 * picture stay together at any height.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CallPicture } from '@/call/CallPicture';
import type { ConversationChat } from '@/chat/conversationRecords';
import { Typography } from '@/design/Typography';

import { RAISED } from './SpeakingAnimation';

const PICTURE = 160;
/**
 * Reaches from the middle line up to the picture's top edge. If RAISED were 40 this would be 120:
 * the picture would run from 120 above the middle to 40 below it, its centre 40 above.
 */
const MIDDLE = PICTURE / 2 + RAISED;

interface CallFaceProps {
  chat: ConversationChat;
  /** Below the picture. */
  children: ReactNode;
}

/** Whom one talks to: the picture stands where the rings of the animation begin. */
export function CallFace({ chat, children }: CallFaceProps) {
  return (
    <>
      <View style={styles.above}>
        <Typography variant="heading2" align="center" numberOfLines={1}>
          {chat.name}
        </Typography>
      </View>
      <View style={styles.below}>
        <View style={styles.picture}>
          <CallPicture profiles={chat.media.profiles} size={PICTURE} />
        </View>
        {children}
      </View>
    </>
  );
}

/**
 * Name and picture let touches through, and box-none does the same for the space around the
 * children, so a surface underneath can still be pressed there.
 */
const styles = StyleSheet.create({
  above: {
    position: 'absolute',
    start: 24,
    end: 24,
    bottom: '50%',
    marginBottom: MIDDLE + 12,
    pointerEvents: 'none',
  },
  below: {
    position: 'absolute',
    top: '50%',
    bottom: 0,
    start: 0,
    end: 0,
    alignItems: 'center',
    gap: 16,
    marginTop: -MIDDLE,
    pointerEvents: 'box-none',
  },
  picture: { pointerEvents: 'none' },
});

/*
 * Shows a level-up message as a card with a heart that beats when pressed or when the card's event
 * arrives. The card and the listener do not know each other: both call beat with a message id, and
 * the card watches the entry under its own id. The listener renders nothing and has to be mounted
 * for arriving cards to beat.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';

import { useGetConversation } from '@/chat/conversationQueries';
import type { ConversationMessage } from '@/chat/conversationRecords';
import { useRoomEvent } from '@/chat/roomEvents';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useEntry } from '@/core/entryStore';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcHeartFill24 } from '@/design/icons/heart';
import { Typography } from '@/design/Typography';
import { haptics } from '@/platform/haptics';

import { beat, BEAT_TIME, heartbeats } from './heartbeats';

const still = { transform: [{ translateY: 0 }, { scale: 1 }] };
/**
 * Two beats in one run, a strong one peaking at 15% and a weaker one at 71%, with a rest from 30%
 * to 56%. No iteration count is set, so it plays once.
 */
const beating: CSSAnimationProperties = {
  animationName: {
    '0%': still,
    '15%': { transform: [{ translateY: -4 }, { scale: 1.25 }] },
    '30%': still,
    '56%': still,
    '71%': { transform: [{ translateY: -2 }, { scale: 1.2 }] },
    '86%': still,
  },
  animationDuration: BEAT_TIME,
  animationTimingFunction: 'ease-in-out',
};

/** Says that the character has grown closer. */
export function LevelUpCard({ message }: { message: ConversationMessage }) {
  const { id, conversation_id, content } = message;
  const { data: conversation } = useGetConversation(conversation_id);
  // Undefined until a beat is recorded for this message, which keeps older cards still when they
  // are merely displayed.
  const count = useEntry(heartbeats, id);

  function press() {
    haptics.success();
    beat(id);
    // The press is logged even before the conversation has loaded, with empty strings in place of
    // its values.
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_LEVELUP_ANIMATION,
      properties: {
        affection_phase: conversation?.affection_info?.affection_phase ?? '',
        chat_id: conversation?.chat.id ?? '',
      },
    });
  }

  // The count is the key of the animated view, so a changed count mounts a new view and the
  // animation starts afresh. With a constant key, a second press would not replay it.
  return (
    <View style={styles.row}>
      <Touchable activeOpacity={1} testID="level-up-card" style={styles.card} onPress={press}>
        <Animated.View key={count} style={count !== undefined && beating}>
          <IcHeartFill24 size={30} color={colors.primary.pink} />
        </Animated.View>
        {content !== '' && (
          <Typography variant="body1" align="center">
            {content}
          </Typography>
        )}
      </Touchable>
    </View>
  );
}

/** Lets the card beat that arrives while the room is open. */
export function LevelUps({ conversationId }: { conversationId: string }) {
  // Gives the same haptic and beat as a press, but logs no event, since the user did not tap.
  useRoomEvent(conversationId, 'levelUp', (cardId) => {
    haptics.success();
    beat(cardId);
  });
  return null;
}

const styles = StyleSheet.create({
  row: { padding: 12 },
  card: {
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderRadius: 10,
    backgroundColor: colors.white[5],
  },
});

/*
 * Draws one tappable reply at the end side of the chat, sliding down and fading in after a delay
 * that grows with its index. The bubble at index 0 also carries the caption, which is exported so
 * that a placeholder can show it too. A tap or a long press hands the text back to the caller;
 * nothing is sent here.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { cubicBezier, type CSSAnimationProperties } from 'react-native-reanimated';

import { ActionText } from '@/chat/bubbles/ActionText';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcMagicFill24 } from '@/design/icons/magic';
import { Typography } from '@/design/Typography';

const STAGGER = 200;

/**
 * The lists run in parallel: 400 ms of movement, 500 ms of fading. `backwards` applies the `from`
 * frames during the delay; without it a bubble would stand visible until its turn and then jump.
 */
const entrance: CSSAnimationProperties = {
  animationName: [{ from: { transform: [{ translateY: -20 }] } }, { from: { opacity: 0 } }],
  animationDuration: [400, 500],
  animationTimingFunction: [cubicBezier(0.33, 1, 0.68, 1), 'linear'],
  animationFillMode: 'backwards',
};

interface FirstMessageBubbleProps {
  text: string;
  /** From the top; the first one carries the caption, and they come in one after another. */
  index: number;
  onSend: (text: string) => void;
  onLongPress?: (text: string) => void;
  testID?: string;
}

/** A reply that the user may send with a tap. */
export function FirstMessageBubble({
  text,
  index,
  onSend,
  onLongPress,
  testID,
}: FirstMessageBubbleProps) {
  // Index 0 starts after 200 ms, index 2 after 600.
  const delay = (index + 1) * STAGGER;
  const animationDelay = [delay, delay]; // one number would hold for the movement only

  return (
    <Animated.View style={[styles.row, entrance, { animationDelay }]}>
      {index === 0 && <SuggestionCaption />}
      <Touchable
        testID={testID}
        style={styles.bubble}
        onPress={() => onSend(text)}
        onLongPress={onLongPress && (() => onLongPress(text))}
      >
        <ActionText text={text} actionColor={colors.black[40]} />
      </Touchable>
    </Animated.View>
  );
}

export function SuggestionCaption() {
  const { t } = useTranslation();
  return (
    <View style={styles.caption}>
      <IcMagicFill24 size={14} />
      <Typography variant="smallCaption">{t('suggestMessage.youCanReplyLikeThis')}</Typography>
    </View>
  );
}

/**
 * `row` sets no direction, so caption and bubble stack, both at the end side.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'flex-end', marginBottom: 8, paddingEnd: 12 },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 8 },
  bubble: {
    maxWidth: 280,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 16,
    backgroundColor: colors.white[90],
  },
});

/*
 * Shows a user's message in a bubble at the end side of the row and hands its text to ActionText
 * with a separate colour for actions.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { colors } from '@/design/colors';

import { ActionText } from './ActionText';
import { BubbleRow } from './BubbleRow';

interface UserBubbleProps {
  text: string;
  onLongPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function UserBubble({ text, onLongPress, style }: UserBubbleProps) {
  // The caller's style comes last in the array, so its values win over the bubble's own.
  return (
    <BubbleRow side="end" style={[styles.bubble, style]} onLongPress={onLongPress}>
      <ActionText text={text} actionColor={colors.black[50]} />
    </BubbleRow>
  );
}

const styles = StyleSheet.create({
  bubble: {
    maxWidth: 280,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 16,
    borderTopEndRadius: 4,
    backgroundColor: '#e0e0e0',
  },
});

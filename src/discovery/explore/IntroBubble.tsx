/*
 * Shows a text in a bubble, with the parts that the splitter marks as `star` in a dimmer white.
 * All parts are nested in one outer text, so the line limit counts across them and not for each
 * part.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { splitTextByAsterisk } from '@/chat/bubbles/narration';
import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

/**
 * Also the ceiling for callers: a `maxLines` of 20 still gives 12, while 5 gives 5.
 */
const MAX_LINES = 12;

interface IntroBubbleProps {
  text?: string;
  /** Where there is less room than for a dozen. */
  maxLines?: number;
  style?: StyleProp<ViewStyle>;
}

/** A character's first words, narration dimmed. */
export function IntroBubble({ text = '', maxLines = MAX_LINES, style }: IntroBubbleProps) {
  // Every segment but the last ends in a line break, so three segments start on three lines. An
  // undefined text becomes an empty one first.
  const segments = splitTextByAsterisk(text);

  return (
    <View style={[styles.bubble, style]}>
      <Typography variant="chat" numberOfLines={Math.min(maxLines, MAX_LINES)}>
        {segments.map((segment, index) => (
          <Typography
            key={index}
            variant="chat"
            color={segment.type === 'star' ? colors.white[60] : colors.white[100]}
          >
            {`${segment.text} ${index < segments.length - 1 ? '\n' : ''}`}
          </Typography>
        ))}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: colors.gray[90],
  },
});

/*
 * Cuts the text with `splitActions` and nests the starred pieces as coloured `Text` inside one
 * `Typography`. Nesting keeps it a single paragraph, so the pieces wrap together as running text.
 */
import { Text } from 'react-native';

import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

import { splitActions } from './narration';

/** A user's own words, with what stands between asterisks set apart. */
export function ActionText({ text, actionColor }: { text: string; actionColor: string }) {
  return (
    <Typography variant="chat" color={colors.black[100]}>
      {splitActions(text).map((segment, index) =>
        segment.type === 'star' ? (
          <Text key={index} style={{ color: actionColor }}>
            {segment.text}
          </Text>
        ) : (
          segment.text
        ),
      )}
    </Typography>
  );
}

import { Text } from 'react-native';

import { wordsOf } from '@/chat/stream/reveal';
import { Typography } from '@/design/Typography';

import type { TextSegment } from './narration';
import { segmentColor } from './Paragraph';

/** A word is fully there with the fourth one after it. */
const FADE = [0.75, 0.5, 0.25];

/** A paragraph whose words appear one after another; each fades in while the next ones come. */
export function AnimatedParagraph({ paragraph, words }: { paragraph: TextSegment; words: number }) {
  const shown = wordsOf(paragraph).slice(0, words);
  const settled = Math.max(0, shown.length - FADE.length);
  return (
    <Typography variant="chat" color={segmentColor[paragraph.type]}>
      {shown.slice(0, settled).join('')}
      {shown.slice(settled).map((word, index) => (
        <Text key={settled + index} style={{ opacity: FADE[index] }}>
          {word}
        </Text>
      ))}
    </Typography>
  );
}

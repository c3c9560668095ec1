import { Text } from 'react-native';

import { shownWords, wordsOf } from '@/chat/stream/reveal';
import { useEntry } from '@/core/entryStore';
import { Typography } from '@/design/Typography';

import type { TextSegment } from './narration';
import { segmentColor } from './Paragraph';

/**
 * How a new word fades in while the next ones come. Colours, because each see-through element
 * would be a layer of its own.
 */
const FADING: Record<TextSegment['type'], readonly string[]> = {
  star: ['#ffffff60', '#ffffff40', '#ffffff20'],
  basic: ['#fcfcfcc0', '#fcfcfc80', '#fcfcfc40'],
};

interface AnimatedParagraphProps {
  messageId: string;
  paragraph: TextSegment;
}

/** A paragraph whose words appear one after another. */
export function AnimatedParagraph({ messageId, paragraph }: AnimatedParagraphProps) {
  const words = useEntry(shownWords, messageId);
  const shown = wordsOf(paragraph).slice(0, words);
  const fading = shown.splice(-FADING.basic.length);
  return (
    <Typography variant="chat" color={segmentColor[paragraph.type]}>
      {shown.join('')}
      {fading.map((word, index) => (
        <Text
          key={shown.length + index}
          style={{ color: FADING[paragraph.type].at(index - fading.length) }}
        >
          {word}
        </Text>
      ))}
    </Typography>
  );
}

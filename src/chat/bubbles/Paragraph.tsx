/*
 * Draws one settled paragraph. `memo` compares two plain strings, so finished paragraphs are not
 * drawn again while the next one grows.
 */
import { memo } from 'react';

import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

import type { TextSegment } from './narration';

/**
 * `AnimatedParagraph` uses these too, so a paragraph keeps its colour when its reveal ends.
 */
export const segmentColor: Record<TextSegment['type'], string> = {
  star: colors.white[50],
  basic: colors.white[100],
};

/** One block of a character's text: narration is dimmed. */
export const Paragraph = memo(function Paragraph({ text, type }: TextSegment) {
  return (
    <Typography variant="chat" color={segmentColor[type]}>
      {text}
    </Typography>
  );
});

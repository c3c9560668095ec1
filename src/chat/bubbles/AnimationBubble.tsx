/*
 * Shows a reply in the making: finished paragraphs stand still, `next` is revealed word by word,
 * and dots fill the pauses. The refresh button is held back until the reveal is over, so a reply
 * can't be replaced halfway.
 */
import type { Reveal } from '@/chat/stream/reveal';
import { colors } from '@/design/colors';

import { AnimatedParagraph } from './AnimatedParagraph';
import { CharacterBubble } from './CharacterBubble';
import { Paragraph } from './Paragraph';
import { TypingDots } from './TypingDots';

interface AnimationBubbleProps {
  messageId: string;
  reveal: Reveal | undefined;
  /** No more text comes for now; what is there stays. */
  isError?: boolean;
  onRefresh?: () => void;
}

/** A reply that is being revealed. */
export function AnimationBubble({ messageId, reveal, isError, onRefresh }: AnimationBubbleProps) {
  const { paragraphs = [], next, isOver = false } = reveal ?? {};
  // Without a `reveal` the defaults give an empty, unfinished reply, so the bubble holds nothing
  // but the large dots. Once text stands there, smaller ones follow it.
  const isEmpty = paragraphs.length === 0 && !next;

  return (
    <CharacterBubble onRefresh={isOver ? onRefresh : undefined}>
      {paragraphs.map((paragraph, index) => (
        <Paragraph key={index} {...paragraph} />
      ))}
      {next && <AnimatedParagraph messageId={messageId} paragraph={next} />}
      {!next && !isOver && (
        <TypingDots
          size={isEmpty ? 6 : 3}
          color={isError ? colors.additional.negativeNoti : undefined}
        />
      )}
    </CharacterBubble>
  );
}

import { reveals } from '@/chat/stream/reveal';
import { useEntry } from '@/core/entryStore';
import { colors } from '@/design/colors';

import { AnimatedParagraph } from './AnimatedParagraph';
import { CharacterBubble } from './CharacterBubble';
import { Paragraph } from './Paragraph';
import { TypingDots } from './TypingDots';

interface AnimationBubbleProps {
  messageId: string;
  /** No more text comes for now; what is there stays. */
  isError?: boolean;
  onRefresh?: () => void;
}

/** A reply that is being revealed. Only this bubble redraws while its text arrives. */
export function AnimationBubble({ messageId, isError, onRefresh }: AnimationBubbleProps) {
  const {
    paragraphs = [],
    whole = 0,
    words = 0,
    isOver = false,
  } = useEntry(reveals, messageId) ?? {};
  const next = paragraphs[whole];
  const isEmpty = whole === 0 && !next;

  return (
    <CharacterBubble onRefresh={isOver ? onRefresh : undefined}>
      {paragraphs.slice(0, whole).map((paragraph, index) => (
        <Paragraph key={index} {...paragraph} />
      ))}
      {next && <AnimatedParagraph paragraph={next} words={words} />}
      {!next && !isOver && (
        <TypingDots
          size={isEmpty ? 6 : 3}
          color={isError ? colors.additional.negativeNoti : undefined}
        />
      )}
    </CharacterBubble>
  );
}

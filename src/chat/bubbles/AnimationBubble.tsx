import { useEntry } from '@/core/entryStore';
import { reveals } from '@/chat/stream/reveal';
import { colors } from '@/design/colors';

import { AnimatedParagraph } from './AnimatedParagraph';
import { CharacterBubble } from './CharacterBubble';
import { Paragraph } from './Paragraph';
import { TypingDots } from './TypingDots';

interface AnimationBubbleProps {
  messageId: string;
  createdAt?: string;
  isError?: boolean;
  onRefresh?: () => void;
}

/** A reply that is being revealed. Only this bubble redraws while its text arrives. */
export function AnimationBubble({ messageId, createdAt, isError, onRefresh }: AnimationBubbleProps) {
  const reveal = useEntry(reveals, messageId);
  const next = reveal?.paragraphs[reveal.whole];
  const isEmpty = !reveal || (reveal.whole === 0 && !next);

  return (
    <CharacterBubble createdAt={createdAt} onRefresh={reveal?.isOver ? onRefresh : undefined}>
      {isError || isEmpty ? (
        <TypingDots color={isError ? colors.additional.negativeNoti : undefined} />
      ) : (
        <>
          {reveal.paragraphs.slice(0, reveal.whole).map((paragraph, index) => (
            <Paragraph key={index} {...paragraph} />
          ))}
          {next && <AnimatedParagraph paragraph={next} words={reveal.words} />}
          {!next && !reveal.isOver && <TypingDots size={3} />}
        </>
      )}
    </CharacterBubble>
  );
}

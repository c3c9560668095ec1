import { colors } from '@/design/colors';

import { CharacterBubble } from './CharacterBubble';
import { splitTextByAsterisk } from './narration';
import { Paragraph } from './Paragraph';
import { TypingDots } from './TypingDots';

interface SystemBubbleProps {
  text: string;
  createdAt?: string;
  /** The reply failed, so there is no text. */
  isError?: boolean;
  onRefresh?: () => void;
}

/** A reply of the character, as its record has it. */
export function SystemBubble({ text, createdAt, isError = false, onRefresh }: SystemBubbleProps) {
  const segments = splitTextByAsterisk(text);
  return (
    <CharacterBubble createdAt={createdAt} onRefresh={onRefresh}>
      {isError || segments.length === 0 ? (
        <TypingDots color={isError ? colors.additional.negativeNoti : undefined} />
      ) : (
        segments.map((segment, index) => (
          <Paragraph
            key={index}
            type={segment.type}
            text={segment.type === 'basic' ? segment.text.replaceAll('"', '') : segment.text}
          />
        ))
      )}
    </CharacterBubble>
  );
}

/*
 * Shows one reply in a character's bubble. The text is cut into narration and speech first, then
 * at blank lines, and each piece becomes a paragraph of its type. After an error, or when no piece
 * is left, typing dots stand in for the paragraphs.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { colors } from '@/design/colors';

import { CharacterBubble } from './CharacterBubble';
import { splitReply, type TextSegment } from './narration';
import { Paragraph } from './Paragraph';
import { TypingDots } from './TypingDots';

function splitAtBlankLines({ text, type }: TextSegment): TextSegment[] {
  // Narration between paired asterisks can run over blank lines, so this cut comes after the one
  // at asterisks and each part keeps its segment's type.
  return text.split(/\n\s*\n/).map((part) => ({ text: part, type }));
}

interface SystemBubbleProps {
  text: string;
  /** The reply failed, so there is no text. */
  isError?: boolean;
  onRefresh?: () => void;
  onLongPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A reply of the character, as its record has it. */
export function SystemBubble({
  text,
  isError = false,
  onRefresh,
  onLongPress,
  style,
}: SystemBubbleProps) {
  const paragraphs = splitReply(text).flatMap(splitAtBlankLines);
  return (
    <CharacterBubble onRefresh={onRefresh} onLongPress={onLongPress} style={style}>
      {isError || paragraphs.length === 0 ? (
        <TypingDots color={isError ? colors.additional.negativeNoti : undefined} />
      ) : (
        paragraphs.map(({ text, type }, index) => (
          <Paragraph
            key={index}
            type={type}
            text={type === 'basic' ? text.replaceAll('"', '') : text}
          />
        ))
      )}
    </CharacterBubble>
  );
}

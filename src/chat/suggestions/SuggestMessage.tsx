/*
 * Shows one suggestion as a tappable bubble, or a skeleton in its place as long as it has no text.
 */
import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/design/images/Skeleton';

import type { Suggestion } from './fetchSuggestions';
import { FirstMessageBubble, SuggestionCaption } from './FirstMessageBubble';

interface SuggestMessageProps {
  suggestion: Suggestion;
  index: number;
  onSend: (suggestion: Suggestion) => void;
  onLongPress: (suggestion: Suggestion) => void;
}

export function SuggestMessage({ suggestion, index, onSend, onLongPress }: SuggestMessageProps) {
  const { text } = suggestion;
  // An empty text still counts as a text. The bubble mounts only here, so its entrance plays when
  // the text arrives.
  if (text !== undefined) {
    return (
      <FirstMessageBubble
        testID={`chat-suggest-message-${index}`}
        text={text}
        index={index}
        onSend={() => onSend(suggestion)}
        onLongPress={() => onLongPress(suggestion)}
      />
    );
  }
  return (
    <View style={styles.row}>
      {index === 0 && <SuggestionCaption />}
      <Skeleton width={280} height={100} borderRadius={10} />
    </View>
  );
}

/**
 * Matches the bubble's own row, so the margins stay put when the text replaces the skeleton.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'flex-end', marginBottom: 8, paddingEnd: 12 },
});

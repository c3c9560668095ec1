import { StyleSheet, View } from 'react-native';

import type { ConversationMessage } from '@/chat/conversationRecords';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { StoryMessage } from '@/stories/StoryMessage';

export interface SelectableRow {
  key: string;
  createdAt: string;
  message: ConversationMessage;
  /** The newest is 0. */
  index: number;
  isChosen: boolean;
  /** The ends of the run close its frame. */
  isOldest: boolean;
  isNewest: boolean;
}

interface SelectableMessageProps {
  row: SelectableRow;
  onPress: (id: string) => void;
}

/** A message that can become part of a story: one frame holds the chosen ones, the others are dim. */
export function SelectableMessage({ row, onPress }: SelectableMessageProps) {
  const { message, index, isChosen, isOldest, isNewest } = row;
  // A side without width: a phone draws one without colour all the same.
  const ends = { borderTopWidth: Number(isOldest), borderBottomWidth: Number(isNewest) };
  return (
    <Touchable
      testID={`create-story-message-${index}`}
      aria-pressed={isChosen}
      activeOpacity={0.8}
      onPress={() => onPress(message.id)}
      style={styles.row}
    >
      <View style={styles.message}>
        <StoryMessage message={message} />
      </View>
      <View style={[styles.cover, isChosen ? [styles.frame, ends] : styles.dim]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { paddingTop: 8 },
  message: { pointerEvents: 'none' },
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  frame: {
    marginHorizontal: 4,
    borderStyle: 'dashed',
    borderColor: colors.white[100],
    borderStartWidth: 1,
    borderEndWidth: 1,
  },
  dim: { backgroundColor: colors.black[40] },
});

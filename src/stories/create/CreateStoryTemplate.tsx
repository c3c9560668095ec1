/*
 * Turns messages that come newest first into rows that run oldest first, and marks those inside
 * the chosen range. The choice itself lives with the parent: a tap leaves as an id through
 * `onPressMessage` and returns as a new `range`. The first time a range appears, the list scrolls
 * to its start, once in the life of the component.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ConversationMessage } from '@/chat/conversationRecords';
import { MessageList, type MessageListRef } from '@/chat/room/MessageList';
import { useUpDownButton } from '@/design/controls/useUpDownButton';

import type { Range } from './range';
import { SelectableMessage, type SelectableRow } from './SelectableMessage';

/** By then the list has laid out its rows. */
const SCROLL_DELAY = 500;

interface CreateStoryTemplateProps {
  /** Newest first. */
  messages: readonly ConversationMessage[];
  range?: Range;
  onPressMessage: (id: string) => void;
  onReachOldest: () => void;
}

/** A conversation whose messages are chosen by their ends. */
export function CreateStoryTemplate({
  messages,
  range,
  onPressMessage,
  onReachOldest,
}: CreateStoryTemplateProps) {
  const list = useRef<MessageListRef>(null);
  const scrollButtons = useUpDownButton({ listRef: list, inverted: true, isBottomAnchored: true });

  // `index` is given before the order is reversed, so it can be compared with `range`. Of 60
  // messages the newest keeps index 0 but becomes the last row, at position 59.
  const rows = messages
    .map((message, index): SelectableRow => {
      // Both ends belong to the run. For 10 to 40, message 10 is its newest and 40 its oldest,
      // while 41 stays outside. In a run of one both flags are true, which closes the frame above
      // and below.
      const isChosen = !!range && index >= range.startIndex && index <= range.endIndex;
      return {
        key: message.id,
        createdAt: message.created_at,
        message,
        index,
        isChosen,
        isOldest: isChosen && index === range.endIndex,
        isNewest: isChosen && index === range.startIndex,
      };
    })
    .reverse();

  const startId = range && messages[range.startIndex]?.id;
  // Keeps the first start that was seen and is not cleared, so later taps or a reset do not move
  // the list under the user's finger.
  const firstStart = useRef<string>(undefined);
  useEffect(() => {
    if (startId === undefined || firstStart.current !== undefined) return;
    firstStart.current = startId;
    setTimeout(() => {
      // Searched when the timer fires and in the list's own data, because older messages loaded
      // meanwhile are put in front and shift the positions.
      const index = list.current
        ?.getState()
        .data.findIndex((row) => (row as SelectableRow).key === startId);
      // Undefined when the list is not mounted, -1 when it does not hold the message; neither
      // leaves anything to scroll to.
      if (index === undefined || index < 0) return;
      void list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: true });
    }, SCROLL_DELAY);
  }, [startId]);

  return (
    <View style={styles.list}>
      {messages.length > 0 && (
        <MessageList
          ref={list}
          rows={rows}
          renderRow={(row) => <SelectableMessage row={row} onPress={onPressMessage} />}
          anchorIndex={undefined}
          header={null}
          footer={null}
          onReachOldest={onReachOldest}
          onScroll={scrollButtons.onScroll}
        />
      )}
      {scrollButtons.renderScrollButtons()}
    </View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1, overflow: 'hidden' } }); // the scroll buttons wait below

import { useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';

import { refreshMessagesLater } from '@/chat/messageQueries';
import { useRoomEvent } from '@/chat/roomEvents';
import { followReply, replyTroubles } from '@/chat/stream/followReply';
import type { Reveal } from '@/chat/stream/reveal';
import { useEntry } from '@/core/entryStore';

import { AnimationBubble } from './AnimationBubble';
import { StreamingError } from './StreamingError';

/** Takes about ten lines of text. */
const ROOM = 200;
const LINE = 26;

interface StreamingBubbleProps {
  conversationId: string;
  messageId: string;
  /** Nothing has arrived without it. */
  reveal: Reveal | undefined;
  /** Nothing stands below. */
  isLast: boolean;
  onRefresh?: () => void;
}

/**
 * A reply while it is written and revealed, with the way out when it cannot be read. It grows into
 * free room below it, so that the list moves now and then and not with every line.
 */
export function StreamingBubble(props: StreamingBubbleProps) {
  const { conversationId, messageId, reveal, isLast, onRefresh } = props;
  const trouble = useEntry(replyTroubles, messageId);
  const [minHeight, setMinHeight] = useState(0);
  const [isClosed, setClosed] = useState(false);
  useRoomEvent(conversationId, 'refused', () => setClosed(false)); // it says why

  function tryAgain() {
    setClosed(false);
    followReply(conversationId, messageId);
  }

  function close() {
    setClosed(true);
    refreshMessagesLater(conversationId);
  }

  function makeRoom({ nativeEvent }: LayoutChangeEvent) {
    const { height } = nativeEvent.layout;
    if (height > minHeight - LINE) setMinHeight(height + ROOM);
  }

  return (
    <View style={isLast && { minHeight }}>
      <View onLayout={makeRoom}>
        <AnimationBubble
          messageId={messageId}
          reveal={reveal}
          isError={trouble !== undefined}
          onRefresh={onRefresh}
        />
        {trouble && !isClosed && (
          <StreamingError type={trouble} onPress={tryAgain} onClose={close} />
        )}
      </View>
    </View>
  );
}

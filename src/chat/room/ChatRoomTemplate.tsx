import { useRef, useState } from 'react';
import { Text, TextInput, View } from 'react-native';

import { useGetConversationMessages } from '@/chat/messageQueries';
import { useEntry } from '@/core/entryStore';

import { MessageList, type MessageListRef } from './MessageList';
import { MessageRow } from './MessageRow';
import { findDelivered, outgoingMessages, rowKey, sendMessage } from './sendMessage';

export function ChatRoomTemplate({ conversationId }: { conversationId: string }) {
  const list = useRef<MessageListRef>(null);
  const [isSend, setSend] = useState(false);
  const [text, setText] = useState('');
  const { messages = [], fetchNextPage, isFetching } = useGetConversationMessages(conversationId, {
    refetchOnMount: 'always',
  });
  const outgoing = useEntry(outgoingMessages, conversationId);
  const all = outgoing && !findDelivered(messages, outgoing) ? [outgoing, ...messages] : messages;
  const rows = all.map((message, index) => ({ key: rowKey(message), message, isNewest: index === 0 })).reverse();
  if (!rows.length) return <Text style={{ color: 'white' }}>{String(isFetching)}</Text>;
  return (
    <View style={{ flex: 1 }}>
      <MessageList
        ref={list}
        rows={rows}
        renderRow={(row) => <MessageRow message={row.message} isNewest={row.isNewest} />}
        header={<View style={{ height: 200, backgroundColor: '#222' }} />}
        footer={null}
        anchorIndex={isSend ? rows.findLastIndex((row) => row.message.role === 'user') : undefined}
        onReachOldest={() => void fetchNextPage()}
        onScroll={() => {}}
      />
      <TextInput
        style={{ height: 50, color: 'white', backgroundColor: '#333' }}
        value={text}
        onChangeText={setText}
        onSubmitEditing={() => {
          sendMessage(conversationId, text);
          setText('');
          setSend(true);
        }}
      />
    </View>
  );
}

/*
 * Lays out the top of a chat room: a bar with the conversation's identity, and below it a
 * pressable affection row that opens a sheet with the stages. The conversation is fetched here and
 * handed down to both rows, so they show the same record. Each time the screen gains focus, the
 * conversation and the balance are fetched again.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useGetConversation } from '@/chat/conversationQueries';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import { keyboard } from '@/platform/keyboard';
import { usePoint } from '@/wallet/pointQueries';

import { AffectionRateProgressBar } from './AffectionRateProgressBar';
import { ChatHeaderBar } from './ChatHeaderBar';
import { RelationBottomSheet } from './RelationBottomSheet';

/** How far the shade reaches below the header, over the first messages. */
const FADE = 20;

/** The top bar of the chat room: whom the user talks to, the balance, the relationship. */
export function ChatHeader({ conversationId }: { conversationId: string }) {
  const { data: conversation, refetch: refetchConversation } = useGetConversation(conversationId);
  const { refetch: refetchBalance } = usePoint();
  const { top } = useSafeAreaInsets();
  // Zero until the first layout reports the real height. The shade is built from it: with a top
  // inset of 47 and a height of 100 it starts at -47 and is 167 tall, ending 20 below the header.
  const [height, setHeight] = useState(0);
  const relation = useBottomSheetV2({ isHandle: true });

  // The callback must keep its identity between renders, or the effect would run again on each of
  // them and refetch without end.
  useFocusEffect(
    useCallback(() => {
      if (conversationId !== '') void refetchConversation();
      // The balance follows half a second later; losing focus before that cancels the request.
      const timer = setTimeout(() => void refetchBalance(), 500);
      return () => clearTimeout(timer);
    }, [conversationId, refetchConversation, refetchBalance]),
  );

  function openRelation() {
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_RELATIONSHIP_BAR,
      properties: {
        chat_id: conversation?.chat.id,
        relationship_level: conversation?.affection_info?.affection_phase,
      },
    });
    keyboard.dismiss();
    relation.openSheet();
  }

  return (
    <View
      style={styles.header}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <LinearGradient
        colors={[colors.black[100], `${colors.black[100]}00`]}
        locations={[0.8894, 1]}
        style={[styles.shade, { top: -top, height: top + height + FADE }]}
      />
      <ChatHeaderBar conversationId={conversationId} conversation={conversation} />
      <Touchable onPress={openRelation} style={styles.relation}>
        <AffectionRateProgressBar affectionInfo={conversation?.affection_info} />
      </Touchable>
      {relation.renderBottomSheet({
        children: <RelationBottomSheet conversationId={conversationId} />,
      })}
    </View>
  );
}

/**
 * The shade hangs over the content under the header, so it has to let touches through, and the
 * zIndex keeps the header painted above its later siblings.
 */
const styles = StyleSheet.create({
  header: { zIndex: 1 },
  shade: { position: 'absolute', start: 0, end: 0, pointerEvents: 'none' },
  relation: { paddingVertical: 8, paddingHorizontal: 16 },
});

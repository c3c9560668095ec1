/*
 * Lays out the chat tab: the header, the conversation list and, once there is data, the review
 * prompt. The list shows one of four states, tested in this order: skeletons while loading,
 * nothing without data, an invitation when empty, otherwise the rows. Data is read again when the
 * screen gains focus, and further pages are fetched as the end of the list is reached.
 */
import { LegendList } from '@legendapp/list/react-native';
import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { Conversation } from '@/chat/conversationRecords';
import { resetRouter } from '@/core/navigation/resetRouter';
import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { isLandingToSearchAbt } from '@/core/sync/AppApi';
import { useKnownAbts } from '@/core/sync/syncQueries';
import { NotContent } from '@/design/controls/NotContent';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { Skeleton } from '@/design/images/Skeleton';

import { CHAT_ITEM_HEIGHT, ChatItem } from './ChatItem';
import { ReviewPrompt } from './ReviewPrompt';
import { SearchHeader } from './SearchHeader';

interface ChatTemplateProps {
  /** Absent before the first answer. */
  flatData?: Conversation[];
  /**
   * Takes precedence over flatData: the page also sets it with an empty list, and skeletons are
   * then shown instead of the invitation.
   */
  isLoading: boolean;
  hasNextPage: boolean;
  isFetchingNextPage: boolean;
  fetchNextPage: () => Promise<unknown>;
  refetch: () => Promise<unknown>;
}

const placeholders = Array.from({ length: 10 }, (_, index) => index);

export function ChatTemplate({ refetch, ...list }: ChatTemplateProps) {
  const { t } = useTranslation();

  // useFocusEffect needs a stable callback, or it would run again on each render while focused.
  // The void keeps the promise from being returned where a cleanup function is expected.
  useFocusEffect(useCallback(() => void refetch(), [refetch]));

  return (
    <DefaultTemplate showBottomEdge={false}>
      <SearchHeader title={t('chat.conversation')} entryPoint={SCREENS.CHAT} />
      <ChatList {...list} />
      {list.flatData && <ReviewPrompt conversations={list.flatData} />}
    </DefaultTemplate>
  );
}

function ChatList({
  flatData,
  isLoading,
  hasNextPage,
  isFetchingNextPage,
  fetchNextPage,
}: Omit<ChatTemplateProps, 'refetch'>) {
  const { t } = useTranslation();
  // Decides where the button of the empty list leads: to the search tab for this test group, to
  // the explore tab for the others.
  const isSearchFirst = isLandingToSearchAbt(useKnownAbts());

  if (isLoading) {
    return (
      <ScrollView contentContainerStyle={styles.placeholders}>
        {placeholders.map((index) => (
          <Skeleton key={index} height={80} borderRadius={10} />
        ))}
      </ScrollView>
    );
  }
  if (!flatData) return null; // a list that starts empty would not show what comes later
  if (flatData.length === 0) {
    return (
      <NotContent
        title={t('chat.startConversation')}
        content={t('chat.thereAreCharactersWaiting')}
        btnLabel={t('chat.exploreCharacter')}
        onPress={() => resetRouter(isSearchFirst ? SCREENS.SEARCH_TAB : SCREENS.EXPLORE)}
        style={styles.empty}
      />
    );
  }
  return (
    <LegendList
      data={flatData}
      keyExtractor={({ id }) => id}
      renderItem={({ item }: { item: Conversation }) => <ChatItem data={item} />}
      estimatedItemSize={CHAT_ITEM_HEIGHT}
      recycleItems
      onEndReached={() => {
        // The end may be reached again while a page is still on its way; the second condition
        // keeps that from starting another fetch.
        if (hasNextPage && !isFetchingNextPage) void fetchNextPage();
      }}
    />
  );
}

const styles = StyleSheet.create({
  placeholders: { gap: 8, paddingHorizontal: 16 },
  empty: { flex: 1, paddingHorizontal: 16 },
});

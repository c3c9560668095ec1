/*
 * Copies what the app's queries know about the user to crash reports and analytics. Each value has
 * its own effect, so it is sent when it arrives or changes, without waiting for the others.
 */
import { useEffect } from 'react';

import { useGetConversations } from '@/chat/conversationQueries';
import { mixpanelStatistics } from '@/core/analytics/providers/mixpanelStatistics';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useAuthMe } from '@/core/auth/authQueries';
import { AbtStatus } from '@/core/sync/abtRecord';
import { useAbt, useAppSyncStatus } from '@/core/sync/syncQueries';
import { crashReports } from '@/platform/crashReports';

/**
 * Undefined means not known or not applicable: nothing is sent, and a value registered earlier
 * stays as it is.
 */
function useSuperProperty(name: string, value: string | number | undefined): void {
  useEffect(() => {
    if (value === undefined) return;
    mixpanelStatistics.getInstance()?.registerSuperProperties({ [name]: value });
  }, [name, value]);
}

/** Tells the outside services who uses the app, and what goes with every event. */
export function useAnalyticsUser(): void {
  const userId = useAuthMe().data?.id;
  const chatModel = useAbt().data?.item.conversation_llm_abt;
  const abts = useAppSyncStatus().data?.abts;
  const conversations = useGetConversations({ page_size: 30 }).data?.pages;

  // Doesn't clear anything when the id goes away; the logout handler in `SignedInLayout` does
  // that.
  useEffect(() => {
    if (!userId) return;
    console.info('👦 [Login User]', userId);
    crashReports.setUser(userId);
    void StatisticsFactory.getInstance().setUserId(userId);
  }, [userId]);

  useSuperProperty(
    'chatModel',
    chatModel?.status === AbtStatus.ACTIVE ? chatModel.group : undefined,
  );
  // Counts only the pages loaded so far: pages of 30 and 12 give 42, and the number grows as more
  // are fetched.
  useSuperProperty(
    'conversation_length',
    conversations?.reduce((sum, { items }) => sum + items.length, 0),
  );
  // Stays undefined until the sync has answered. After that, a missing entry or an empty group is
  // reported as 'unassigned'.
  useSuperProperty(
    'chat_profile_short_form',
    abts && (abts.find(({ name }) => name === 'chat_profile_short_form')?.group || 'unassigned'),
  );
}

/*
 * Holds the current tab and translates between its value, for the tab bar, and its position, for
 * the pager.
 */
import { useState } from 'react';

import { useTranslation } from '@/core/i18n/useTranslation';

import type { NotificationTab } from './notificationRecords';

/**
 * The order sets both the tabs and the pages.
 */
const VALUES: readonly NotificationTab[] = ['all', 'like', 'comment', 'follow'];

export function useNotificationBoxTabs() {
  const { t } = useTranslation();
  const [currentTab, setCurrentTab] = useState<NotificationTab>('all');

  function handleTabPress(value: string) {
    // Narrows a plain string to a tab; an unknown value changes nothing.
    const tab = VALUES.find((each) => each === value);
    if (tab) setCurrentTab(tab);
  }

  function handlePageSelected(position: number) {
    // Position 2 gives "comment"; position 4 gives undefined and is ignored.
    const tab = VALUES[position];
    if (tab) setCurrentTab(tab);
  }

  return {
    tabs: VALUES.map((value) => ({ value, label: t(`notificationBox.tabs.${value}`) })),
    currentTab,
    currentIndex: VALUES.indexOf(currentTab),
    handleTabPress,
    handlePageSelected,
  };
}

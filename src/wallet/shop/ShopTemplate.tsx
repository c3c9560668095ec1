import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';

import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useTranslation } from '@/core/i18n/useTranslation';
import { TabsV2 } from '@/design/tabs/TabsV2';

import { ShopHeader } from './ShopHeader';
import { shopTabs } from './shopTabs';

export function ShopTemplate() {
  const { t } = useTranslation();
  const params = useLocalSearchParams<{ tab?: string }>();
  const [tab, setTab] = useState(params.tab ?? 'purchase');
  const Content = shopTabs.find(({ value }) => value === tab)?.Content;

  function changeTab(next: string) {
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_SHOP,
      properties: { tab: next },
    });
    setTab(next);
  }

  return (
    <>
      <ShopHeader title={t('shop.title')} />
      <TabsV2
        tabs={shopTabs.map(({ value, label }) => ({ value, label: t(label) }))}
        value={tab}
        onChangeTab={changeTab}
      />
      {Content && <Content />}
    </>
  );
}

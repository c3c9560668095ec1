/*
 * Sets a plain title above the menu where MorePage has a back button; the entries come from the
 * same MoreTemplate, so a change there shows in both places.
 */
import { StyleSheet } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { Typography } from '@/design/Typography';

import { MoreTemplate } from './MoreTemplate';

/** The menu as a tab of its own, which nothing lies behind. */
export function MoreTab() {
  const { t } = useTranslation();
  // The bottom edge is left out here, while MorePage colours it.
  return (
    <DefaultTemplate showBottomEdge={false}>
      <Typography variant="heading3" role="heading" style={styles.title}>
        {t('more.title')}
      </Typography>
      <MoreTemplate />
    </DefaultTemplate>
  );
}

const styles = StyleSheet.create({ title: { paddingVertical: 16, paddingHorizontal: 16 } });

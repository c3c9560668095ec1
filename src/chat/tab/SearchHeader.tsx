/*
 * Draws the title row of a main tab with the notification bell and a search button, which passes
 * the tab's screen on to the search as its entry point.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { type Screen, SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { Touchable } from '@/design/controls/Touchable';
import { IcSearchOutline24 } from '@/design/icons/search';
import { Typography } from '@/design/Typography';
import { NotificationBell } from '@/engagement/notificationBox/NotificationBell';

interface SearchHeaderProps {
  title: string;
  /** Whose header it is. */
  entryPoint: Screen;
}

/** The head of a main tab, with the ways to the notifications and to the search. */
export function SearchHeader({ title, entryPoint }: SearchHeaderProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.header}>
      <Typography variant="display" role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Typography>
      <NotificationBell style={styles.bell} />
      <Touchable
        aria-label={t('common.search')}
        onPress={() => router.navigate({ pathname: SCREENS.SEARCH_TAB, params: { entryPoint } })}
        style={styles.button}
      >
        <IcSearchOutline24 />
      </Touchable>
    </View>
  );
}

/**
 * Only the title grows, which holds the two buttons at the end of the row while a long title is
 * cut to one line. The search button's padding and margin add up to 10 + 6 = 16, so its icon is
 * inset as far as the title is by paddingStart.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12, paddingStart: 16 },
  title: { flex: 1 },
  bell: { padding: 10 },
  button: { padding: 10, marginEnd: 6 },
});

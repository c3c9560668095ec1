/*
 * Draws the bar that stays on top of a creator's page and fades between two forms of it. On
 * another creator's page, once the profile has scrolled away, it shows picture, name and follow
 * button; otherwise it shows the title with buttons at the end. Those buttons are the page menu
 * for a loaded profile of someone else, and shop, notifications and more in the remaining cases.
 * The follow state comes from a hook fed with the same profile data as the page below.
 */
import { router } from 'expo-router';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcKepOutline20Custom } from '@/design/icons/kep';
import { IcListOutline24 } from '@/design/icons/list';
import { ActionBarHeight } from '@/design/layout';
import { NotificationBell } from '@/engagement/notificationBox/NotificationBell';
import type { CreatorProfileItem } from '@/profiles/creators/creatorRecords';
import { useCreatorFollow } from '@/profiles/creators/useCreatorFollow';

import { CreatorBackHeader, CreatorFollowHeader } from './CreatorBars';

interface CreatorHeaderProps {
  /**
   * Undefined while the profile loads; the title is then empty.
   */
  data?: CreatorProfileItem;
  isCreator: boolean;
  /** The profile has been scrolled away. */
  isCollapsed: boolean;
  openDrawer: () => void;
}

/**
 * Built once for the module and shared by both bars. Equal durations let one fade out over the
 * same 300 ms in which the other fades in.
 */
const [entering, exiting] = [FadeIn.duration(300), FadeOut.duration(300)];

/** The bar that stays above the page. */
export function CreatorHeader({ data, isCreator, isCollapsed, openDrawer }: CreatorHeaderProps) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { isFollowing, onPressFollow } = useCreatorFollow({ data });
  const title = data?.nickname ?? '';
  // Includes the check that data is there, which is why data.media can be read below without
  // another one.
  const isOthers = data !== undefined && !isCreator;

  // The different keys make React replace one bar with the other instead of updating it in place,
  // and without that replacement neither fade would run.
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <View style={styles.bars}>
        {isOthers && isCollapsed ? (
          <Animated.View key="follow" entering={entering} exiting={exiting} style={styles.bar}>
            <CreatorFollowHeader
              title={title}
              profileUrl={data.media?.profile?.url}
              isFollowing={isFollowing}
              onPressFollow={onPressFollow}
            />
          </Animated.View>
        ) : (
          <Animated.View key="back" entering={entering} exiting={exiting} style={styles.bar}>
            <CreatorBackHeader
              title={title}
              isCreator={isCreator}
              rightButtons={
                isOthers ? (
                  <BarButton label={t('more.title')} onPress={openDrawer}>
                    <IcListOutline24 />
                  </BarButton>
                ) : (
                  <OwnButtons />
                )
              }
            />
          </Animated.View>
        )}
      </View>
    </View>
  );
}

function OwnButtons() {
  const { t } = useTranslation();
  return (
    <>
      <BarButton
        testID="my-shop-button"
        label={t('more.shop')}
        onPress={() => router.push(SCREENS.SHOP)}
      >
        <IcKepOutline20Custom />
      </BarButton>
      <NotificationBell style={styles.button} />
      <BarButton
        testID="my-more-button"
        label={t('more.title')}
        onPress={() => router.push(SCREENS.MORE)}
      >
        <IcListOutline24 />
      </BarButton>
    </>
  );
}

interface BarButtonProps {
  /**
   * Read out by screen readers, as the button itself shows only an icon.
   */
  label: string;
  onPress: () => void;
  children: ReactNode;
  testID?: string;
}

/**
 * The rest holds onPress, children and testID, all passed on to Touchable as they are.
 */
function BarButton({ label, ...rest }: BarButtonProps) {
  return <Touchable accessibilityLabel={label} style={styles.button} {...rest} />;
}

/**
 * During the fade both bars exist at once, so they are placed absolutely on top of each other.
 * Absolute children give their parent no height, hence the fixed one on bars. The zIndex keeps the
 * header above the page content that follows it.
 */
const styles = StyleSheet.create({
  header: { zIndex: 1, backgroundColor: colors.black[100] },
  bars: { height: ActionBarHeight },
  bar: { position: 'absolute', top: 0, start: 0, end: 0 },
  button: { padding: 10 },
});

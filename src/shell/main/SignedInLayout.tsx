/*
 * Frames everything a signed-in user sees: the stack of screens, and beside it the sheets, surveys
 * and guards that must outlive a change of screen. It also hosts the hooks that run for as long as
 * it is mounted: stored links, analytics, syncing, purchases and the outage alarm. A logout event
 * resets the outside services from here. The parts don't pass data to each other through this
 * component; they meet in shared queries, emitters and the device store.
 */
import { Stack, usePathname } from 'expo-router';
import { useEffect } from 'react';

import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { SuggestEventLogger } from '@/core/analytics/SuggestEventLogger';
import { AuthEventEmitter } from '@/core/auth/session';
import { signOut } from '@/core/auth/signOut';
import { SCREENS } from '@/core/navigation/screens';
import { quietly } from '@/core/quietly';
import { colors } from '@/design/colors';
import { shutdownChannelIO } from '@/engagement/customerChat/channelTalk';
import { CustomerChat } from '@/engagement/customerChat/CustomerChat';
import { ArabLaunchSurvey } from '@/engagement/survey/ArabLaunchSurvey';
import { FeedbackSurvey } from '@/engagement/survey/FeedbackSurvey';
import { crashReports } from '@/platform/crashReports';
import { push } from '@/platform/push';
import { useStorePurchases } from '@/wallet/purchases/useStorePurchases';
import { ScreenShotNotification } from '@/wallet/referral/ScreenShotNotification';
import { ShopNavigator } from '@/wallet/upsell/ShopNavigator';

import { NoticeSheets } from './NoticeSheets';
import { ReferralNotice } from './ReferralNotice';
import { TapGuard } from './TapGuard';
import { useAnalyticsUser } from './useAnalyticsUser';
import { useDailySync } from './useDailySync';
import { useOutageAlarm } from './useOutageAlarm';
import { useStoredLinks } from './useStoredLinks';
import { WelcomeOffer } from './WelcomeOffer';

/**
 * Defaults for every screen in the stack. A screen's own options win over them, which is how
 * `overScreen` swaps the black background for a transparent one.
 */
const screenOptions = {
  headerShown: false,
  contentStyle: { backgroundColor: colors.black[100] },
};

/** Lets the screen below show through. */
const overScreen = {
  presentation: 'transparentModal',
  animation: 'slide_from_bottom',
  contentStyle: { backgroundColor: 'transparent' },
} as const;

/**
 * Runs on the logout event. No step waits for the one before, so a slow or failing request doesn't
 * hold up the others.
 */
function signOutEverywhere() {
  void signOut();
  StatisticsFactory.getInstance().reset();
  void shutdownChannelIO();
  void quietly('Failed to sign out of push messages:', () => push.signOut());
  // Undoes the `setUser` of `useAnalyticsUser`, which itself does nothing when the user goes away.
  void quietly('Failed to reset crash reports:', () => crashReports.setUser(null));
}

export function SignedInLayout() {
  const pathname = usePathname();

  useStoredLinks();
  // What `on` returns becomes the effect's cleanup, so a remounted layout doesn't sign out twice
  // for one event.
  useEffect(() => AuthEventEmitter.on('logout', signOutEverywhere), []);
  useAnalyticsUser();
  useDailySync();
  useStorePurchases();
  useOutageAlarm();
  // Flushes at mount and again after every change of path. A failed flush is dropped silently, so
  // it can't disturb navigation.
  useEffect(() => {
    SuggestEventLogger.getInstance()
      .flush()
      .catch(() => undefined);
  }, [pathname]);

  // Only screens that differ from the defaults are listed; the router adds the other routes by
  // itself. What follows the stack is its sibling, so it stays mounted while screens come and go,
  // and is drawn over them.
  return (
    <>
      <Stack screenOptions={screenOptions}>
        <Stack.Screen
          name={SCREENS.CHAT_ROOM_ENTERING}
          options={{ gestureEnabled: false, animation: 'fade', animationDuration: 200 }}
        />
        <Stack.Screen
          name={SCREENS.SHORTFORM_VIEWER}
          options={{ animation: 'slide_from_bottom', gestureDirection: 'vertical' }}
        />
        <Stack.Screen name={SCREENS.ROULETTE_SPIN} options={overScreen} />
        <Stack.Screen name={SCREENS.MULTIPLIER_CHANCE} options={overScreen} />
        <Stack.Screen name={SCREENS.MIDNIGHT_CALLING} options={{ gestureEnabled: false }} />
        <Stack.Screen name={SCREENS.MIDNIGHT_IN_CALL} options={{ gestureEnabled: false }} />
      </Stack>
      <TapGuard />
      <CustomerChat />
      <NoticeSheets />
      <ReferralNotice />
      <WelcomeOffer />
      <FeedbackSurvey />
      <ArabLaunchSurvey />
      <ShopNavigator />
      <ScreenShotNotification />
    </>
  );
}

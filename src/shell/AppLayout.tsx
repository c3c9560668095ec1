/*
 * Decides what is on the screen from the start on: the update progress, then the animated splash,
 * then the current route inside its providers. `useUpdate` reports the first stage and the
 * splash's callback ends the second; foreground work is told when both are over. The hooks stand
 * before the early returns, because React needs the same hooks in every render.
 */
import { Slot } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { useMarkedScreens } from '@/core/navigation/here';
import { colors } from '@/design/colors';
import { OverlayHost } from '@/design/sheets/Overlays';
import { AppToast } from '@/design/toasts/AppToast';
import { AppFrame } from '@/platform/appFrame';
import { splash } from '@/platform/splash';
import { updates } from '@/platform/updates';
import { settings } from '@/settings';

import { I18nProvider } from './I18nProvider';
import { later, loadPages } from './later';
import { StartupSplash } from './StartupSplash';
import { useForegroundWork } from './startUp/useForegroundWork';
import { Updating } from './Updating';
import { useUpdate } from './useUpdate';

const isDevelopment = updates.channel === 'development';
/**
 * Made once, outside the component: a new component type in each render would mount the lab
 * afresh.
 */
const Lab = later((pages) => pages.Lab);

/** Holds the screens back until the update check and the animated splash are over. */
export function AppLayout() {
  const { isUpdateDone, isUpdateDownloading, updateProgress } = useUpdate();
  // With the splash switched off it counts as finished from the start and `StartupSplash` never
  // mounts.
  const [isSplashFinished, setSplashFinished] = useState(!settings.showSplash);
  const hasSomethingToShow = isUpdateDone || isUpdateDownloading;

  // The splash kept by `RootLayout` goes only when a download has begun or the check is over, so a
  // short check does not uncover an idle progress screen.
  useEffect(() => {
    if (hasSomethingToShow) splash.hide();
  }, [hasSomethingToShow]);

  useEffect(() => {
    const whenIdle = globalThis.requestIdleCallback ?? setTimeout; // Safari has none
    // Held back until the update check is over, so that loading the pages does not compete with
    // it.
    if (isUpdateDone) whenIdle(loadPages);
  }, [isUpdateDone]);

  useMarkedScreens();
  useForegroundWork(isUpdateDone && isSplashFinished);

  if (!isUpdateDone) return <Updating progress={updateProgress} />;
  if (!isSplashFinished) return <StartupSplash onFinish={() => setSplashFinished(true)} />;
  return (
    <AppFrame>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <I18nProvider>
          <View style={styles.screen}>
            <OverlayHost>
              <Slot />
            </OverlayHost>
            <AppToast />
            {isDevelopment && <Lab />}
          </View>
        </I18nProvider>
      </SafeAreaProvider>
    </AppFrame>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black[100] },
});

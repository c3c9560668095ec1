import { useSegments } from 'expo-router';
import { useEffect } from 'react';
import { BackHandler } from 'react-native';

import { SCREENS } from '@/core/navigation/screens';

const ROOTS: readonly (string | undefined)[] = [SCREENS.CHAT, SCREENS.AUTH];

/** The system's back button leaves the app from the login screen and from the chat tab. */
export function useBackhandler(): void {
  const segments: readonly string[] = useSegments();
  const isRoot = ROOTS.includes(segments.at(-1));

  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      if (!isRoot) return false;
      console.info('👋 [BackHandler] exitApp');
      BackHandler.exitApp();
      return true;
    });
    return () => subscription.remove();
  }, [isRoot]);
}

/*
 * Guards the screens before sign-in with a redirect to the main screen. Device registration stands
 * before the returns, so its hook runs whatever the sign-in state is.
 */
import { Redirect, Stack } from 'expo-router';

import { useSignedIn } from '@/core/auth/useSignedIn';
import { SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';

import { useDeviceRegistration } from './signIn/useDeviceRegistration';

const screenOptions = {
  headerShown: false,
  contentStyle: { backgroundColor: colors.black[100] },
};

/** The screens before sign-in; whoever is signed in goes straight on. */
export function AuthLayout() {
  const isSignedIn = useSignedIn();
  useDeviceRegistration();

  // Not known yet: drawing nothing avoids a flash of the wrong screen.
  if (isSignedIn === undefined) return null;
  if (isSignedIn) return <Redirect href={SCREENS.MAIN} />;
  return <Stack screenOptions={screenOptions} />;
}

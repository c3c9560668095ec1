import { Redirect, Stack } from 'expo-router';
import { useEffect } from 'react';

import { AuthEventEmitter } from '@/core/auth/session';
import { signOut } from '@/core/auth/signOut';
import { useSignedIn } from '@/core/auth/useSignedIn';
import { SCREENS } from '@/core/config/screens';
import { colors } from '@/design/colors';

const screenOptions = {
  headerShown: false,
  contentStyle: { backgroundColor: colors.black[100] },
};

/** Everything that a signed-in user sees; draws and asks nothing while nobody is signed in. */
export function MainLayout() {
  const isSignedIn = useSignedIn();

  if (isSignedIn === undefined) return null;
  return isSignedIn ? <SignedInLayout /> : <Redirect href={SCREENS.AUTH} />;
}

function SignedInLayout() {
  useEffect(() => AuthEventEmitter.on('logout', () => void signOut()), []);

  return <Stack screenOptions={screenOptions} />;
}

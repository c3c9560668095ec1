import { Redirect } from 'expo-router';

import { useSignedIn } from '@/core/auth/useSignedIn';
import { SCREENS } from '@/core/navigation/screens';

import { later } from './later';

const SignedInLayout = later((pages) => pages.SignedInLayout);

/** Everything that a signed-in user sees; draws and asks nothing while nobody is signed in. */
export function MainLayout() {
  const isSignedIn = useSignedIn();

  if (isSignedIn === undefined) return null;
  return isSignedIn ? <SignedInLayout /> : <Redirect href={SCREENS.AUTH} />;
}

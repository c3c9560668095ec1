/*
 * Redirects to the root screen instead of showing a page.
 */
import { Redirect } from 'expo-router';

import { SCREENS } from '@/core/navigation/screens';

export function NotFound() {
  return <Redirect href={SCREENS.ROOT} />;
}

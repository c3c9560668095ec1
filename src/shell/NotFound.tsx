import { Redirect } from 'expo-router';

import { SCREENS } from '@/core/config/screens';

export function NotFound() {
  return <Redirect href={SCREENS.ROOT} />;
}

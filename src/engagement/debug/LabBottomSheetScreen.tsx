import { Redirect } from 'expo-router';

import { SCREENS } from '@/core/navigation/screens';

/** The sheets are looked at where they open; this address leads to the menu. */
export function LabBottomSheetScreen() {
  return <Redirect href={SCREENS.MORE} />;
}

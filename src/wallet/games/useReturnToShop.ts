import { router, useNavigation } from 'expo-router';

import { SCREENS } from '@/core/navigation/screens';

/** Closes the game's screens that lie over the shop, which stays as it was opened. */
export function useReturnToShop(): () => void {
  const navigation = useNavigation();
  return () => {
    const { routes, index } = navigation.getState() ?? { routes: [], index: 0 };
    const screens = index - routes.findLastIndex(({ name }) => name === SCREENS.SHOP);
    if (screens > 0 && screens <= index) router.dismiss(screens);
    else router.dismissTo(SCREENS.SHOP);
  };
}

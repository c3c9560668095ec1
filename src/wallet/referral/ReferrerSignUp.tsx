/*
 * Shows a sheet with popular characters that announces a sign-up through the user's link. Its
 * button opens the shop on the history tab and then closes the sheet.
 */
import { router } from 'expo-router';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { DefaultBottomSheet } from '@/design/sheets/DefaultBottomSheet';
import { PopularCharacters } from '@/discovery/PopularCharacters';

/** Tells that a friend came. The text is the same in every language. */
export function ReferrerSignUp({ handleClose }: { handleClose: () => void }) {
  // A device without a bottom inset reports 0, which the button's margin turns into 16; an inset
  // of 34 is used as it is. With ?? the 0 would stay.
  const { bottom } = useSafeAreaInsets();

  return (
    <DefaultBottomSheet
      image={<PopularCharacters />}
      title="Someone just signed up using your link!"
      description="Check your reward progress now."
      buttonLabel="See details"
      onSubmit={() => {
        router.navigate({ pathname: SCREENS.SHOP, params: { tab: 'history' } });
        handleClose();
      }}
      submitBackgroundColor={colors.iap.red}
      submitTextColor={colors.white[100]}
      submitTextVariant="button2"
      buttonStyle={{ marginBottom: bottom || 16 }}
    />
  );
}

/*
 * Lists the account's settings and runs the two ways out of the account. Logging out starts at
 * once from its row, while deletion first opens a sheet whose form has to confirm it. Both run
 * through useOneAtATime, whose isRunning drives the spinner in the row and the state of the form.
 * What happens to the session itself is left to leaveAccount and withdraw.
 */
import { router } from 'expo-router';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { useAuthMe } from '@/core/auth/authQueries';
import type { AuthMeUser } from '@/core/auth/authRecords';
import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { useOneAtATime } from '@/core/useOneAtATime';
import { colors } from '@/design/colors';
import { Cell } from '@/design/controls/Cell';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { IcAccountOutline24 } from '@/design/icons/account';
import { IcAppleFill24 } from '@/design/icons/apple';
import { IcBellOutline24 } from '@/design/icons/bell';
import { IcResetOutline24 } from '@/design/icons/reset';
import { IcGoogle24 } from '@/design/icons/google';
import { IcLogoutOutline24 } from '@/design/icons/logout';
import { IcWithdrawOutline24 } from '@/design/icons/withdraw';
import { useBottomSheet } from '@/design/sheets/useBottomSheet';
import { Typography } from '@/design/Typography';

import { AppInfo } from './AppInfo';
import { leaveAccount, withdraw } from './leaveAccount';
import { NsfwCell } from './NsfwCell';
import { UserWithdrawForm } from './UserWithdrawForm';

/**
 * Cell is given a finished element as its label, so the text style is set here once for the rows.
 */
const label = (text: string) => <Typography variant="listCell">{text}</Typography>;

export function SettingTemplate() {
  const { t } = useTranslation();
  // Undefined until it is loaded. The rows cope with that: no provider mark, no id in AppInfo, and
  // leaveAccount takes an unknown user as well.
  const { data: user } = useAuthMe();
  // The sheet does without keyboard handling of its own; SettingPage already puts the whole screen
  // in a KeyboardView.
  const withdrawSheet = useBottomSheet({ isHandle: true, isKeyboardAvoidingView: false });
  // Handed the user because leaveAccount also signs out of Google for an account that came from
  // there.
  const logOut = useOneAtATime(() => leaveAccount(user));
  const removal = useOneAtATime(async () => {
    try {
      // Throws when the server says no as well as when the request fails, so the sheet closes only
      // over a deleted account.
      await withdraw();
    } catch {
      return; // the form stays as it is, ready for another try
    }
    void withdrawSheet.closeSheet();
  });

  // The first row tells how the user signed in and takes no press, hence isClicked false and no
  // handler. The delete row merely opens the sheet; the request starts from the form's onRemove.
  return (
    <View style={styles.screen}>
      <BackButtonHeader title={t('settings.title')} style={styles.header} />
      <ScrollView>
        <Cell
          isClicked={false}
          icon={<IcAccountOutline24 size={20} />}
          label={label(t('settings.signedInWith'))}
          rightIcons={<ProviderMark provider={user?.account_provider} />}
          isBottomBorder
        />
        <NsfwCell />
        <Cell
          icon={<IcResetOutline24 size={20} />}
          label={label(t('settings.manageBlocks'))}
          onPress={() => router.push(SCREENS.MANAGE_BLOCKS)}
          isBottomBorder
        />
        <Cell
          icon={<IcBellOutline24 size={20} />}
          label={label(t('settings.notifications'))}
          onPress={() => router.push(SCREENS.NOTIFICATIONS)}
          isBottomBorder
        />
        <Cell
          testID="settings-logout-button"
          icon={<IcLogoutOutline24 size={20} />}
          label={label(t('settings.logOut'))}
          rightIcons={logOut.isRunning && <ActivityIndicator size={20} color={colors.white[60]} />}
          onPress={logOut.run}
          isBottomBorder
        />
        <Cell
          icon={<IcWithdrawOutline24 size={20} />}
          label={label(t('settings.deleteAccount'))}
          onPress={withdrawSheet.openSheet}
          isBottomBorder
        />
        <AppInfo userId={user?.id} />
      </ScrollView>
      {withdrawSheet.renderBottomSheet({
        children: (
          <UserWithdrawForm
            isRemoving={removal.isRunning}
            onClose={() => void withdrawSheet.closeSheet()}
            onRemove={removal.run}
          />
        ),
      })}
    </View>
  );
}

/**
 * Draws nothing for a user not yet loaded or for another provider. The first line leaves just two
 * values, which is why the icon below needs no third case; a new provider has to be added in both
 * places.
 */
function ProviderMark({ provider }: { provider: AuthMeUser['account_provider'] | undefined }) {
  if (provider !== 'google' && provider !== 'apple') return null;
  return (
    <View style={styles.mark}>
      {provider === 'google' ? <IcGoogle24 size={18} /> : <IcAppleFill24 size={18} />}
    </View>
  );
}

/**
 * The mark is a circle, 32 across with a radius of 16. Its negative margins take 4 off above and
 * below, so it counts as 24 high and hardly stretches its row.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { height: 56 },
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    marginVertical: -4,
    borderRadius: 16,
    backgroundColor: colors.white[10],
  },
});

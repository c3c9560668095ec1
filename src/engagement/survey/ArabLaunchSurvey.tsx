/*
 * Waits for a signed-in user, asks once for an invitation and shows it in a bottom sheet. The
 * decision lies in takeInvitation, which also uses up the device's chance; this component only
 * keeps the result, because the sheet needs its texts and form. Submitting opens the form and
 * closes the sheet.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAuthMe } from '@/core/auth/authQueries';
import { colors } from '@/design/colors';
import { DefaultBottomSheet } from '@/design/sheets/DefaultBottomSheet';
import { useBottomSheet } from '@/design/sheets/useBottomSheet';

import { type Invitation, takeInvitation } from './arabLaunch';
import { openForm } from './forms';

/** Invites chosen users to the survey about the launch in Arabic, in its days. */
export function ArabLaunchSurvey() {
  const { data: user } = useAuthMe();
  const { bottom } = useSafeAreaInsets();
  const [invitation, setInvitation] = useState<Invitation>();
  const sheet = useBottomSheet({ isHandle: true, zIndex: 80 });

  // As an effect event it sees the sheet of the latest render, without the sheet becoming a
  // dependency that would start the effect again.
  const invite = useEffectEvent((taken?: Invitation) => {
    if (!taken) return;
    setInvitation(taken);
    sheet.openSheet();
  });
  // It runs again when the user object changes. That does no harm to the one chance, as an earlier
  // successful call has left its mark in the store.
  useEffect(() => {
    if (!user) return;
    takeInvitation(user.id).then(
      (taken) => invite(taken),
      () => undefined, // the device's store can't be read; another time, then
    );
  }, [user]);

  if (!user || !invitation) return null;
  return sheet.renderBottomSheet({
    children: (
      <DefaultBottomSheet
        title={invitation.title}
        description={invitation.description}
        buttonLabel={invitation.button}
        submitBackgroundColor={colors.primary.pink}
        buttonStyle={{ marginBottom: bottom || 16 }}
        onSubmit={() => {
          // The user's id goes along in the form's address, so the answers can be matched to the
          // user.
          openForm(invitation.form, user.id);
          void sheet.closeSheet();
        }}
      />
    ),
  });
}

/*
 * Offers a referral invitation in a snackbar after the user takes a screenshot. The outer
 * component decides who may see it and mounts the inner one only for them, so for the rest nothing
 * listens for screenshots. The inner one keeps the flag isShown: the listener raises it, and
 * closing the snackbar or the modal lowers it. The modal is rendered beside the snackbar under
 * that same flag, so the two leave the screen together.
 */
import { useSegments } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useAuthMe } from '@/core/auth/authQueries';
import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { Touchable } from '@/design/controls/Touchable';
import { IcCloseOutline24 } from '@/design/icons/close';
import { useModal } from '@/design/modals/useModal';
import { Typography } from '@/design/Typography';
import { screenshots } from '@/platform/screenshots';

import { ReferrerModal } from './ReferrerModal';

/** Where people take screenshots for their own sake. */
const QUIET_SCREENS: string[] = [SCREENS.WORLD_DETAIL, SCREENS.CHAT_ROOM];

/** Whoever takes a screenshot may want to show the app to friends. */
export function ScreenShotNotification() {
  const { data: user } = useAuthMe();
  // While the user is still loading both tests give undefined, so the invitation is mounted; it
  // goes once a device account or a free user is known.
  const isLeftAlone = user?.account_provider === 'device' || user?.is_free;
  return isLeftAlone ? null : <Invitation />;
}

function Invitation() {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const isQuiet = QUIET_SCREENS.includes((useSegments() as string[]).at(-1) ?? '');
  const [isShown, setShown] = useState(false);
  const modal = useModal({ onClose: () => setShown(false), childrenStyle: styles.modal });

  useEffect(() => {
    // No listener exists on a quiet screen. Otherwise the function that onTaken returns becomes
    // the effect's cleanup, so each change of isQuiet ends the old subscription before a new one
    // starts.
    if (isQuiet) return undefined;
    return screenshots.onTaken(() => {
      setShown(true);
      StatisticsFactory.getInstance().logEvent({ event: STATISTICS_EVENTS.VIEW_REFERRER_SNACKBAR });
    });
  }, [isQuiet]);

  // isShown stays true here, because the early return below would take the modal away with the
  // snackbar.
  function openModal() {
    modal.setIsModal(true);
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_SNACKBAR_INVITE_FRIENDS,
    });
  }

  // Serves both the snackbar's cross and the modal's content, so it lowers both flags.
  function close() {
    modal.setIsModal(false);
    setShown(false);
  }

  if (!isShown) return null;
  return (
    <>
      <View style={[styles.snackbar, { top: top + 8 }]} role="status">
        <Touchable aria-label={t('common.close')} hitSlop={20} onPress={close}>
          <IcCloseOutline24 size={16} color={colors.white[60]} />
        </Touchable>
        <Typography variant="body1" style={styles.text}>
          {t('referral.earnKepsPerFriend')}
        </Typography>
        <Radius100Button onPress={openModal}>{t('referral.invite')}</Radius100Button>
      </View>
      {modal.renderModal({ children: <ReferrerModal handleClose={close} /> })}
    </>
  );
}

const styles = StyleSheet.create({
  snackbar: {
    position: 'absolute',
    start: 8,
    end: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    backgroundColor: colors.gray[8],
  },
  text: { flex: 1 },
  modal: { width: '100%', paddingHorizontal: 16 },
});

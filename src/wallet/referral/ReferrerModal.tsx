/*
 * Wraps the invite card in a box with a close button and its own description, which links to the
 * full referral page. The same handleClose serves the button and the card, so the modal closes on
 * request or after an invitation went out. Both the event for the opened modal and the card's own
 * events go to the analytics, the latter marked 'modal'.
 */
import { router } from 'expo-router';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcCloseOutline24 } from '@/design/icons/close';
import { Typography } from '@/design/Typography';

import { ReferrerCode } from './ReferrerCode';

export function ReferrerModal({ handleClose }: { handleClose: () => void }) {
  const { t } = useTranslation();
  // The empty list logs the view once per mount and not at each render.
  useEffect(() => {
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.VIEW_REFERRER_INVITE_MODAL,
    });
  }, []);

  return (
    <View style={styles.box}>
      <Touchable aria-label={t('common.close')} onPress={handleClose} style={styles.close}>
        <IcCloseOutline24 size={20} />
      </Touchable>
      <ReferrerCode
        from="modal"
        handleClose={handleClose}
        style={styles.card}
        description={
          <Typography variant="caption" color={colors.white[60]} style={styles.description}>
            {t('referral.modalDescription')}{' '}
            <Typography
              variant="caption"
              color={colors.white[60]}
              role="link"
              onPress={() =>
                router.navigate({ pathname: SCREENS.EARN_UP_TO_KEPS, params: { from: 'modal' } })
              }
              style={styles.link}
            >
              {t('referral.seeDetails')}
            </Typography>
          </Typography>
        }
      />
    </View>
  );
}

/**
 * The close button's negative margin cancels its padding: the 20 point icon gets a touch area of
 * 44 points but takes up only 20 in the layout. The card drops its margin and padding because the
 * box already has 16 around it.
 */
const styles = StyleSheet.create({
  box: { padding: 16, borderRadius: 16, backgroundColor: colors.gray[6] },
  close: { alignSelf: 'flex-end', margin: -12, padding: 12 },
  card: { marginTop: 0, padding: 0, backgroundColor: colors.gray[6] },
  description: { marginTop: 4 },
  link: { fontWeight: '600', textDecorationLine: 'underline' },
});

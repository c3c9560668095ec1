/*
 * Shows the settings for news from the makers of the app: a heading cell and two topics, each with
 * a switch for email and one for push. Each topic reads its own consents through `useNewsConsent`,
 * while `isDisabled` comes from the parent and applies to both topics alike.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Cell } from '@/design/controls/Cell';
import { IcAnnouncementOutline24 } from '@/design/icons/announcement';
import { Typography } from '@/design/Typography';

import { DimmedArea } from './DimmedArea';
import { NotificationToggleBoard } from './NotificationToggleBoard';
import { type NewsTopic, useNewsConsent } from './useNewsConsent';

/** What the makers of the app have to say. */
export function FromVantrelSection({ isDisabled }: { isDisabled: boolean }) {
  const { t } = useTranslation();
  return (
    <View>
      <Cell
        isClicked={false}
        icon={<IcAnnouncementOutline24 size={20} />}
        label={<Typography variant="listCell">{t('notifications.fromVantrel')}</Typography>}
      />
      <NotificationSubSection
        title={t('notifications.notice')}
        description={t('notifications.fromVantrelDesc')}
        isDisabled={isDisabled}
        dataKey="notice"
      />
      <NotificationSubSection
        title={t('notifications.specialOffers')}
        description={t('notifications.specialOffersDesc')}
        isDisabled={isDisabled}
        dataKey="promotion"
      />
    </View>
  );
}

interface NotificationSubSectionProps {
  title: string;
  description: string;
  isDisabled: boolean;
  /**
   * Picks the consents that the switches work on; the title and description are only text, so the
   * three have to match.
   */
  dataKey: NewsTopic;
}

function NotificationSubSection({
  title,
  description,
  isDisabled,
  dataKey,
}: NotificationSubSectionProps) {
  const { t } = useTranslation();
  // Consent is kept apart for each topic and channel, which makes four hooks for the whole
  // section. The channel is called "app_push" here, while the row's key is just "push".
  const email = useNewsConsent(dataKey, 'email');
  const push = useNewsConsent(dataKey, 'app_push');

  // `isDisabled` is passed on twice: the dimmed area only lays a shade over the board, and the
  // board has to disable its switches itself. The hook results are spread last, so a `key` or
  // `label` in them would replace the one given here.
  return (
    <View style={styles.section}>
      <Typography variant="caption">{title}</Typography>
      <Typography variant="smallCaption" color={colors.white[60]}>
        {description}
      </Typography>
      <DimmedArea isDimmed={isDisabled} style={styles.board}>
        <NotificationToggleBoard
          title={title}
          isDisabled={isDisabled}
          items={[
            { key: 'email', label: t('notifications.email'), ...email },
            { key: 'push', label: t('notifications.push'), ...push },
          ]}
        />
      </DimmedArea>
    </View>
  );
}

/**
 * `overflow` clips the shade to the rounded corners of the board. The start and end paddings
 * follow the layout direction, so the indent moves to the right side in a right-to-left layout.
 */
const styles = StyleSheet.create({
  section: { gap: 2, paddingVertical: 12, paddingStart: 44, paddingEnd: 16 },
  board: { marginTop: 8, borderRadius: 12, overflow: 'hidden' },
});

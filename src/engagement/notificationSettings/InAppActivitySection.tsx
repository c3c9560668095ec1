/*
 * Draws a heading and one switch for each entry of ROWS, and keeps no state of its own. The
 * positions come from the stored consent; a flip travels from the item up to the section, which
 * logs it and then posts the change. The same isDisabled dims the whole list and disables each
 * switch, so the parent decides in one place whether the rows can be used.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Cell } from '@/design/controls/Cell';
import { Toggle } from '@/design/controls/Toggle';
import { IcBubbleOutline24 } from '@/design/icons/bubble';
import { Typography } from '@/design/Typography';
import { usePostUserConsent, useUserConsent } from '@/profiles/userQueries';

import { DimmedArea } from './DimmedArea';
import { logNotificationAction } from './logNotificationAction';

/**
 * The topic serves three times: as the key into the stored consent, as the subType in the log and
 * as the key of the posted change. The text only picks the translation keys, so the two may
 * differ, as in the last row.
 */
const ROWS = [
  { topic: 'activity_like', text: 'like' },
  { topic: 'activity_comment', text: 'comment' },
  { topic: 'activity_follow', text: 'follow' },
  { topic: 'activity_following_content', text: 'followingUpdates' },
] as const;

/** News of what other people do; everyone gets them who has not said no. */
export function InAppActivitySection({ isDisabled }: { isDisabled: boolean }) {
  const { t } = useTranslation();
  // This is undefined until the query has data. The rows then fall back to true below, so a switch
  // shows off only when a stored app_push consent is false.
  const consent = useUserConsent().data?.item;
  const { mutate: postConsent } = usePostUserConsent();

  return (
    <View>
      <Cell
        isClicked={false}
        icon={<IcBubbleOutline24 size={20} />}
        label={<Typography variant="listCell">{t('notifications.inAppActivity')}</Typography>}
      />
      <DimmedArea isDimmed={isDisabled}>
        {ROWS.map(({ topic, text }) => (
          <InAppActivityItem
            key={topic}
            title={t(`notifications.activity.${text}.title`)}
            description={t(`notifications.activity.${text}.description`)}
            isEnabled={consent?.[topic]?.app_push?.consent ?? true}
            isDisabled={isDisabled}
            onToggle={(isOn) => {
              // The value is the wanted position, not the current one. Flipping a like switch that
              // shows on passes false, logs 'off' and posts { activity_like: { app_push: false }
              // }.
              const action = isOn ? 'on' : 'off';
              logNotificationAction({ type: 'activity', subType: topic, action });
              postConsent({ [topic]: { app_push: isOn } });
            }}
          />
        ))}
      </DimmedArea>
    </View>
  );
}

interface InAppActivityItemProps {
  title: string;
  description: string;
  isEnabled: boolean;
  isDisabled: boolean;
  onToggle: (isOn: boolean) => void;
}

/**
 * The item only reflects isEnabled and hands its opposite to the parent, so a new position has to
 * come back through the props.
 */
function InAppActivityItem({
  title,
  description,
  isEnabled,
  isDisabled,
  onToggle,
}: InAppActivityItemProps) {
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Typography variant="caption" style={styles.title}>
          {title}
        </Typography>
        <Typography variant="smallCaption" color={colors.white[60]}>
          {description}
        </Typography>
      </View>
      <Toggle
        accessibilityLabel={title}
        isOn={isEnabled}
        isDisabled={isDisabled}
        onToggle={() => onToggle(!isEnabled)}
      />
    </View>
  );
}

/**
 * The text column takes the free width, so a long description wraps beside the switch. Start and
 * end paddings change sides in a right-to-left layout.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 12,
    paddingStart: 44,
    paddingEnd: 16,
  },
  texts: { flex: 1, gap: 2 },
  title: { fontWeight: '600' },
});

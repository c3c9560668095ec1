/*
 * Shows a small label that is bright with the call gradient during call hours, and otherwise dim
 * with the time left until they begin. The outer component decides whether there is anything to
 * show, and the inner one follows the hours.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { useIsCallTime, useTimeToCalls } from '@/call/callHours';
import type { Conversation } from '@/chat/conversationRecords';
import { useTranslation } from '@/core/i18n/useTranslation';
import { isMidnightEnabled } from '@/core/isMidnightEnabled';
import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

import { CALL_COLORS } from './CallIcon';

/** Under a character's name: whether one can call, or when. */
export function ChatMidnightCallBadge({ conversation }: { conversation: Conversation }) {
  // The check stays outside `Badge`, so its hooks run only where a badge is shown.
  return isMidnightEnabled() && conversation.midnight_call ? <Badge /> : null;
}

function Badge() {
  const { t } = useTranslation();
  const isOpen = useIsCallTime();
  const time = useTimeToCalls();
  // The gradient comes before the text so that it lies behind it, and the badge's hidden overflow
  // cuts it to the rounded corners.
  return (
    <View style={[styles.badge, !isOpen && styles.closed]}>
      {isOpen && (
        <LinearGradient
          colors={CALL_COLORS}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      )}
      <Typography
        variant="smallCaption"
        fontSize={10}
        lineHeight={14}
        numberOfLines={1}
        color={isOpen ? undefined : colors.white[40]}
      >
        {isOpen
          ? t('midnightCall.readyForMidnightCallBadge')
          : t('midnightCall.midnightCallIn', { time })}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
  },
  closed: { backgroundColor: colors.white[20] },
});

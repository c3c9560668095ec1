/*
 * Draws a pill with an icon, a hint and an arrow badge inside the shared SheetFooter, but holds no
 * text input. Pressing anywhere on the pill pushes the comments screen with the chat's id, and the
 * footer's measured height is handed up to the parent.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcArrowUpOutline16 } from '@/design/icons/arrow';
import { IcBubbleOutline24 } from '@/design/icons/bubble';
import { Typography } from '@/design/Typography';

import { SheetFooter } from './SheetFooter';

interface WorldDetailCommentsFooterProps {
  chatId: string;
  /**
   * Passed straight to SheetFooter, which reports its full layout height, bottom inset included.
   */
  onMeasureHeight: (height: number) => void;
}

/** Looks like a field and leads to the page where one writes. */
export function WorldDetailCommentsFooter({
  chatId,
  onMeasureHeight,
}: WorldDetailCommentsFooterProps) {
  const { t } = useTranslation();
  return (
    <SheetFooter onMeasureHeight={onMeasureHeight}>
      <Touchable
        testID="world-detail-comments-open-button"
        aria-label={t('character.comments.leaveYourComment')}
        onPress={() => router.push({ pathname: SCREENS.CHAT_COMMENTS, params: { chatId } })}
        style={styles.pill}
      >
        <IcBubbleOutline24 size={16} color={colors.white[40]} />
        <Typography variant="body2" color={colors.white[40]} numberOfLines={1} style={styles.text}>
          {t('character.comments.leaveYourComment')}
        </Typography>
        <View style={styles.badge}>
          <IcArrowUpOutline16 />
        </View>
      </Touchable>
    </SheetFooter>
  );
}

/**
 * The radii are half the heights: 22 of 44 for the pill, 15 of 30 for the badge. The end padding
 * of 7 is (44 - 30) / 2, so the badge has the same gap above, below and at its end; change these
 * numbers together.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 44,
    paddingStart: 16,
    paddingEnd: 7,
    borderRadius: 22,
    backgroundColor: colors.white[10],
  },
  text: { flex: 1 },
  badge: {
    width: 40,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: colors.primary.pink,
  },
});

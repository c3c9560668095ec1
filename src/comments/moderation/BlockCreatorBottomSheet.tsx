/*
 * Shows a warning with two buttons and, on confirmation, blocks a creator or runs the caller's
 * `mutateFn` instead. `ConfirmOrGoBack` starts `confirm` and absorbs its failure, so a rejected
 * request ends before the toast and before `onPressBack`. The place is marked before the request
 * and consulted after it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { markHere } from '@/core/navigation/here';
import { colors } from '@/design/colors';
import { showToast } from '@/design/toasts/toast';
import { Typography } from '@/design/Typography';
import { usePostCreatorBlock } from '@/profiles/creators/creatorQueries';

import { ConfirmOrGoBack } from './ConfirmOrGoBack';

interface BlockCreatorBottomSheetProps {
  title: string;
  btnLabel: string;
  /** The creator's handle. */
  creatorId: string;
  /** Done in place of blocking the creator. */
  mutateFn?: () => Promise<unknown>;
  /** Called once the creator is blocked and the screen is in front. */
  onPressBack: () => void;
  /**
   * Wired to the go-back button alone; after a successful confirmation `onPressBack` is called
   * instead.
   */
  closeSheet: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Asks before a creator is blocked, with everything they made. */
export function BlockCreatorBottomSheet({
  title,
  btnLabel,
  creatorId,
  mutateFn,
  onPressBack,
  closeSheet,
  style,
}: BlockCreatorBottomSheetProps) {
  const { t } = useTranslation();
  const { mutateAsync: blockCreator } = usePostCreatorBlock();

  // The toast belongs to this path, so a caller that passes `mutateFn` has to give its own
  // feedback.
  async function block() {
    await blockCreator({ handle: creatorId, body: { block: true } });
    showToast({ type: 'customSuccessToast', text1: t('character.creator.creatorBlocked') });
  }

  async function confirm() {
    // Must come before the await: the user may have moved to another screen by the time the
    // request ends.
    const here = markHere();
    await (mutateFn ? mutateFn() : block());
    here.whenBack(onPressBack);
  }

  return (
    <View style={[styles.sheet, style]}>
      <Typography variant="profile1" role="heading">
        {title}
      </Typography>
      <Typography variant="caption" color={colors.white[40]}>
        {t('character.creator.blockCreatorWarning')}
      </Typography>
      <ConfirmOrGoBack label={btnLabel} confirm={confirm} goBack={closeSheet} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 8, paddingTop: 8, paddingHorizontal: 16 },
});

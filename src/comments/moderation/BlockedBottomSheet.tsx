/*
 * Shows who is about to be blocked and, on confirmation, blocks the chat or runs the caller's
 * `mutateFn` instead. `ConfirmOrGoBack` calls `confirm`, which marks the current place, waits for
 * the change and then hands `onPressRemove` to that mark. A rejection skips the remaining steps
 * and leaves the sheet ready for another try.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useBlockChat } from '@/chat/chatQueries';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { mediaUrl } from '@/core/network/mediaUrl';
import { markHere } from '@/core/navigation/here';
import type { Screen } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';
import { showToast } from '@/design/toasts/toast';
import { Typography } from '@/design/Typography';

import { ConfirmOrGoBack } from './ConfirmOrGoBack';

/**
 * Used both for the size asked of the media server and for the size drawn, so the two stay equal.
 */
const PICTURE = 40;

interface BlockedBottomSheetProps {
  title: string;
  btnLabel: string;
  /** A path of the media server. */
  profileImg?: string;
  name: string;
  age?: string;
  job?: string;
  chatId: string;
  /** Done in place of blocking the chat. */
  mutateFn?: () => Promise<unknown>;
  /** Called once the chat is blocked and the screen is in front. */
  onPressRemove: () => void;
  closeSheet: () => void;
  /** Where the sheet was opened. */
  screen: Screen;
  tags?: string[];
  style?: StyleProp<ViewStyle>;
}

/** Asks before a chat is blocked. */
export function BlockedBottomSheet(props: BlockedBottomSheetProps) {
  const { title, btnLabel, profileImg, name, age, job, closeSheet, style } = props;
  const { chatId, mutateFn, onPressRemove, screen, tags = [] } = props;
  const { t } = useTranslation();
  const { mutateAsync: blockChat } = useBlockChat();
  // Missing or empty parts are dropped before joining: '24' and 'Keeper' give '24, Keeper',
  // 'Keeper' alone gives 'Keeper' without a comma, and neither gives '', which hides the line.
  const details = [age, job].filter(Boolean).join(', ');

  // The request comes first, so a refused block is neither logged nor announced. With `mutateFn`
  // none of this runs, including the analytics event.
  async function block() {
    await blockChat({ chatId, body: { block: true } });
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.BLOCK_CHAT,
      suggestEvent: {
        page_name: screen,
        event: { chats: [{ chat_id: chatId, tags, position: 0 }] },
      },
    });
    showToast({ type: 'customSuccessToast', text1: t('character.detail.characterBlocked') });
  }

  async function confirm() {
    // Taken before the wait, while the screen that opened the sheet is still the current one.
    const here = markHere();
    // Throws on to `ConfirmOrGoBack` when the change fails, so `onPressRemove` is not reached.
    await (mutateFn ? mutateFn() : block());
    here.whenBack(onPressRemove);
  }

  return (
    <View style={[styles.sheet, style]}>
      <Typography variant="heading2" role="heading" style={styles.title}>
        {title}
      </Typography>
      {!!profileImg && (
        <ProfileImgLoadingComponent
          url={mediaUrl(profileImg, { width: PICTURE, height: PICTURE })}
          size={PICTURE}
        />
      )}
      <Typography variant="profile2" align="center">
        {name}
      </Typography>
      {details !== '' && (
        <Typography variant="smallCaption" color={colors.white[60]}>
          {details}
        </Typography>
      )}
      <ConfirmOrGoBack label={btnLabel} confirm={confirm} goBack={closeSheet} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: 8, paddingTop: 8, paddingHorizontal: 16 },
  title: { width: '100%', marginBottom: 8 },
});

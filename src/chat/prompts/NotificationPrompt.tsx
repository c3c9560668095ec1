/*
 * Offers to turn on notifications, in the name of the character the user is talking to. Once
 * enough messages are sent, the inner component mounts, waits for the user's consent record and
 * then checks a device-wide mark, the consents and the system permission, in that order. Only if
 * something is still switched off does it set the mark and open the sheet. Either button logs the
 * choice and closes the sheet; accepting also leads to the notification settings.
 */
import { router } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

import type { Conversation } from '@/chat/conversationRecords';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { mediaUrl } from '@/core/network/mediaUrl';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';
import { DefaultBottomSheet } from '@/design/sheets/DefaultBottomSheet';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import { deviceStore } from '@/platform/deviceStore';
import { notifications } from '@/platform/notifications';
import { useUserConsent } from '@/profiles/userQueries';

import { notificationAllCheck } from './notificationAllCheck';

/** The user likes to talk by then. */
const DUE_AFTER = 5;
/**
 * Holds no conversation id, so an offer made in one chat rules it out in the others.
 */
const SHOWN = 'isNotiOpened';

function log(action: 'go' | 'close') {
  StatisticsFactory.getInstance().logEvent({
    event: STATISTICS_EVENTS.TAB_NOTI_BOTTOM_SHEET,
    properties: { action },
  });
}

interface NotificationPromptProps {
  count: number;
  conversation: Conversation;
}

/** Offers, once on a device, that characters may write first. */
export function NotificationPrompt(props: NotificationPromptProps) {
  // The first count that passes is 6. Until then the inner component isn't mounted, so its hooks,
  // the consent query among them, don't run from here.
  return props.count > DUE_AFTER ? <Prompt {...props} /> : null;
}

function Prompt({ count, conversation }: NotificationPromptProps) {
  const { t } = useTranslation();
  const { name, media } = conversation.chat;
  const consent = useUserConsent().data?.item;
  const sheet = useBottomSheetV2({ isHandle: true, onPressBackground: () => log('close') });

  const offer = useEffectEvent(async () => {
    if (!consent || (await deviceStore.getItem(SHOWN)) !== null) return;
    // Both the full consent and the system's permission are needed to skip the offer; if either is
    // missing, it is made. The system is asked only when the consent is complete.
    if (notificationAllCheck(consent) && (await notifications.isAllowed())) return;
    // Marked before it opens: if the write fails, the sheet stays closed and the mark unset, so a
    // later count can try again.
    await deviceStore.setItem(SHOWN, 'true');
    sheet.openSheet();
  });
  // Depends on the count as well, so the checks are repeated after each sent message until the
  // mark is set. Someone with everything allowed at 6 can still get the offer at 9 after switching
  // something off.
  useEffect(() => {
    if (consent) offer().catch(() => undefined);
  }, [consent, count]);

  function choose(action: 'go' | 'close') {
    log(action);
    // Accepting changes no setting here; it only takes the user to the screen for that.
    if (action === 'go') router.push(SCREENS.NOTIFICATIONS);
    void sheet.closeSheet();
  }

  return sheet.renderBottomSheet({
    children: (
      <DefaultBottomSheet
        image={
          <ProfileImgLoadingComponent
            size={72}
            url={mediaUrl(media.profiles[0]?.url ?? '', { width: 80, height: 80 })}
            style={styles.picture}
          />
        }
        title={t('notiOnBottomSheet.wantToTextFirst', { name })}
        description={t('notiOnBottomSheet.turnOnDescription', { name })}
        buttonLabel={t('notiOnBottomSheet.turnOnNotifications')}
        onSubmit={() => choose('go')}
        closeButtonLabel={t('notiOnBottomSheet.notNow')}
        onClose={() => choose('close')}
      />
    ),
  });
}

const styles = StyleSheet.create({ picture: { alignSelf: 'center', marginBottom: 16 } });

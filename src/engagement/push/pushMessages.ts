/*
 * Registers the app's reactions to push messages. A message that arrives in front becomes a banner
 * or, for a referral reward, an event for the wallet; a tapped message has its link opened. Both
 * paths also offer the data to the support chat and log an event. Message data is treated as
 * unknown input, so only strings are taken from it.
 */
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { openLink } from '@/core/links/openLink';
import { quietly } from '@/core/quietly';
import { hideToast, showToast } from '@/design/toasts/toast';
import { handleChannelIOPush } from '@/engagement/customerChat/channelPush';
import { refreshNotifications } from '@/engagement/notificationBox/refreshNotifications';
import { messaging } from '@/platform/messaging';
import type { PushMessageData } from '@/platform/messaging/types';
import { REFERRER_EVENT, ReferrerEventEmitter } from '@/wallet/referral/ReferrerEventEmitter';

const BANNER_TIME = 4000;
/** The screens need a moment before they can be left again. */
const START_TIME = 1000;

const getStringValue = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** Some senders abbreviate. An empty text is one all the same. */
function getNotificationContent({ title, t, body, a, link, uri }: PushMessageData) {
  // The long name wins if it holds any string. A title of 7 with t 'Moss' gives 'Moss', while an
  // empty title stays empty and is then dropped by the check in showForegroundNotification.
  return {
    title: getStringValue(title) ?? getStringValue(t),
    body: getStringValue(body) ?? getStringValue(a),
    link: getStringValue(link) ?? getStringValue(uri),
  };
}

function showForegroundNotification(data: PushMessageData): void {
  const { title, body, link } = getNotificationContent(data);
  // A banner needs both texts; an empty one counts as missing.
  if (!title || !body) return;

  // The banner is hidden after the attempt to open the link, whether or not that worked. Without a
  // link a press only hides it.
  async function press() {
    if (link) await quietly('Failed to open URL:', () => openLink(link));
    hideToast();
  }
  showToast({
    type: 'pushNotificationBanner',
    text1: title,
    text2: body,
    visibilityTime: BANNER_TIME,
    props: { onPress: () => void press() },
  });
}

function handleMessage(data: PushMessageData | undefined): void {
  // The reward gets no banner, even when it carries a title and a body. The steps after this
  // choice run for every message, also for one without data.
  if (data?.content_kind === 'referral_reward') {
    ReferrerEventEmitter.emit(REFERRER_EVENT.REFERRER_SIGNUP);
  } else if (data) {
    showForegroundNotification(data);
  }
  void handleChannelIOPush(data);
  refreshNotifications();
  StatisticsFactory.getInstance().logEvent({ event: STATISTICS_EVENTS.PUSH_RECEIVED });
}

function handleOpened(data: PushMessageData | undefined, initial: boolean): void {
  StatisticsFactory.getInstance().logEvent({
    event: STATISTICS_EVENTS.PUSH_OPENED,
    properties: { initial },
  });
  void handleChannelIOPush(data);
  // Unlike the banner, a tapped message is read for link alone; a uri is ignored.
  const link = getStringValue(data?.link);
  if (!link) return;
  const open = () => openLink(link).catch(() => undefined);
  // Only a message that started the app waits the full second; in a running app the link opens at
  // once.
  if (initial) setTimeout(() => void open(), START_TIME);
  else void open();
}

/** Once a process, before anything is drawn. */
export function hearPushMessages(): void {
  // Neither subscription is ended here, so a second call would subscribe the same handlers again.
  messaging.onMessage(handleMessage);
  messaging.onOpened((data) => handleOpened(data, false));
  messaging
    .initial()
    .then((message) => {
      // An ordinary start brings no message, and then no opening is logged.
      if (message?.data) handleOpened(message.data, true);
    })
    .catch(() => undefined);
}

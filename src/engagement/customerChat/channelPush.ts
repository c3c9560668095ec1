import { getFCMToken } from '@/core/device/messagingToken';
import { quietly } from '@/core/quietly';
import { customerChat } from '@/platform/customerChat';
import type { PushMessageData } from '@/platform/messaging/types';

/** Every message passes here: support's answers come among them. */
export async function handleChannelIOPush(data: PushMessageData | undefined): Promise<void> {
  if (!data) return;
  await quietly('ChannelIO push handling failed:', () => customerChat.receivePush(data));
}

/** Lets support's answers reach this device. */
export async function initChannelIOPushToken(): Promise<void> {
  const token = await getFCMToken();
  if (token) await quietly('ChannelIO push token failed:', () => customerChat.setPushToken(token));
}

import { currentSession, isSignedIn } from '@/core/auth/session';
import { i18n } from '@/core/i18n/i18n';
import { quietly } from '@/core/quietly';
import { showToast } from '@/design/toasts/toast';
import { customerChat } from '@/platform/customerChat';

import { readChatMember } from './chatMember';
import { operatorTagsOf } from './operatorTags';

/** The user leaves with exactly the tags of the operators' lists; tags of others stay. */
async function updateUserTags(userId: string): Promise<void> {
  const { added, removed } = operatorTagsOf(userId);
  if (removed.length > 0) await customerChat.removeTags(removed);
  if (added.length > 0) await customerChat.addTags(added);
}

function openStoredChannelIOPush(): Promise<void> {
  return quietly('ChannelIO openStoredPushNotification failed:', () =>
    customerChat.openStoredPush(),
  );
}

async function signIn(): Promise<void> {
  if (!(await customerChat.isBooted())) {
    const member = await readChatMember();
    if (!(await customerChat.boot(member))) return;
    if (member.memberId !== '') {
      await quietly('ChannelIO tag update failed:', () => updateUserTags(member.memberId));
    }
  }
  await openStoredChannelIOPush();
}

/** Whoever signs out meanwhile must not leave the next user in their talk with support. */
async function signInWhoeverIsHere(): Promise<void> {
  const session = currentSession();
  await quietly('ChannelIO boot failed:', signIn);
  if (session === currentSession()) return;
  await shutdownChannelIO();
  if (isSignedIn()) await signInWhoeverIsHere();
}

let boot: Promise<void> | undefined;

/** Signs the user in to the customer chat, unless that is done or under way. */
export function bootChannelIO(): Promise<void> {
  boot ??= signInWhoeverIsHere().finally(() => (boot = undefined));
  return boot;
}

export function shutdownChannelIO(): Promise<void> {
  return quietly('ChannelIO shutdown failed:', async () => {
    if (await customerChat.isBooted()) customerChat.shutdown();
  });
}

/** Opens the talk with support, or a prepared dialogue; says whether the service could be reached. */
async function open(workflowId?: string): Promise<boolean> {
  await bootChannelIO();
  try {
    if (!(await customerChat.isBooted())) return false;
    customerChat.open(workflowId);
    return true;
  } catch (error) {
    console.error('ChannelIO open failed:', error);
    return false;
  }
}

export async function openChannelTalk(): Promise<void> {
  if (await open()) return;
  showToast({ type: 'customErrorToast', text1: i18n.t('common.chatConnectionFailed') });
}

/** For a help link, which stays without effect when the service can't be reached. */
export async function openHelp(workflowId?: string): Promise<void> {
  await open(workflowId);
}

/** The service speaks fewer languages than the app. */
export function updateUserLanguage(language: string): Promise<void> {
  return quietly('ChannelIO updateUserLanguage failed:', async () => {
    if (await customerChat.isBooted()) {
      await customerChat.setLanguage(language === 'ja' ? 'ja' : 'en');
    }
  });
}

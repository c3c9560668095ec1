import { i18n } from '@/core/i18n/i18n';
import { settings } from '@/settings';

/** Brings a new user's app the code; without the attribution service, the app's own address does. */
function inviteLink(referralCode: string): string {
  const { linkHost, accountCode, inviteLinkCode } = settings.singular;
  const code = encodeURIComponent(referralCode);
  if (linkHost && accountCode && inviteLinkCode) {
    return `https://${linkHost}/${accountCode}/${inviteLinkCode}?_smtype=3&_ddl=${code}`;
  }
  return settings.appAddress && `${settings.appAddress}/?invite=${code}`;
}

export function inviteMessage(code: string): string {
  const lines = [
    i18n.t('referral.unlockYourBoyfriend'),
    i18n.t('referral.myCode', { code }),
    inviteLink(code),
  ];
  return lines.filter(Boolean).join('\n\n');
}

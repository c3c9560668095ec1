/*
 * Gathers what the menu shows and does, so that MoreTemplate has only to draw it. Entries inside
 * the app push a route, while the notice and the community page open by address, with the notice
 * picked by whether the language is Japanese. Where an address is empty the handler is undefined,
 * and the template leaves the row out.
 */
import { router } from 'expo-router';
import { Linking } from 'react-native';

import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useAuthMe } from '@/core/auth/authQueries';
import { SCREENS } from '@/core/navigation/screens';
import { getLanguageDisplayName, LANGUAGE_FLAGS } from '@/core/i18n/languages';
import { useTranslation } from '@/core/i18n/useTranslation';
import { settings } from '@/settings';

/** Opens a page outside the app; nothing where there is no such page. */
function opener(address: string): (() => void) | undefined {
  // A page that cannot be opened is passed over in silence.
  return address === '' ? undefined : () => void Linking.openURL(address).catch(() => undefined);
}

/**
 * isPayUser is true for as long as the user is unknown too, since a missing is_free negates to
 * true.
 */
export function useMoreMenu() {
  const { t, currentLanguage, isJapanese } = useTranslation();
  const { notice, community } = settings.pages;
  return {
    t,
    currentLanguageFlag: LANGUAGE_FLAGS[currentLanguage],
    currentLanguageName: getLanguageDisplayName(currentLanguage),
    openNotice: opener(notice[isJapanese ? 'ja' : 'en']),
    openDiscord: opener(community),
    isPayUser: !useAuthMe().data?.is_free,
    navigateToGeneratedImages: () => router.push(SCREENS.MEDIA_GENERATED_IMAGES),
    navigateToLikedCharacters: () => router.push(SCREENS.FRIENDS),
    navigateToFollowing: () => router.push(SCREENS.FOLLOWING_LIST),
    navigateToPersonas: () => router.push(SCREENS.PERSONA_LIST),
    // The event is logged for the tap itself, whatever happens on the screen that opens.
    navigateToReferral: () => {
      router.push({ pathname: SCREENS.EARN_UP_TO_KEPS, params: { from: 'more' } });
      StatisticsFactory.getInstance().logEvent({ event: STATISTICS_EVENTS.TAP_REFERRER_MENU });
    },
    navigateToSettings: () => router.push(SCREENS.SETTING),
  };
}

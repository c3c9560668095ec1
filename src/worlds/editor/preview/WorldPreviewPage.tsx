/*
 * Shows a world that arrives as JSON in the route's `data` parameter, in the layout of a world's
 * detail page. The page parses it first and shows an error if it is unusable; otherwise `Preview`
 * joins it with the profile of the signed-in author. Nothing is saved from here, and the button
 * for sending a message is disabled.
 */
import { useIsFocused, useLocalSearchParams } from 'expo-router';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Chat } from '@/chat/chatRecords';
import { useAuthMe } from '@/core/auth/authQueries';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { NotContent } from '@/design/controls/NotContent';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { Media } from '@/discovery/media/Media';
import { isEventUser } from '@/engagement/isEventUser';
import { useCreatorProfile } from '@/profiles/creators/creatorQueries';
import { WorldDetailTab } from '@/worlds/detail/WorldDetailTab';

import { CharacterEventBanner } from './CharacterEventBanner';
import { readWorldPreview } from './worldPreview';

/** An unsaved world, as others will see it. */
export function WorldPreviewPage() {
  const { t } = useTranslation();
  const { data } = useLocalSearchParams<{ data?: string }>();
  const chat = readWorldPreview(data);
  // The bottom edge is left out because the bar in `Preview` pads for the safe area itself.
  return (
    <DefaultTemplate showBottomEdge={false}>
      <BackButtonHeader title={t('common.preview')} />
      {chat ? <Preview chat={chat} /> : <NotContent title={t('common.error')} />}
    </DefaultTemplate>
  );
}

function Preview({ chat }: { chat: Chat }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // Pictures count as viewable only while this screen has the focus.
  const isFocused = useIsFocused();
  // Empty until the account is loaded.
  const handle = useAuthMe().data?.handle ?? '';
  const author = useCreatorProfile(handle).data;
  // Undefined until the profile has come, and spread after `chat` below, so it replaces any
  // creator in the parameter. Missing statistics count as 0 followers.
  const creator = author && {
    handle,
    nickname: author.nickname,
    follower_count: author.statistics?.follower_count ?? 0,
    is_following: false,
  };

  // An inset of 0 falls back to 16, while one of 34 is used as it is.
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <View>
          <Media chatMedia={chat.chat_media} isViewable={isFocused} style={styles.media} />
          {isEventUser(handle) && <CharacterEventBanner style={styles.banner} />}
        </View>
        <WorldDetailTab chat={{ ...chat, creator }} isCanEdit isPreview />
      </ScrollView>
      <View style={[styles.bar, { paddingBottom: bottom || 16 }]}>
        <Radius100Button disabled backgroundColor={colors.white[20]}>
          {t('character.detail.sendMessage')}
        </Radius100Button>
      </View>
    </>
  );
}

/**
 * The banner is placed against the view around the pictures, so its 24 is measured from their
 * lower edge and not from the page's.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: 32 },
  media: { height: 375 },
  banner: { position: 'absolute', bottom: 24, start: 16, end: 16 },
  bar: {
    paddingTop: 16,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: colors.white[10],
    backgroundColor: colors.black[100],
  },
});

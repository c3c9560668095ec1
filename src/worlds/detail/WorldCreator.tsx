/*
 * Shows a creator's picture, name and follower count, with a follow button where the caller allows
 * it. The name and count come from the creator record, the picture from a separate profile query
 * and the follow state from a store. A press on the button sends the opposite of the current
 * state, then shows a toast, logs the event and asks the parent to refetch, in that order.
 */
import { StyleSheet, View } from 'react-native';

import type { Chat, ChatCreator } from '@/chat/chatRecords';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { mediaUrl } from '@/core/network/mediaUrl';
import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { Touchable } from '@/design/controls/Touchable';
import { formatNumber } from '@/design/format/formatNumber';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';
import { showToast } from '@/design/toasts/toast';
import { Typography } from '@/design/Typography';
import { openCreator } from '@/profiles/creators/openCreator';
import { useCreatorFollowStore } from '@/profiles/creators/creatorFollowStore';
import { CreatorNoneProfileImage } from '@/profiles/creators/CreatorNoneProfileImage';
import {
  isFollowUnderWay,
  useCreatorProfile,
  usePostCreatorFollow,
} from '@/profiles/creators/creatorQueries';

/**
 * One number sizes the view, the requested image and the fallback, so the row does not shift when
 * the picture arrives.
 */
const PICTURE = 40;

interface WorldCreatorProps {
  chat: Pick<Chat, 'id' | 'tags'>;
  creator: ChatCreator;
  /**
   * WorldDetailTab passes the opposite of its isCanEdit, so owners get no button to follow
   * themselves.
   */
  canFollow: boolean;
  refetchChat?: () => void;
}

/** Who made the world. */
export function WorldCreator({ chat, creator, canFollow, refetchChat }: WorldCreatorProps) {
  const { t, currentLanguage } = useTranslation();
  const { handle, nickname, follower_count } = creator;
  // Undefined until the profile has loaded or when it has no picture; CreatorNoneProfileImage is
  // drawn from the nickname meanwhile.
  const picture = useCreatorProfile(handle).data?.media?.profile?.url;
  const isFollowing = useCreatorFollowStore(creator);
  const { mutateAsync: follow } = usePostCreatorFollow();

  async function toggleFollow() {
    // An empty handle names nobody to follow, and a press during a running request would send a
    // second change before the first is answered.
    if (handle === '' || isFollowUnderWay(handle)) return;
    // Fixed before the request: isFollowing true gives is_follow false. The request body and the
    // logged event both use this wish, while the toast goes by the server's answer.
    const is_follow = !isFollowing;
    // A rejected request throws here, so the toast, the event and the refetch below are all
    // skipped; the button's catch then swallows the error.
    const { is_following } = await follow({ handle, body: { follow: is_follow } });
    if (is_following) {
      const text1 = t('character.creator.followedSuccessfully');
      showToast({ type: 'customSuccessToast', text1 });
    }
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_PUBLIC_CREATOR_FOLLOW,
      properties: { chat_id: chat.id, is_follow },
      suggestEvent: {
        page_name: SCREENS.WORLD_DETAIL,
        event: { chats: [{ chat_id: chat.id, tags: chat.tags, position: 0 }] },
      },
    });
    // Comes after the awaited answer, so the parent reads the chat again only once the server has
    // handled the change.
    refetchChat?.();
  }

  return (
    <View style={styles.row}>
      <Touchable onPress={() => openCreator(handle, 'character-detail')} style={styles.creator}>
        {picture ? (
          <ProfileImgLoadingComponent
            size={PICTURE}
            url={mediaUrl(picture, { width: PICTURE, height: PICTURE })}
          />
        ) : (
          <CreatorNoneProfileImage name={nickname} size={PICTURE} fontSize={20} />
        )}
        <View style={styles.names}>
          <Typography variant="heading2" numberOfLines={2}>
            {nickname}
          </Typography>
          <Typography variant="caption" color={colors.white[40]}>
            {`${formatNumber(follower_count, currentLanguage)} ${t('character.detail.followers')}`}
          </Typography>
        </View>
      </Touchable>
      {canFollow && (
        <Radius100Button
          onPress={() => void toggleFollow().catch(() => undefined)}
          backgroundColor={isFollowing ? colors.white[20] : undefined}
          style={styles.follow}
        >
          {t(isFollowing ? 'character.detail.following' : 'character.detail.follow')}
        </Radius100Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  creator: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 16 },
  names: { flex: 1 },
  follow: { minHeight: 36 },
});

import { StyleSheet, View } from 'react-native';

import { mediaUrl } from '@/core/network/mediaUrl';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';
import { Typography } from '@/design/Typography';
import { CreatorNoneProfileImage } from '@/profiles/creators/CreatorNoneProfileImage';
import type { CreatorListItem } from '@/profiles/creators/creatorRecords';
import { useFollowToggle } from '@/profiles/creators/useFollowToggle';

export const LIKER_HEIGHT = 64;
const PICTURE = 48;

/** Someone who liked the chat. */
export function FavoriteCreatorItem({ item }: { item: CreatorListItem }) {
  const picture = item.media?.profile?.url;

  return (
    <View style={styles.row}>
      {picture ? (
        <ProfileImgLoadingComponent
          size={PICTURE}
          url={mediaUrl(picture, { width: PICTURE, height: PICTURE })}
        />
      ) : (
        <CreatorNoneProfileImage name={item.nickname} size={PICTURE} fontSize={20} />
      )}
      <View style={styles.names}>
        <Typography variant="button2" numberOfLines={1}>
          {item.nickname}
        </Typography>
        <Typography variant="smallCaption" color={colors.white[40]} numberOfLines={1}>
          {item.handle}
        </Typography>
      </View>
      {!item.is_me && <FollowPill creator={item} />}
    </View>
  );
}

function FollowPill({ creator }: { creator: CreatorListItem }) {
  const { t } = useTranslation();
  const { isFollowing, toggleFollow } = useFollowToggle(creator);

  return (
    <Radius100Button
      onPress={toggleFollow}
      backgroundColor={isFollowing ? colors.white[20] : undefined}
      style={styles.pill}
    >
      {t(isFollowing ? 'character.detail.following' : 'character.detail.follow')}
    </Radius100Button>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: LIKER_HEIGHT,
    paddingHorizontal: 16,
  },
  names: { flex: 1, gap: 2 },
  pill: { minWidth: 74, minHeight: 34, paddingHorizontal: 12 },
});

/*
 * Shows one creator as a row of fixed height: a picture that opens the profile, the nickname over
 * the handle, and a button to follow. The user's own row has no button.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { Touchable } from '@/design/controls/Touchable';
import { Typography } from '@/design/Typography';
import { CreatorPicture } from '@/profiles/creators/CreatorPicture';
import type { CreatorListItem } from '@/profiles/creators/creatorRecords';
import { openCreator } from '@/profiles/creators/openCreator';
import { useFollowToggle } from '@/profiles/creators/useFollowToggle';

/**
 * Also used by the list to compute its height and place its rows, so the row must really be this
 * tall; a row that grew with its content would break both.
 */
export const LIKER_HEIGHT = 64;
const PICTURE = 48;

/** Someone who liked the chat. */
export function FavoriteCreatorItem({ item }: { item: CreatorListItem }) {
  return (
    <View style={styles.row}>
      <Touchable aria-label={item.nickname} onPress={() => openCreator(item.handle)}>
        <CreatorPicture url={item.media?.profile?.url} name={item.nickname} size={PICTURE} />
      </Touchable>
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

/**
 * A component of its own, so that the follow hook runs only for rows that show the button; a hook
 * could not be called conditionally inside the row.
 */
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

/**
 * The names take the remaining width, which keeps the pill at the end. Its minimum of 74 by 34 is
 * also the size of the placeholder in the list.
 */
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

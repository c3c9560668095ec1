/*
 * Draws one line of a creator ranking: rank, picture, name and two counts, with a follow pill at
 * the end. Everything but the pill is one touch area that opens the creator. The rank sets the
 * colours of the number and the name, and the pill is left out on the user's own line.
 */
import { StyleSheet, View } from 'react-native';

import { useAuthMe } from '@/core/auth/authQueries';
import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { formatNumber } from '@/design/format/formatNumber';
import { IcConnectionFill24 } from '@/design/icons/connection';
import { IcFollowersFill12Custom } from '@/design/icons/followers';
import { IcVerifiedFill14 } from '@/design/icons/verified';
import { Typography } from '@/design/Typography';
import { CreatorPicture } from '@/profiles/creators/CreatorPicture';
import { openCreator } from '@/profiles/creators/openCreator';
import type { CreatorListItem } from '@/profiles/creators/creatorRecords';
import { useFollowToggle } from '@/profiles/creators/useFollowToggle';

import { rankColors } from './rankColors';

interface TopCreatorItemProps {
  /** From 1. */
  rank: number;
  data: CreatorListItem;
}

/**
 * Expects ranks that start at 1, since the colours depend on it: rank 3 still gets full white for
 * number and name, rank 4 gets the dimmer pair.
 */
export function TopCreatorItem({ rank, data }: TopCreatorItemProps) {
  const { currentLanguage } = useTranslation();
  // While the signed-in user is still loading this is false, so the pill can show on the user's
  // own line until the id arrives.
  const isMe = useAuthMe().data?.id === data.user_id;
  // A record without statistics falls back to an empty object, and both counts then read 0.
  const { chat_count = 0, follower_count = 0 } = data.statistics ?? {};
  const tones = rankColors(rank);

  return (
    <View style={styles.row}>
      <Touchable
        onPress={() => openCreator(data.handle, SCREENS.SEARCH_TAB)}
        style={styles.creator}
      >
        <Typography variant="profile3" fontSize={14} color={tones.rank} style={styles.rank}>
          {rank}
        </Typography>
        <CreatorPicture url={data.media?.profile?.url} name={data.nickname} size={40} />
        <View style={styles.texts}>
          <View style={styles.names}>
            <Typography
              variant="button2"
              numberOfLines={1}
              color={tones.name}
              style={styles.nickname}
            >
              {data.nickname}
            </Typography>
            {data.editable && <IcVerifiedFill14 color={colors.primary.pink} />}
          </View>
          <View style={styles.counts}>
            <IcConnectionFill24 size={12} color={colors.white[40]} />
            <Typography variant="smallCaption" color={colors.white[40]}>
              {formatNumber(chat_count, currentLanguage)}
            </Typography>
            <Typography variant="smallCaption" color={colors.white[40]}>
              ·
            </Typography>
            <IcFollowersFill12Custom size={12} color={colors.white[40]} />
            <Typography variant="smallCaption" color={colors.white[40]}>
              {formatNumber(follower_count, currentLanguage)}
            </Typography>
          </View>
        </View>
      </Touchable>
      {!isMe && <FollowPill creator={data} />}
    </View>
  );
}

/**
 * A component of its own, so that the follow hook runs only where a pill is shown. Hooks may not
 * be called conditionally, so TopCreatorItem could not skip it for the user's own line.
 */
function FollowPill({ creator }: { creator: CreatorListItem }) {
  const { t } = useTranslation();
  // The same flag picks the label and the grey background; the grey comes last in the style array
  // and so covers the pink.
  const { isFollowing, toggleFollow } = useFollowToggle(creator);
  return (
    <Touchable
      onPress={toggleFollow}
      hitSlop={8}
      style={[styles.pill, isFollowing && styles.following]}
    >
      <Typography variant="button2" fontSize={12}>
        {t(isFollowing ? 'character.detail.following' : 'character.detail.follow')}
      </Typography>
    </Touchable>
  );
}

/**
 * The creator area takes the width that the pill leaves. Within it the nickname may shrink, so a
 * long one is cut to its line and the verified icon beside it stays visible.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  creator: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  rank: { width: 20, marginEnd: 9 },
  texts: { flex: 1, gap: 2, marginStart: 12 },
  names: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  nickname: { flexShrink: 1 },
  counts: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  pill: {
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 20,
    backgroundColor: colors.primary.pink,
  },
  following: { backgroundColor: colors.gray[10] },
});

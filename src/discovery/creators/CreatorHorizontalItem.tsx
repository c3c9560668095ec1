/*
 * Draws a square creator card with picture, name and follower count above a follow button. The
 * upper part is one touch area that opens the creator, and the button lies outside it, so a press
 * on one does not set off the other. The follow state and its toggle both come from
 * useFollowToggle, and the signed-in user's id decides whether the button can be pressed.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useAuthMe } from '@/core/auth/authQueries';
import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { Touchable } from '@/design/controls/Touchable';
import { formatNumber } from '@/design/format/formatNumber';
import { Typography } from '@/design/Typography';
import { CreatorPicture } from '@/profiles/creators/CreatorPicture';
import { openCreator } from '@/profiles/creators/openCreator';
import type { CreatorListItem } from '@/profiles/creators/creatorRecords';
import { useFollowToggle } from '@/profiles/creators/useFollowToggle';

interface CreatorHorizontalItemProps {
  data: CreatorListItem;
  /**
   * Applied after the card's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
}

/** A creator as one of two in a row. */
export function CreatorHorizontalItem({ data, style }: CreatorHorizontalItemProps) {
  const { t, currentLanguage } = useTranslation();
  // Until the signed-in user is loaded the id is undefined, and the card is treated as somebody
  // else's.
  const isMe = useAuthMe().data?.id === data.user_id;
  const { isFollowing, toggleFollow } = useFollowToggle(data);
  // Grey stands for two cases: a creator already followed, and the user's own card. Both show the
  // following label, but only the own card is disabled, so a followed creator can still be
  // unfollowed.
  const isGrey = isMe || isFollowing;

  return (
    <View style={[styles.card, style]}>
      <Touchable
        activeOpacity={0.8}
        onPress={() => openCreator(data.handle, SCREENS.SEARCH_TAB)}
        style={styles.creator}
      >
        <CreatorPicture url={data.media?.profile?.url} name={data.nickname} size={50} />
        <Typography variant="profile3" numberOfLines={1} align="center" style={styles.name}>
          {data.nickname}
        </Typography>
        <Typography variant="smallCaption" color={colors.white[60]} numberOfLines={1}>
          {`${formatNumber(data.statistics?.follower_count ?? 0, currentLanguage)} ${t('character.detail.followers')}`}
        </Typography>
      </Touchable>
      <Radius20Button
        textVariant="button2"
        disabled={isMe}
        backgroundColor={isGrey ? colors.gray[10] : colors.primary.pink}
        onPress={toggleFollow}
        style={styles.follow}
      >
        {t(isGrey ? 'character.detail.following' : 'character.detail.follow')}
      </Radius20Button>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 12,
    borderRadius: 10,
    backgroundColor: colors.gray[100],
  },
  creator: { alignItems: 'center', maxWidth: '100%' },
  name: { marginTop: 12 },
  follow: { marginTop: 12, paddingVertical: 8, minWidth: 96 },
});

/*
 * Draws the profile block at the top of a creator's page: picture, names, three counts and two
 * buttons. Without data it draws a skeleton of the same build. The user's own profile gets edit
 * and share, and its following count leads to the list of those followed; on others the first
 * button follows or unfollows. Since the block lies over the lists, its pointerEvents settings
 * decide which touches it takes and which go through.
 */
import { router } from 'expo-router';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcAngleRightOutline14 } from '@/design/icons/angle';
import { IcCheckOutline24 } from '@/design/icons/check';
import { Skeleton } from '@/design/images/Skeleton';
import { Typography } from '@/design/Typography';
import { CreatorPicture } from '@/profiles/creators/CreatorPicture';
import type { CreatorProfileItem } from '@/profiles/creators/creatorRecords';
import { useCreatorFollow } from '@/profiles/creators/useCreatorFollow';
import { shareCreator } from '@/profiles/sharing/sharing';

import { StaticCount } from './StaticCount';

/**
 * Shared by the picture and its skeleton, so nothing shifts when the data arrives. The skeleton's
 * radius is half of it, 36, which makes a circle.
 */
const PICTURE = 72;

interface CreatorProfileProps {
  data?: CreatorProfileItem;
  /** The user's own profile. */
  isCreator: boolean;
}

/** Who the creator is, and what one can do about it. A drag that starts on its texts goes through. */
export function CreatorProfile({ data, isCreator }: CreatorProfileProps) {
  const { t } = useTranslation();
  // Stands before the early return, as hooks must run in the same order on every render, with data
  // or without.
  const { isFollowing, onPressFollow } = useCreatorFollow({ data });
  if (!data) return <CreatorProfileSkeleton />;

  const { handle, nickname, media, statistics } = data;
  // The promise is dropped on purpose with void; nothing here waits for the sharing to end.
  const share = () => void shareCreator(handle, 'creator-profile');

  // Containers with box-none take no touches themselves but leave them to their children, and the
  // picture and texts with none take none at all. What remains touchable is the buttons and the
  // following count, which is why that count stands outside the inner row of the other two.
  return (
    <View style={styles.profile} pointerEvents="box-none">
      <View style={styles.row} pointerEvents="box-none">
        <View pointerEvents="none">
          <CreatorPicture url={media?.profile?.url} name={nickname} size={PICTURE} />
        </View>
        <View style={styles.about} pointerEvents="box-none">
          <View pointerEvents="none">
            <Typography variant="button1" numberOfLines={1}>
              {nickname}
            </Typography>
            <Typography variant="smallCaption" color={colors.white[60]} numberOfLines={1}>
              {`@${handle}`}
            </Typography>
          </View>
          <View style={styles.counts} pointerEvents="box-none">
            <View style={styles.row} pointerEvents="none">
              <StaticCount
                count={statistics?.conversation_message_count}
                label={t('character.creator.message')}
              />
              <StaticCount
                count={statistics?.follower_count}
                label={t('character.creator.followers')}
              />
            </View>
            <StaticCount
              count={statistics?.following_count}
              label={t('more.following')}
              {...(isCreator && {
                icon: <IcAngleRightOutline14 size={12} color={colors.white[40]} />,
                // Passed together with the arrow, or not at all: spreading false adds no props,
                // and without onPress StaticCount draws a plain cell.
                onPress: () => router.push(SCREENS.FOLLOWING_LIST),
              })}
            />
          </View>
        </View>
      </View>
      <View style={styles.buttons} pointerEvents="box-none">
        {isCreator ? (
          <>
            <ProfileButton
              label={t('more.edit')}
              onPress={() => router.push(SCREENS.EDIT_PROFILE)}
            />
            <ProfileButton label={t('more.share')} onPress={share} />
          </>
        ) : (
          <>
            <ProfileButton
              label={t(isFollowing ? 'character.detail.following' : 'character.detail.follow')}
              icon={isFollowing && <IcCheckOutline24 size={12} />}
              color={isFollowing ? colors.gray[10] : colors.primary.pink}
              onPress={onPressFollow}
            />
            <ProfileButton label={t('more.shareProfile')} onPress={share} />
          </>
        )}
      </View>
    </View>
  );
}

interface ProfileButtonProps {
  label: string;
  /**
   * May be false, which React draws as nothing, so a caller can write a condition in place of an
   * icon.
   */
  icon?: ReactNode;
  color?: string;
  onPress: () => void;
}

/**
 * The default colour is that of edit and share. The follow button passes its own: pink to follow,
 * a grey with a check mark once following.
 */
function ProfileButton({ label, icon, color = colors.gray[6], onPress }: ProfileButtonProps) {
  return (
    <Touchable onPress={onPress} style={[styles.button, { backgroundColor: color }]}>
      {icon}
      <Typography variant="button2" numberOfLines={1} style={styles.label}>
        {label}
      </Typography>
    </Touchable>
  );
}

/**
 * Repeats the paddings, rows and three count cells of the loaded profile with its own styles, so a
 * change to the layout above usually needs one here too. It takes no touches, and a drag on it
 * reaches the list behind.
 */
function CreatorProfileSkeleton() {
  return (
    <View style={styles.profile} pointerEvents="none">
      <View style={styles.row}>
        <Skeleton width={PICTURE} height={PICTURE} borderRadius={PICTURE / 2} />
        <View style={styles.about}>
          <Skeleton width={120} height={20} borderRadius={4} />
          <Skeleton width={80} height={14} borderRadius={4} style={styles.handle} />
          <View style={styles.counts}>
            {[0, 1, 2].map((index) => (
              <View key={index} style={styles.count}>
                <Skeleton width={30} height={16} borderRadius={4} />
                <Skeleton width={40} height={12} borderRadius={4} />
              </View>
            ))}
          </View>
        </View>
      </View>
      <View style={styles.buttons}>
        <Skeleton height={40} borderRadius={20} style={styles.button} />
        <Skeleton height={40} borderRadius={20} style={styles.button} />
      </View>
    </View>
  );
}

/**
 * The counts are centred in cells of 80, so the first would seem indented; the start margin of -14
 * draws it back towards the names. On a screen 360 wide, the side padding (32), the picture (72)
 * and the margin beside it (16) leave 240, just enough for three cells.
 */
const styles = StyleSheet.create({
  profile: { gap: 16, paddingTop: 8, paddingBottom: 16, paddingHorizontal: 16 },
  row: { flexDirection: 'row' },
  about: { flex: 1, marginStart: 16 },
  handle: { marginTop: 2 },
  counts: { flexDirection: 'row', marginTop: 10, marginStart: -14 },
  count: { width: 80, alignItems: 'center', gap: 4 },
  buttons: { flexDirection: 'row', gap: 8 },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 40,
    paddingHorizontal: 8,
    borderRadius: 8,
  },
  label: { flexShrink: 1 },
});

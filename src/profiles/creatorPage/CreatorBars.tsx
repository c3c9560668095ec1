/*
 * Draws the two bars that can stand at the top of a creator's page: one with a back button, the
 * title and whatever buttons it is handed, the other with arrow, picture and name as one touch
 * target and a follow button beside it. What they show comes from props and the translations;
 * going back is the one action they carry out themselves, through the router. Both use the same
 * height and background, so one can take the other's place without moving what lies below.
 */
import { router } from 'expo-router';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcAngleLeftOutline24 } from '@/design/icons/angle';
import { ActionBarHeight } from '@/design/layout';
import { Typography } from '@/design/Typography';
import { CreatorPicture } from '@/profiles/creators/CreatorPicture';

interface CreatorBackHeaderProps {
  title: string;
  /** Nothing lies behind the user's own page. */
  isCreator: boolean;
  /**
   * Drawn after the title, whose flex of 1 takes the free width and so pushes these to the end
   * edge.
   */
  rightButtons: ReactNode;
}

export function CreatorBackHeader({ title, isCreator, rightButtons }: CreatorBackHeaderProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.bar}>
      {!isCreator && (
        <Touchable
          accessibilityLabel={t('common.back')}
          onPress={() => router.back()}
          style={styles.back}
        >
          <IcAngleLeftOutline24 />
        </Touchable>
      )}
      <Typography
        variant="heading3"
        role="heading"
        numberOfLines={1}
        style={[styles.title, isCreator && styles.first]}
      >
        {title}
      </Typography>
      {rightButtons}
    </View>
  );
}

interface CreatorFollowHeaderProps {
  title: string;
  /** A path of the media server. */
  profileUrl?: string;
  /**
   * Picks the label only. onPressFollow gets no argument, so its owner has to know which way the
   * press changes things.
   */
  isFollowing: boolean;
  onPressFollow: () => void;
}

/** What stays of a creator's profile when it has been scrolled away. */
export function CreatorFollowHeader(props: CreatorFollowHeaderProps) {
  const { title, profileUrl, isFollowing, onPressFollow } = props;
  const { t } = useTranslation();
  return (
    <View style={styles.bar}>
      <Touchable
        accessibilityLabel={t('common.back')}
        onPress={() => router.back()}
        style={styles.person}
      >
        <IcAngleLeftOutline24 />
        <CreatorPicture url={profileUrl} name={title} size={32} />
        <Typography variant="heading2" numberOfLines={1} style={styles.name}>
          {title}
        </Typography>
      </Touchable>
      <Touchable onPress={onPressFollow} style={styles.follow}>
        <Typography variant="body1" color={colors.primary.red}>
          {t(isFollowing ? 'character.detail.following' : 'character.detail.follow')}
        </Typography>
      </Touchable>
    </View>
  );
}

/**
 * A long name is cut to one line because person takes the free width and name may shrink inside
 * it, which leaves the follow button its full size. On the user's own page first adds 12 to the
 * bar's padding of 4, so the title starts 16 from the edge.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ActionBarHeight,
    paddingHorizontal: 4,
    backgroundColor: colors.black[100],
  },
  back: { padding: 10 },
  title: { flex: 1 },
  first: { marginStart: 12 },
  person: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 6,
    marginStart: 4,
  },
  name: { flexShrink: 1 },
  follow: { justifyContent: 'center', height: 44, paddingHorizontal: 12 },
});

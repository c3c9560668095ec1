/*
 * Stacks the texts of a card: event label, name, subtitle, biography and tags. All but the name
 * are optional, and line limits keep long texts from stretching the card. The caller supplies the
 * values; only the order of the tags and the limit for the biography are settled here.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';
import { writeTags } from '@/discovery/hashtags';

import { shortestFirst } from './displayTags';

/**
 * Height of the window from which a biography gets a third line: 934 still gives two, 935 gives
 * three.
 */
const TALL_WINDOW = 935;

interface SearchItemContentProps {
  name: string;
  subTitle?: string;
  /**
   * Empty means that there is none, and its line is left out.
   */
  biography: string;
  tags: readonly string[];
  /**
   * This alone decides whether the tags are drawn; the length of `tags` isn't looked at.
   */
  hasTags: boolean;
  isEventUser: boolean;
  hideSubTitle?: boolean;
  tagsNumberOfLines?: number;
}

/** The texts under a card's picture. */
export function SearchItemContent({
  name,
  subTitle,
  biography,
  tags,
  hasTags,
  isEventUser,
  hideSubTitle = false,
  tagsNumberOfLines = 2,
}: SearchItemContentProps) {
  const { t } = useTranslation();
  // The hook follows changes of the window, so the limit adapts after a rotation.
  const isTall = useWindowDimensions().height >= TALL_WINDOW;

  return (
    <View style={styles.content}>
      {isEventUser && (
        <View style={styles.event}>
          <Typography variant="smallCaption" fontSize={10} color={colors.primary.pink}>
            {t('search.banner.event')}
          </Typography>
        </View>
      )}
      <Typography variant="profile3" numberOfLines={1}>
        {name}
      </Typography>
      {!hideSubTitle && !!subTitle && (
        <Typography variant="smallCaption" color={colors.white[60]} numberOfLines={1}>
          {subTitle}
        </Typography>
      )}
      {biography !== '' && (
        <Typography
          variant="bio"
          color={colors.white[80]}
          lineHeight={16}
          numberOfLines={isTall ? 3 : 2}
        >
          {biography}
        </Typography>
      )}
      {hasTags && (
        <Typography
          variant="smallCaption"
          color={colors.white[40]}
          numberOfLines={tagsNumberOfLines}
        >
          {writeTags(shortestFirst(tags))}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 4, paddingTop: 8 },
  event: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: colors.additional.catRed20,
  },
});

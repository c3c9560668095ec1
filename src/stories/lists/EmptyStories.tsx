/*
 * Fills the place of a list without stories with an icon, a heading and a second line that can be
 * switched off.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { IcBookOutline24 } from '@/design/icons/book';
import { Typography } from '@/design/Typography';

interface EmptyStoriesProps {
  hideSecondaryText?: boolean;
  /**
   * Replaces only the upper side of the general padding: `paddingTop` wins over `padding`, so with
   * the default the top gets 90 and the other three sides keep 20.
   */
  topPadding?: number;
}

export function EmptyStories({ hideSecondaryText = false, topPadding = 90 }: EmptyStoriesProps) {
  const { t } = useTranslation();
  return (
    <View style={[styles.empty, { paddingTop: topPadding }]}>
      <IcBookOutline24 size={40} color={colors.gray[4]} />
      <Typography variant="heading3" align="center" color={colors.white[60]}>
        {t('character.stories.noStories')}
      </Typography>
      {!hideSecondaryText && (
        <Typography variant="body1" align="center" color={colors.white[60]}>
          {t('character.stories.noStoriesYet')}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', gap: 10, padding: 20 },
});

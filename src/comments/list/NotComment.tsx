/*
 * Fills an empty list with an icon, a heading and an invitation to write. It takes no part in
 * deciding when the list counts as empty; the owner does that.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { IcBubbleOutline24 } from '@/design/icons/bubble';
import { Typography } from '@/design/Typography';

/** Stands where nobody has commented yet. */
export function NotComment({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();

  // The line break puts the two translated sentences on lines of their own within one text.
  return (
    <View style={[styles.area, style]}>
      <IcBubbleOutline24 size={40} color={colors.gray[4]} />
      <Typography variant="heading3" align="center" color={colors.white[60]}>
        {t('character.comments.noComments')}
      </Typography>
      <Typography variant="body1" align="center" color={colors.white[60]}>
        {`${t('character.comments.noCommentsYet')}\n${t('character.comments.leaveYourComment')}`}
      </Typography>
    </View>
  );
}

/**
 * The owner's style is applied after this one, so it can replace the large top margin.
 */
const styles = StyleSheet.create({
  area: { alignItems: 'center', gap: 10, marginTop: 150, paddingHorizontal: 16 },
});

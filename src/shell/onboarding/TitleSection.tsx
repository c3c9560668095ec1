/*
 * Draws a centred title with a dimmer caption under it, both handed in as finished text. The
 * heading role lets screen readers announce the title as a heading.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

export function TitleSection({ title, subTitle }: { title: string; subTitle: string }) {
  return (
    <View style={styles.section}>
      <Typography variant="heading1" align="center" role="heading">
        {title}
      </Typography>
      <Typography variant="caption" align="center" color={colors.white[60]}>
        {subTitle}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 8, padding: 24 } });

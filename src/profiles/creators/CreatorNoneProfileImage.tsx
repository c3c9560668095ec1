import { StyleSheet, View } from 'react-native';

import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

interface CreatorNoneProfileImageProps {
  name: string;
  size: number;
  fontSize: number;
}

/** Stands in for the picture of a creator who has none. */
export function CreatorNoneProfileImage({ name, size, fontSize }: CreatorNoneProfileImageProps) {
  const [initial = ''] = name; // a whole character, also one that takes two code units
  return (
    <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }]}>
      <Typography variant="profile1" fontSize={fontSize} color={colors.white[60]}>
        {initial.toUpperCase()}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white[10] },
});

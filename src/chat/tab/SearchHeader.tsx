import { StyleSheet, View } from 'react-native';

import { Typography } from '@/design/Typography';

/** The head of a main tab. */
export function SearchHeader({ title }: { title: string }) {
  return (
    <View style={styles.header}>
      <Typography variant="display" role="heading" numberOfLines={1}>
        {title}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingVertical: 12, paddingHorizontal: 16 },
});

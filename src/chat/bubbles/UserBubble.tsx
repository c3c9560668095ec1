import { StyleSheet, View } from 'react-native';

import { colors } from '@/design/colors';

import { ActionText } from './ActionText';
import { BubbleRow } from './BubbleRow';

export function UserBubble({ text }: { text: string }) {
  return (
    <BubbleRow side="end">
      <View style={styles.bubble}>
        <ActionText text={text} actionColor={colors.black[50]} />
      </View>
    </BubbleRow>
  );
}

const styles = StyleSheet.create({
  bubble: {
    maxWidth: 280,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 16,
    borderTopEndRadius: 4,
    backgroundColor: '#e0e0e0',
  },
});

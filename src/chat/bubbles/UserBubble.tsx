import { StyleSheet, Text, View } from 'react-native';

import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

import { BubbleRow } from './BubbleRow';
import { splitActions } from './narration';

interface UserBubbleProps {
  text: string;
  createdAt: string;
}

export function UserBubble({ text, createdAt }: UserBubbleProps) {
  return (
    <BubbleRow side="end" createdAt={createdAt}>
      <View style={styles.bubble}>
        <ActionText text={text} actionColor={colors.black[50]} />
      </View>
    </BubbleRow>
  );
}

/** A user's own words, with what stands between asterisks set apart. */
export function ActionText({ text, actionColor }: { text: string; actionColor: string }) {
  return (
    <Typography variant="chat" color={colors.black[100]}>
      {splitActions(text).map((segment, index) =>
        segment.type === 'star' ? (
          <Text key={index} style={{ color: actionColor }}>
            {segment.text}
          </Text>
        ) : (
          segment.text
        ),
      )}
    </Typography>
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

import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

/** Beyond the screen's edge each message has its time; dragging the list sideways shows it. */
export const TIME_WIDTH = 45;

interface BubbleRowProps {
  side: 'start' | 'end';
  createdAt?: string;
  children: ReactNode;
}

export function BubbleRow({ side, createdAt, children }: BubbleRowProps) {
  return (
    <View style={[styles.row, side === 'end' && styles.end]}>
      {children}
      {createdAt !== undefined && (
        <View style={styles.time}>
          <Typography variant="smallCaption" color={colors.white[60]} align="center">
            {dayjs(createdAt).format('HH:mm')}
          </Typography>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    width: '100%',
    paddingHorizontal: 12,
    marginBottom: 8,
  },
  end: { justifyContent: 'flex-end' },
  time: {
    position: 'absolute',
    start: '100%',
    top: 0,
    bottom: 0,
    width: TIME_WIDTH,
    justifyContent: 'center',
  },
});

import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/design/colors';

export interface DefaultTemplateProps {
  children?: ReactNode;
  /** Of the area between the strips. */
  style?: StyleProp<ViewStyle>;
  /** The strip behind the status bar; on unless switched off. */
  showTopEdge?: boolean;
  /** The strip behind the system's bottom bar; on unless switched off. */
  showBottomEdge?: boolean;
  topEdgeColor?: string;
  bottomEdgeColor?: string;
}

/** The frame of a page: it fills its parent and keeps clear of the system's bars. */
export function DefaultTemplate({
  children,
  style,
  showTopEdge = true,
  showBottomEdge = true,
  topEdgeColor = colors.black[100],
  bottomEdgeColor = colors.gray[100],
}: DefaultTemplateProps) {
  const { top, bottom } = useSafeAreaInsets();

  return (
    <>
      {showTopEdge && (
        <View style={{ height: top, backgroundColor: topEdgeColor }}>
          <StatusBar style="light" />
        </View>
      )}
      <View style={[styles.content, style]}>{children}</View>
      {showBottomEdge && <View style={{ height: bottom, backgroundColor: bottomEdgeColor }} />}
    </>
  );
}

const styles = StyleSheet.create({ content: { flex: 1, backgroundColor: colors.black[100] } });

/*
 * Shows one number, formatted for the current language, above its label, with room for an icon.
 * The same content goes into a plain cell or, given a handler, into a touchable one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { formatNumber } from '@/design/format/formatNumber';
import { Typography } from '@/design/Typography';

interface StaticCountProps {
  /**
   * A missing count is shown as 0.
   */
  count?: number;
  label: string;
  /** Stands after the label. */
  icon?: ReactNode;
  /**
   * Decides whether the cell reacts to touch; the icon alone does not make it pressable.
   */
  onPress?: () => void;
}

/** A number of the profile and what it counts. */
export function StaticCount({ count = 0, label, icon, onPress }: StaticCountProps) {
  const { currentLanguage } = useTranslation();
  const content = (
    <>
      <Typography variant="button1" align="center">
        {formatNumber(count, currentLanguage)}
      </Typography>
      <View style={styles.label}>
        <Typography
          variant="smallCaption"
          fontSize={13}
          color={colors.white[40]}
          numberOfLines={1}
          style={styles.text}
        >
          {label}
        </Typography>
        {icon}
      </View>
    </>
  );
  if (!onPress) return <View style={styles.cell}>{content}</View>;
  return (
    <Touchable activeOpacity={0.5} onPress={onPress} hitSlop={8} style={styles.cell}>
      {content}
    </Touchable>
  );
}

/**
 * The fixed width keeps neighbouring counts in even columns, whatever their digits. A long label
 * shrinks and is cut to one line, so the icon after it stays visible.
 */
const styles = StyleSheet.create({
  cell: { width: 80 },
  label: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 2 },
  text: { flexShrink: 1 },
});

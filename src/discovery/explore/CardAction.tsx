/*
 * Draws an icon button with an optional label beneath it. The label is either part of the icon's
 * button or, when onPressLabel is given, a button of its own with a separate action and spoken
 * name. The touch areas reach outwards only, up from the icon and down from the label, so they do
 * not overlap.
 */
import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { Typography } from '@/design/Typography';

interface CardActionProps {
  icon: ReactNode;
  /** For screen readers. */
  name: string;
  /**
   * Left undefined for plain buttons, so that they are not announced as toggles.
   */
  isOn?: boolean;
  onPress: () => void;
  label?: string;
  labelVariant?: 'caption' | 'smallCaption';
  /** Without it the label belongs to the icon's button. */
  onPressLabel?: () => void;
  /**
   * Needed along with label whenever onPressLabel is set, as the second button's spoken name joins
   * the two, such as "Likes: 12".
   */
  labelName?: string;
}

/** One of the controls at a card's edge: an icon and what is written under it. */
export function CardAction(props: CardActionProps) {
  const { icon, name, isOn, onPress, label, onPressLabel, labelName } = props;
  const { labelVariant = 'caption' } = props;
  // Compared with undefined, so an empty label still keeps its line. Without a label this is
  // false, which draws nothing.
  const text = label !== undefined && (
    <Typography variant={labelVariant} align="center" numberOfLines={1} style={styles.shade}>
      {label}
    </Typography>
  );

  return (
    <View style={styles.action}>
      <Touchable
        aria-label={name}
        aria-pressed={isOn}
        onPress={onPress}
        hitSlop={{ top: 6, left: 8, right: 8 }}
        style={styles.button}
      >
        {icon}
        {!onPressLabel && text}
      </Touchable>
      {onPressLabel && (
        <Touchable
          aria-label={`${labelName}: ${label}`}
          onPress={onPressLabel}
          hitSlop={{ bottom: 6, left: 8, right: 8 }}
          style={styles.button}
        >
          {text}
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  action: { alignItems: 'center' },
  button: { alignItems: 'center', minWidth: 44, paddingVertical: 4 },
  shade: { textShadowColor: colors.black[60], textShadowRadius: 3 },
});

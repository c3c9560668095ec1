/*
 * Shows a text bubble with an arrow above or below a control. The measured height of the control
 * places the bubble, which therefore waits for the first layout. Unless `modalEnabled` is off, a
 * press layer in an `Overlay` covers the app meanwhile and passes a tap or the back button to
 * `onPress`. Nothing here hides the bubble: the owner has to turn `isVisible` off.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IconTooltipDownArrow, IconTooltipUpArrow } from '@/design/icons/tooltipArrow';
import { Overlay } from '@/design/sheets/Overlays';
import { useHeldFocus } from '@/design/sheets/useHeldFocus';
import { Typography } from '@/design/Typography';
import { backButton } from '@/platform/backButton';

export interface TooltipProps {
  /** The control that the bubble points at. */
  children: ReactNode;
  /**
   * Also the accessible label of the layer that takes the dismissing tap.
   */
  content: string;
  isVisible: boolean;
  /** The edge of the control that the bubble lines up with. */
  type: 'left' | 'right' | 'center';
  /** Where the arrow points: "up" puts the bubble below the control. */
  arrowPosition?: 'down' | 'up';
  variant?: 'light' | 'dark';
  /** On unless switched off: the first tap anywhere goes to `onPress` and does nothing else. */
  modalEnabled?: boolean;
  /**
   * Called for a tap on the bubble, for one on the dismiss layer and, while that layer is mounted,
   * for the back button.
   */
  onPress?: () => void;
  /** Hears how high the bubble is. */
  onLayout?: ViewProps['onLayout'];
  /**
   * Applied last to the block around bubble and arrow, so it can replace the width of 280 or the
   * offset.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * Without an alignment the bubble would stretch to the full 280 points of its block, however short
 * the text.
 */
const ALIGNMENT = { left: 'flex-start', right: 'flex-end', center: 'center' } as const;

export function Tooltip({
  children,
  content,
  isVisible,
  type,
  arrowPosition = 'down',
  variant = 'light',
  modalEnabled = true,
  onPress,
  onLayout,
  style,
}: TooltipProps) {
  // Height of the control, 0 until it has been laid out. At a height of 48, `top: 48` starts the
  // block at the control's lower edge, and `bottom: 48` ends it at the upper edge.
  const [offset, setOffset] = useState(0);
  const isBelow = arrowPosition === 'up';
  const isDark = variant === 'dark';
  // Shared by bubble and arrow, so that the two look like one shape.
  const fill = isDark ? colors.gray[8] : colors.white[100];
  const Arrow = isBelow ? IconTooltipUpArrow : IconTooltipDownArrow;
  // A margin of -5 on the side of the bubble makes the arrow overlap it and leaves no gap between
  // them. For `left` and `right` the arrow stands 10 points in from the bubble's edge.
  const arrow = (
    <View style={[styles.arrow, isBelow ? styles.arrowAbove : styles.arrowBelow, styles[type]]}>
      <Arrow color={fill} />
    </View>
  );

  return (
    <View style={isVisible && styles.raised}>
      <View onLayout={(event) => setOffset(event.nativeEvent.layout.height)}>{children}</View>
      {isVisible && offset > 0 && (
        <View
          pointerEvents="box-none"
          onLayout={onLayout}
          style={[
            styles.block,
            { alignItems: ALIGNMENT[type] },
            isBelow ? { top: offset } : { bottom: offset },
            type === 'left' && { start: 0 },
            type === 'right' && { end: 0 },
            type === 'center' && { alignSelf: 'center' },
            style,
          ]}
        >
          <View pointerEvents="box-none">
            {isBelow && arrow}
            <Touchable
              activeOpacity={0.8}
              onPress={onPress}
              style={[styles.bubble, { backgroundColor: fill }]}
            >
              <Typography variant="body1" color={isDark ? colors.white[100] : colors.black[80]}>
                {content}
              </Typography>
            </Touchable>
            {!isBelow && arrow}
          </View>
        </View>
      )}
      {isVisible && modalEnabled && (
        <Overlay>
          <DismissLayer label={content} onPress={() => onPress?.()} />
        </Overlay>
      )}
    </View>
  );
}

/**
 * Mounted only while the tooltip is visible, so its own mounting and unmounting claim and release
 * the back button.
 */
function DismissLayer({ label, onPress }: { label: string; onPress: () => void }) {
  const layer = useRef<View>(null);
  // Reads the latest `onPress`, which lets the effect below run once per showing and not on every
  // render of the owner.
  const dismiss = useEffectEvent(onPress);
  useHeldFocus(layer);
  useEffect(() => backButton.onPress(() => dismiss()), []);

  return (
    <Pressable
      ref={layer}
      testID="tooltip-dismiss-overlay"
      role="button"
      aria-label={label}
      style={StyleSheet.absoluteFill}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  raised: { zIndex: 1000 },
  // Wider than the control, so that the text is not broken to the control's width.
  block: { position: 'absolute', width: 280 },
  bubble: { paddingVertical: 12, paddingHorizontal: 16, borderRadius: 8 },
  arrow: { zIndex: 1 },
  arrowAbove: { marginBottom: -5 },
  arrowBelow: { marginTop: -5 },
  left: { alignItems: 'flex-start', marginStart: 10 },
  right: { alignItems: 'flex-end', marginEnd: 10 },
  center: { alignItems: 'center' },
});

import { type ReactNode, useEffect, useRef } from 'react';
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { backButton } from '@/platform/backButton';

import type { SheetLife } from './sheetLife';
import { useHeldFocus } from './useHeldFocus';
import { useSheetArea } from './useSheetArea';
import { useSheetMotion } from './useSheetMotion';

export interface BottomSheetOptions {
  /** Called after a close has finished. */
  onClose?: () => void;
  /** Shows the bar by which the sheet is dragged. */
  isHandle?: boolean;
  /** Neither a tap beside the sheet nor a drag closes it. */
  isBgDisabled?: boolean;
  /** The content scrolls by itself, and so can keep a part of it in place. */
  isOwnScroller?: boolean;
  style?: StyleProp<ViewStyle>;
  /** On unless switched off, as in a page that makes room for the keyboard itself. */
  isKeyboardAvoidingView?: boolean;
  /** On a tap beside the sheet: called first. */
  onPressOverlay?: () => void;
  /** On a tap beside the sheet: called once the close has started. */
  onPressBackground?: () => void;
  /** Among the sheets of one view; 10 when absent. */
  zIndex?: number;
  overlayBackgroundColor?: string;
}

interface BottomSheetProps extends BottomSheetOptions {
  life: SheetLife;
  /** A tap on the sheet's own edge counts as one beside it. */
  isEdgeOutside?: boolean;
  children: ReactNode;
}

/** A finger that moves further does not tap. */
const TAP_DISTANCE = 10;

/** Takes the touches that nothing inside a view wants, so that they don't reach what is behind. */
function useTap(onTap?: () => void) {
  const start = useRef({ pageX: 0, pageY: 0 });
  return {
    onStartShouldSetResponder: () => true,
    onResponderGrant: ({ nativeEvent }: GestureResponderEvent) => {
      start.current = nativeEvent;
    },
    onResponderRelease: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
      const moved = Math.hypot(pageX - start.current.pageX, pageY - start.current.pageY);
      if (moved < TAP_DISTANCE) onTap?.();
    },
  };
}

export function BottomSheet({
  life,
  isHandle = false,
  isBgDisabled = false,
  isKeyboardAvoidingView = true,
  isEdgeOutside = false,
  isOwnScroller = false,
  onPressOverlay,
  onPressBackground,
  overlayBackgroundColor = colors.black[60],
  zIndex = 10,
  style,
  children,
}: BottomSheetProps) {
  const { t } = useTranslation();
  const view = useRef<View>(null);
  const area = useSheetArea(view, isKeyboardAvoidingView);
  const motion = useSheetMotion(life, area, isHandle && !isBgDisabled);
  useHeldFocus(view);

  useEffect(() => backButton.onPress(() => void life.close()), [life]);

  function tapOutside() {
    // The second of two quick taps on what opened the sheet lands here.
    if (isBgDisabled || life.isClosing() || !motion.hasFadedIn()) return;
    onPressOverlay?.();
    void life.close();
    onPressBackground?.();
  }

  const edge = useTap(isEdgeOutside ? tapOutside : undefined);
  // A phone keeps a touch on the bar from the view around it as soon as the drag has seen it move.
  const tapOnBar = Gesture.Tap()
    .enabled(isEdgeOutside)
    .maxDistance(TAP_DISTANCE)
    .onEnd(() => {
      scheduleOnRN(tapOutside);
    });

  return (
    <View
      ref={view}
      onLayout={area.onLayout}
      style={[styles.area, { zIndex }]}
      pointerEvents={motion.isClosing ? 'box-only' : 'auto'}
      role="dialog"
    >
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          { backgroundColor: overlayBackgroundColor },
          motion.dimStyle,
        ]}
      >
        <Pressable
          style={StyleSheet.absoluteFill}
          onPress={tapOutside}
          disabled={isBgDisabled}
          role="button"
          aria-label={t('common.close')}
        />
      </Animated.View>
      <Animated.View
        style={[styles.panel, { maxHeight: area.maxHeight }, style, motion.panelStyle]}
        onLayout={motion.onPanelLayout}
        {...edge}
      >
        {isHandle && (
          <GestureDetector gesture={Gesture.Simultaneous(motion.drag, tapOnBar)}>
            <View style={styles.grip}>
              <View style={styles.bar} />
            </View>
          </GestureDetector>
        )}
        {isOwnScroller ? (
          <View
            style={styles.ownScroller}
            onLayout={motion.onContentLayout}
            onStartShouldSetResponder={() => true}
          >
            {children}
          </View>
        ) : (
          <ScrollView style={styles.content} bounces={false} keyboardShouldPersistTaps="handled">
            <View onLayout={motion.onContentLayout} onStartShouldSetResponder={() => true}>
              {children}
            </View>
          </ScrollView>
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    end: 0,
    // A browser scrolls what is only hidden when a field in it gets the focus.
    overflow: Platform.OS === 'web' ? ('clip' as 'hidden') : 'hidden',
  },
  panel: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    borderTopStartRadius: 12,
    borderTopEndRadius: 12,
    backgroundColor: colors.gray[6],
  },
  grip: { alignItems: 'center', paddingVertical: 8 },
  bar: { width: 40, height: 4, borderRadius: 2, backgroundColor: 'rgba(255, 255, 255, 0.1)' },
  // As high as its content; what a low screen or the keyboard leaves no room for scrolls.
  content: { flexGrow: 0 },
  ownScroller: { flexShrink: 1 },
});

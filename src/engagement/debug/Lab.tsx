/*
 * Lays a floating button over the app that can be dragged about and opens the lab dialog when
 * tapped. Lab measures its area and holds whether the dialog is open and on which tab, so the tab
 * survives closing. The button's place lives in shared values, so a drag moves it without
 * rendering again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { clamp, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { type Size, useMeasuredSize } from '@/design/frames/useMeasuredSize';
import { Typography } from '@/design/Typography';

import { type LabTab, LabModal } from './LabModal';
import { LAB_BUTTON, labLimits } from './labPlace';

/** A finger that moves further does not tap. */
const TAP_DISTANCE = 5;

/** Our own tools, over every screen. */
export function Lab() {
  const [area, measure] = useMeasuredSize();
  const [isOpen, setIsOpen] = useState(false);
  const [tab, setTab] = useState<LabTab>('environment');

  // With "box-none" the layer itself takes no touches, and the screens below stay usable. The
  // button waits for the first layout, because its limits depend on the measured size.
  return (
    <View style={styles.area} onLayout={measure} pointerEvents="box-none">
      {area && <FloatingButton area={area} onPress={() => setIsOpen(true)} />}
      {isOpen && <LabModal tab={tab} onTab={setTab} onClose={() => setIsOpen(false)} />}
    </View>
  );
}

function FloatingButton({ area, onPress }: { area: Size; onPress: () => void }) {
  const { bottom } = useSafeAreaInsets();
  const { x: across, y: along } = labLimits(area, bottom);
  // Both limits are pairs of least and greatest, so the button starts at the far end of each.
  const place = useSharedValue({ x: across[1], y: along[1] });
  const start = useSharedValue({ x: 0, y: 0 });
  const isDragged = useSharedValue(false);

  // The pan becomes active only beyond 5 points in either direction. onBegin runs at the touch
  // itself and clears the flag of an earlier drag; onStart runs once the pan is active.
  const drag = Gesture.Pan()
    .activeOffsetX([-TAP_DISTANCE, TAP_DISTANCE])
    .activeOffsetY([-TAP_DISTANCE, TAP_DISTANCE])
    .onBegin(() => isDragged.set(false))
    .onStart(() => {
      isDragged.set(true);
      start.set(place.get());
    })
    .onUpdate(({ translationX, translationY }) => {
      // The translation counts from the start of the drag, so it is added to the saved place. From
      // x = 300, translations of -40 and then -50 give 260 and 250; added to the current place
      // they would give 210.
      const { x, y } = start.get();
      place.set({
        x: clamp(x + translationX, ...across),
        y: clamp(y + translationY, ...along),
      });
    });
  const move = useAnimatedStyle(() => {
    const { x, y } = place.get();
    return { transform: [{ translateX: x }, { translateY: y }] };
  });

  return (
    <GestureDetector gesture={drag}>
      <Animated.View style={[styles.place, LAB_BUTTON, move]}>
        <Touchable
          style={styles.button}
          onPress={() => {
            if (!isDragged.get()) onPress();
            isDragged.set(false); // the keyboard presses without a touch
          }}
        >
          <Typography variant="button2">Lab</Typography>
        </Touchable>
      </Animated.View>
    </GestureDetector>
  );
}

/**
 * The button is placed by its distance from the left, so the layer stays left to right in every
 * language.
 */
const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, direction: 'ltr', zIndex: 1000 },
  place: { position: 'absolute', top: 0, left: 0 },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.white[80],
    backgroundColor: colors.black[60],
  },
});

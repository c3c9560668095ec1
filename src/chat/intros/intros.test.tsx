/*
 * Checks what the buttons of the two introduction sheets set off: the order of the callbacks in
 * one, and the stored answer in the other.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { deviceStore } from '@/platform/deviceStore';

import { ChangeModeBottomSheet } from './ChangeModeBottomSheet';
import { GuideMessageBottomSheet } from './GuideMessageBottomSheet';

/**
 * The provider renders its children only once it knows the insets, and no native side reports them
 * in a test.
 */
const metrics = {
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
  frame: { x: 0, y: 0, width: 412, height: 915 },
};
const show = (sheet: ReactElement) =>
  render(<SafeAreaProvider initialMetrics={metrics}>{sheet}</SafeAreaProvider>);

test('suggestions are asked for before their offer closes', () => {
  // One list shared by both callbacks captures their order, which two separate mocks would not
  // show directly.
  const told: string[] = [];
  show(
    <GuideMessageBottomSheet
      closeSheet={() => told.push('close')}
      onGetReplySuggestions={() => told.push('suggest')}
    />,
  );
  fireEvent.press(screen.getByText('Get reply suggestions'));
  expect(told).toEqual(['suggest', 'close']);
});

test('only "Got it" remembers that the deep mode was introduced', async () => {
  const stored = () => deviceStore.getItem('ChangeModeBottomSheet');
  const close = jest.fn();
  show(<ChangeModeBottomSheet closeSheet={close} />);
  // Merely showing the sheet must store nothing; the key has to be unset at this point for the
  // test to mean anything.
  expect(await stored()).toBeNull();
  fireEvent.press(screen.getByText('Got it'));
  expect(close).toHaveBeenCalledTimes(1);
  expect(await stored()).toBe('true');
});

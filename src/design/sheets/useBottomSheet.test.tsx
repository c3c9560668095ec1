/*
 * Runs both sheet hooks inside a real router with fake timers, through what a user can press and
 * see. One page component drives either hook, since both return the same controls, and the sheets'
 * callbacks append to a shared list whose order the tests check. `show` mounts the app and opens
 * the sheet, so a test begins with an open sheet; after a close, time has to be advanced before
 * the content is gone.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { router, Slot, Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { useState } from 'react';
import { Text } from 'react-native';

import { localPlatform } from '@/platform/localPlatform';

import type { BottomSheetOptions } from './BottomSheet';
import { OverlayHost } from './Overlays';
import { CLOSE_TIME } from './sheetLife';
import { useBottomSheet } from './useBottomSheet';
import { useBottomSheetV2 } from './useBottomSheetV2';

const calls: string[] = [];
const options: BottomSheetOptions = {
  isHandle: true,
  onPressOverlay: () => calls.push('overlay'),
  onPressBackground: () => calls.push('background'),
  onClose: () => calls.push('closed'),
};

/**
 * Its count lives in local state, so the text tells a kept instance from a new one: "new 1" is the
 * old instance with a new name, "new 0" a fresh mount.
 */
function Counter({ name }: { name: string }) {
  const [count, setCount] = useState(0);
  return <Text onPress={() => setCount(count + 1)}>{`${name} ${count}`}</Text>;
}

/**
 * The delayed close keeps the `sheet` of the render in which it was pressed, and with it the
 * number of that opening. The late-answer test depends on this.
 */
function Page({ useSheet }: { useSheet: typeof useBottomSheet }) {
  const [name, setName] = useState('old');
  const sheet = useSheet(options);
  return (
    <>
      <Text onPress={sheet.openSheet}>open</Text>
      <Text onPress={() => setTimeout(sheet.openSheet, 100)}>open soon</Text>
      <Text onPress={() => setTimeout(() => void sheet.closeSheet(), 1000)}>close late</Text>
      <Text onPress={() => setName('new')}>rename</Text>
      {sheet.renderBottomSheet({ children: <Counter name={name} /> })}
    </>
  );
}

function show(useSheet: typeof useBottomSheet, Screens: typeof Slot | typeof Stack = Slot) {
  renderRouter({
    _layout: () => (
      <OverlayHost>
        <Screens />
      </OverlayHost>
    ),
    index: () => <Page useSheet={useSheet} />,
    other: () => null,
  });
  fireEvent.press(screen.getByText('open'));
}

const finishClosing = () => act(() => jest.advanceTimersByTime(CLOSE_TIME));

beforeEach(() => {
  jest.useFakeTimers();
  // Emptied in place, because the callbacks in `options` hold this very array.
  calls.length = 0;
});
afterEach(() => jest.useRealTimers());

describe.each([
  ['over its page', useBottomSheet],
  ['over the app', useBottomSheetV2],
])('a sheet %s', (_, useSheet) => {
  it('keeps the state of its content, gives it fresh props, and forgets it when closed', () => {
    show(useSheet);
    fireEvent.press(screen.getByText('old 0'));
    // The page can count as hidden from accessibility while the sheet is up, so the query has to
    // include hidden elements.
    fireEvent.press(screen.getByText('rename', { includeHiddenElements: true }));
    expect(screen.getByText('new 1')).toBeOnTheScreen();

    act(() => localPlatform.emit('backButton', 'press'));
    finishClosing();
    expect(calls).toEqual(['closed']);
    expect(screen.queryByText('new 1')).toBeNull();

    fireEvent.press(screen.getByText('open'));
    expect(screen.getByText('new 0')).toBeOnTheScreen();
  });

  it('takes one tap beside it as one, also when there are two', () => {
    show(useSheet);
    const outside = screen.getByRole('button', { name: 'Close' });
    fireEvent.press(outside);
    // The second tap lands while the sheet is already closing, and must add neither "overlay" nor
    // "background" again.
    fireEvent.press(outside);
    finishClosing();
    expect(calls).toEqual(['overlay', 'background', 'closed']);
  });
});

it('stays open when it was opened again before a late answer to its first content', () => {
  show(useBottomSheet);
  fireEvent.press(screen.getByText('close late'));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  finishClosing();
  fireEvent.press(screen.getByText('open'));
  // The pending close was made for opening 0. The tap outside ended that opening and raised the
  // number to 1, so when the timer fires, 0 no longer matches and the reopened sheet stays.
  act(() => jest.advanceTimersByTime(2000));
  expect(screen.getByText('old 0')).toBeOnTheScreen();

  // Pressed again, it captures opening 1. The close starts after 1000 ms and ends at 1300, within
  // the 2000 advanced here.
  fireEvent.press(screen.getByText('close late'));
  act(() => jest.advanceTimersByTime(2000));
  expect(screen.queryByText('old 0')).toBeNull();
});

it('does not open over another screen, and its page knows', () => {
  show(useBottomSheetV2, Stack);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  finishClosing();
  // Drops the "closed" of the first closing, so that the one expected below can only come from the
  // refused opening.
  calls.length = 0;
  fireEvent.press(screen.getByText('open soon'));
  act(() => router.push('/other'));
  act(() => jest.advanceTimersByTime(100));
  expect(screen.queryByText('old 0')).toBeNull();
  expect(calls).toEqual(['closed']);
});

it('closes with a change of route when it lies over the app', () => {
  show(useBottomSheetV2);
  // Changes the parameters but not the path, and the sheet compares paths only.
  act(() => router.setParams({ tab: 'one' }));
  finishClosing();
  expect(screen.getByText('old 0')).toBeOnTheScreen();

  act(() => router.navigate('/other'));
  finishClosing();
  expect(screen.queryByText('old 0')).toBeNull();
});

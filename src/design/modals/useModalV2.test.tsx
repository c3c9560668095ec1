/*
 * Checks which of three open layers a back press closes: a bottom sheet, a `useModalV2` window or
 * a `useModal` menu. The sheet and the window each hold the text that opens the next layer, so
 * pressing the texts in turn builds the stack, and the texts still found tell which layers are
 * left.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { useBottomSheet } from '@/design/sheets/useBottomSheet';
import { localPlatform } from '@/platform/localPlatform';

import { useModal } from './useModal';
import { useModalV2 } from './useModalV2';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function Page() {
  const sheet = useBottomSheet();
  const menu = useModal();
  const window = useModalV2();
  return (
    <>
      <Text onPress={sheet.openSheet}>open sheet</Text>
      {sheet.renderBottomSheet({
        children: <Text onPress={() => window.setIsModal(true)}>open window</Text>,
      })}
      {window.renderModal({
        children: <Text onPress={() => menu.setIsModal(true)}>open menu</Text>,
      })}
      {menu.renderModal({ children: <Text>menu</Text> })}
    </>
  );
}

it('gives the back button to the uppermost layer that wants it', () => {
  // Metrics given up front let the provider draw its children at once, without waiting for a
  // native measurement.
  const zero = { top: 0, bottom: 0, left: 0, right: 0 };
  const frame = { x: 0, y: 0, width: 412, height: 915 };
  render(
    <SafeAreaProvider initialMetrics={{ insets: zero, frame }}>
      <Page />
    </SafeAreaProvider>,
  );
  // The press and the timers get an `act` each, so that the state change is committed and its
  // timers exist before the clock moves. The 300 ms cover the window's fade of 200.
  const goBack = () => {
    act(() => localPlatform.emit('backButton', 'press'));
    act(() => jest.advanceTimersByTime(300));
  };
  // Each text stands for the layer that holds it: `open window` for the sheet, `open menu` for the
  // window, `menu` for the menu. A string query matches the whole text, so `menu` does not find
  // `open menu`.
  const shown = () =>
    ['open window', 'open menu', 'menu'].filter((text) => screen.queryByText(text) !== null);

  for (const text of ['open sheet', 'open window', 'open menu']) {
    fireEvent.press(screen.getByText(text));
  }
  expect(shown()).toEqual(['open window', 'open menu', 'menu']);
  goBack(); // a menu inside a page leaves the button to what lies under it
  expect(shown()).toEqual(['open window', 'menu']);
  goBack();
  expect(shown()).toEqual(['menu']);
});

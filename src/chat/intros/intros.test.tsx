import { fireEvent, render, screen } from '@testing-library/react-native';

import { deviceStore } from '@/platform/deviceStore';

import { ChangeModeBottomSheet } from './ChangeModeBottomSheet';
import { GuideMessageBottomSheet } from './GuideMessageBottomSheet';

test('suggestions are asked for before their offer closes', () => {
  const told: string[] = [];
  render(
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
  render(<ChangeModeBottomSheet closeSheet={close} />);
  expect(await stored()).toBeNull();
  fireEvent.press(screen.getByText('Got it'));
  expect(close).toHaveBeenCalledTimes(1);
  expect(await stored()).toBe('true');
});

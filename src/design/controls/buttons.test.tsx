/*
 * Checks which controls pass a tap on to `onPress` and which hold it back, through one table of
 * elements and expected call counts.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { BasicButton } from './BasicButton';
import { Cell } from './Cell';
import { Radius20Button } from './Radius20Button';

const onPress = jest.fn();
// One mock serves every case, so its count must return to zero or earlier taps would add up.
beforeEach(() => onPress.mockClear());

// The last column is the number of calls expected from a single tap; the two greyed buttons differ
// in `isDisabledClicked` alone.
test.each([
  ['a button', <BasicButton key="" title="Save" onPress={onPress} />, 1],
  ['a greyed button', <BasicButton key="" title="Save" disabled onPress={onPress} />, 0],
  [
    'a greyed button that says what is missing',
    <BasicButton key="" title="Save" disabled isDisabledClicked onPress={onPress} />,
    1,
  ],
  [
    'a disabled round button',
    <Radius20Button key="" disabled onPress={onPress}>
      Save
    </Radius20Button>,
    0,
  ],
  ['a row', <Cell key="" label={<Text>Save</Text>} onPress={onPress} />, 1],
])('a tap on %s', (_, button, calls) => {
  render(button);
  fireEvent.press(screen.getByText('Save'));
  expect(onPress).toHaveBeenCalledTimes(calls);
});

// `onPress` is passed on purpose, to show that `isClicked` alone decides the role.
test('a plain row is no button', () => {
  render(<Cell label={<Text>Signed in with</Text>} isClicked={false} onPress={onPress} />);
  expect(screen.queryByRole('button')).toBeNull();
});

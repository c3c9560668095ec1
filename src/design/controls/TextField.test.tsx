/*
 * Checks the counter and the clear button of TextField by typing and pressing as a user would.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { TextField } from './TextField';

/**
 * Holds the text in state because TextField reads its counter and clear button from `value`;
 * without it neither would follow the typing.
 */
function NameField({ multiline = false }) {
  const [name, setName] = useState('');
  return (
    <TextField
      placeholder="Name"
      value={name}
      onChangeText={setName}
      multiline={multiline}
      isReset
      isMaxLength
      maxLength={20}
    />
  );
}

test('a field counts its characters and can be cleared once it holds some', () => {
  render(<NameField />);
  expect(screen.queryByRole('button')).toBeNull();

  fireEvent.changeText(screen.getByPlaceholderText('Name'), 'Mia');
  expect(screen.getByText('3/20')).toBeOnTheScreen();

  // The name is the translated label of the clear button, so this relies on the English texts
  // being in use.
  fireEvent.press(screen.getByRole('button', { name: 'Delete' }));
  expect(screen.getByPlaceholderText('Name').props.value).toBe('');
  expect(screen.getByText('0/20')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});

// `isReset` stays on here, so it is `multiline` alone that removes the button.
test('a field of several lines has no clear button', () => {
  render(<NameField multiline />);
  fireEvent.changeText(screen.getByPlaceholderText('Name'), 'Mia');
  expect(screen.queryByRole('button')).toBeNull();
});

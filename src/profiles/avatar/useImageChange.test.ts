/*
 * Drives the hook with the platform's picker and the upload mocked, and the real
 * useImagePermission between them. The table covers three ends of a change, and each must leave
 * isLoading false. The last test looks at the log, because an Axios error carries the request's
 * headers along with its message.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AxiosError, AxiosHeaders } from 'axios';

import { imagePicker } from '@/platform/imagePicker';

import { useImageChange } from './useImageChange';

const file = { name: 'me.jpg', uri: 'file:///me.jpg', type: 'image/jpeg' };
const stored = { id: 'm1', url: 'users/m1.jpg' };

const pick = jest.spyOn(imagePicker, 'pick');
const mutateAsync = jest.fn();
const onChange = jest.fn();
/**
 * Spied on both to keep expected failures out of the test output and to read what was logged.
 */
const complaint = jest.spyOn(console, 'error');

beforeEach(() => {
  // Drops the recorded calls but not the implementations, so each test sets its own pick and
  // answer.
  jest.clearAllMocks();
  complaint.mockReturnValue();
});

// The last column lists the expected calls of onChange: [[stored]] is one call with one argument,
// [] is no call.
it.each([
  ['a stored picture', [file], () => Promise.resolve({ item: stored }), [[stored]]],
  ['a change of mind', undefined, jest.fn(), []],
  ['a failed upload', [file], () => Promise.reject(new Error('413')), []],
])('ends its wait after %s', async (_, picked, answer, changes) => {
  pick.mockResolvedValue(picked);
  mutateAsync.mockImplementation(answer);
  const { result } = renderHook(() => useImageChange(onChange, { mutateAsync }));

  await act(() => result.current.handleChangeProfileImage());
  expect(onChange.mock.calls).toEqual(changes);
  expect(result.current.isLoading).toBe(false);
});

it('keeps the token of a failed upload out of the log', async () => {
  const config = { headers: new AxiosHeaders({ Authorization: 'Bearer secret' }) };
  pick.mockResolvedValue([file]);
  mutateAsync.mockRejectedValue(new AxiosError('Network Error', 'ERR_NETWORK', config));
  const { result } = renderHook(() => useImageChange(onChange, { mutateAsync }));

  await act(() => result.current.handleChangeProfileImage());
  // Compares the whole argument list, so passing the error object as a second argument would fail.
  expect(complaint.mock.calls).toEqual([['The picture was not changed: Network Error']]);
});

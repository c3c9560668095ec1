/*
 * Drives Android's sign-in with a scripted Google library. The cases cover what an account must
 * contain, the sign-out that comes before each question, and the two ways in which a cancel
 * arrives: as an answer without data or as an error with a code.
 */
import { GoogleSignin } from '@react-native-google-signin/google-signin';

import { googleSignIn } from '.';

// Must not be empty, or `signIn` would throw before it reaches the library.
jest.mock('@/settings', () => ({ settings: { googleClientId: 'an-id' } }));
jest.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: { configure: jest.fn(), signIn: jest.fn(), signOut: jest.fn(async () => null) },
  isErrorWithCode: (error: object) => 'code' in error,
  statusCodes: { SIGN_IN_CANCELLED: 'cancelled' },
}));

const signIn = jest.mocked(GoogleSignin.signIn);
const user = { id: 'g1', name: null, email: 'ada@example.com' };

test('an account has a name and proves itself', async () => {
  signIn.mockResolvedValueOnce({ type: 'success', data: { user, idToken: 'proof' } } as never);
  await expect(googleSignIn.signIn()).resolves.toEqual({ ...user, name: '', idToken: 'proof' });
  // A success without a token still counts as a failure, since nothing would prove the account.
  signIn.mockResolvedValueOnce({ type: 'success', data: { user, idToken: null } } as never);
  await expect(googleSignIn.signIn()).rejects.toThrow('identity token');
});

test('the person may choose another account than the last', async () => {
  const signOut = jest.mocked(GoogleSignin.signOut);
  // Forgets the calls of the tests before, then lets the sign-out fail once: signing in has to go
  // on regardless.
  signOut.mockClear().mockRejectedValueOnce(new Error('Nobody was signed in'));
  signIn.mockClear().mockResolvedValueOnce({ type: 'cancelled', data: null });
  await googleSignIn.signIn();
  // Jest numbers the calls of all mocks in one sequence, so the two can be compared.
  const [left] = signOut.mock.invocationCallOrder;
  const [asked] = signIn.mock.invocationCallOrder;
  // If `signIn` was never called, 0 takes its place; no call has a lower number, and the test
  // fails.
  expect(left).toBeLessThan(asked ?? 0);
});

test('closing the dialog is no failure, however the service tells it', async () => {
  signIn.mockResolvedValueOnce({ type: 'cancelled', data: null });
  await expect(googleSignIn.signIn()).resolves.toBeUndefined();
  signIn.mockRejectedValueOnce(Object.assign(new Error(), { code: 'cancelled' }));
  await expect(googleSignIn.signIn()).resolves.toBeUndefined();
  // Any other code has to reach the caller as the error it was.
  signIn.mockRejectedValueOnce(Object.assign(new Error('No network'), { code: '7' }));
  await expect(googleSignIn.signIn()).rejects.toThrow('No network');
});

/*
 * Checks the shared store of likes together with the requests that follow from it, using spies in
 * place of the two server calls. The tests reuse chat 'a', so each depends on the session's end to
 * empty the store after the one before.
 */
import { ChatApi } from '@/chat/ChatApi';
import { endSession } from '@/core/auth/session';

import { chatFavorites, saveChatFavorite, seedChatFavorite } from './chatFavorites';

const like = jest.spyOn(ChatApi, 'favoriteChat');
const unlike = jest.spyOn(ChatApi, 'deleteChatFavorite');

// A reset drops call counts and any refusal set by an earlier test; both calls then succeed unless
// a test says otherwise.
beforeEach(() => {
  like.mockReset().mockResolvedValue(undefined);
  unlike.mockReset().mockResolvedValue(undefined);
});
afterEach(endSession);

test('records that arrive together fill in what is unknown and change nothing else', () => {
  chatFavorites.set('a', false);
  for (const id of ['a', 'b', 'c']) seedChatFavorite(id, true);
  expect(['a', 'b', 'c', 'd'].map(chatFavorites.get)).toEqual([false, true, true, undefined]);
});

test('a like shows at once and goes back when the server refuses it', async () => {
  like.mockRejectedValue(new Error('refused'));
  const saved = saveChatFavorite('a', true);
  expect(chatFavorites.get('a')).toBe(true);
  await expect(saved).rejects.toThrow('refused');
  expect(chatFavorites.get('a')).toBe(false);
});

test('a patient heart changes with the answer; taps until then send nothing', async () => {
  const saved = saveChatFavorite('a', true, { isPatient: true });
  // Joins the request under way, and as a patient tap leaves the store alone, so only one like is
  // counted.
  void saveChatFavorite('a', true, { isPatient: true });
  expect(chatFavorites.get('a')).toBeUndefined();
  await saved;
  expect(chatFavorites.get('a')).toBe(true);
  expect([like.mock.calls.length, unlike.mock.calls.length]).toEqual([1, 0]);

  unlike.mockRejectedValue(new Error('refused'));
  await expect(saveChatFavorite('a', false, { isPatient: true })).rejects.toThrow('refused');
  expect(chatFavorites.get('a')).toBe(true);
});

test('a like that fails after its user has signed out leaves nothing for the next one', async () => {
  // Filled in by the promise below, which lets the test choose the moment of refusal.
  let refuse = (_: Error) => {};
  like.mockReturnValue(new Promise((_, reject) => (refuse = reject)));
  const saved = saveChatFavorite('a', true);
  await endSession();
  // The refusal still reaches the caller, but the session has changed, so no value is put back.
  refuse(new Error('refused'));
  await expect(saved).rejects.toThrow('refused');
  expect(chatFavorites.get('a')).toBeUndefined();
});

test('a change of mind waits for the request under way and is sent only if it still differs', async () => {
  const saved = saveChatFavorite('a', true);
  void saveChatFavorite('a', false);
  void saveChatFavorite('a', true);
  // The store ends at false while the like is out. Once that is answered, false differs from the
  // confirmed true and one unlike follows; the taps between are never sent.
  void saveChatFavorite('a', false);
  expect(unlike).not.toHaveBeenCalled();
  await saved;
  expect([like.mock.calls.length, unlike.mock.calls.length]).toEqual([1, 1]);
  expect(chatFavorites.get('a')).toBe(false);

  const again = saveChatFavorite('a', true);
  void saveChatFavorite('a', false);
  // Back at true before the answer, so nothing differs: one more like, no more unlikes.
  void saveChatFavorite('a', true);
  await again;
  expect([like.mock.calls.length, unlike.mock.calls.length]).toEqual([2, 1]);
});

/*
 * Checks the rules for writing, editing, moderating and gifting around comments by running the
 * hooks and components themselves, while spies stand in for the API calls, the toasts and the
 * image picker. Rendered pieces share the app's one query client through the wrapper, so its cache
 * is emptied after each test. The draft tests drive a hook directly, the edit and gift tests press
 * what is on the screen, and the menu test compares plain lists of labels.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { ChatApi } from '@/chat/ChatApi';
import type { ChatComment } from '@/chat/chatRecords';
import { i18n } from '@/core/i18n/i18n';
import { queryClient } from '@/core/network/queryClient';
import * as toasts from '@/design/toasts/toast';
import { imagePicker } from '@/platform/imagePicker';
import { PointApi } from '@/wallet/PointApi';

import { CommentEditor } from './item/CommentEditor';
import { getCommentMenuItems } from './list/getCommentMenuItems';
import { GiftBottomSheet } from './page/GiftBottomSheet';
import { useCommentDraft } from './useCommentDraft';

/**
 * Without an answer set by a test, this spy would call the real method, so each draft test sets
 * its own before sending.
 */
const post = jest.spyOn(ChatApi, 'createChatComment');
const toast = jest.spyOn(toasts, 'showToast').mockReturnValue();
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

// Clears the recorded calls but keeps the mocked answers, so the toast stays silent and save goes
// on resolving to true.
beforeEach(() => jest.clearAllMocks());
afterEach(() => queryClient.clear());

describe('a comment that is being written', () => {
  const onPosted = jest.fn();
  const write = (text: string) => {
    // Needs the wrapper, as the hook is rendered without any of the app's providers around it.
    const { result } = renderHook(
      () => useCommentDraft({ chatId: 'maren', parentId: 'first', onPosted }),
      { wrapper },
    );
    act(() => result.current.setText(text));
    return result;
  };

  it('is posted once, and what is added meanwhile stays', async () => {
    // The promise runs its callback at once, so answer is already the real resolve when the test
    // calls it. Until then the post stays pending.
    let answer = () => {};
    post.mockReturnValue(new Promise<void>((resolve) => (answer = resolve)));
    const draft = write(' Hello ');
    act(() => draft.current.send());
    act(() => draft.current.send());
    // While the post is pending the field still holds the text as typed, spaces included.
    expect(draft.current).toMatchObject({ text: ' Hello ', isPosting: true });
    act(() => draft.current.setText(' Hello and goodbye'));
    await act(async () => answer());
    // Two sends led to one request, and its content is trimmed: ' Hello ' went out as 'Hello'.
    expect(post.mock.calls).toEqual([['maren', { content: 'Hello', parent_id: 'first' }]]);
    // Only what was sent is taken away: ' Hello and goodbye' without ' Hello ' leaves 'and
    // goodbye'.
    expect(draft.current).toMatchObject({ text: 'and goodbye', isPosting: false });
    expect(onPosted).toHaveBeenCalledTimes(1);
  });

  it.each([
    ['refused', 'A good comment', 'Failed to post comment'],
    ['with a referral code', 'Use 4F9A 22C1', 'Referral codes are not allowed in comments'],
  ])('stays when it is %s', async (_, text, message) => {
    // Set for both rows, but the second gets the message about codes: without whitespace its text
    // is 'Use4F9A22C1', and '4F9A22C1' is eight capitals and digits with both kinds in it.
    post.mockRejectedValue(new Error('refused'));
    const draft = write(text);
    await act(async () => draft.current.send());
    expect(toast.mock.calls).toEqual([[{ type: 'customErrorToast', text1: message }]]);
    expect(draft.current.text).toBe(text);
    expect(onPosted).not.toHaveBeenCalled();
  });
});

describe('an edit', () => {
  const pictures = ['a', 'b', 'c'].map((id) => ({ id, url: `/${id}.webp` }));
  const comment = { id: '1', content: 'Three of them', media: { attachments: pictures } };
  const save = jest.fn().mockResolvedValue(true);
  const edit = (changes: Partial<ChatComment> = {}) => (
    <CommentEditor
      comment={{ ...comment, ...changes } as ChatComment}
      onSave={save}
      onCancel={jest.fn()}
    />
  );
  const press = (name: string) => act(async () => fireEvent.press(screen.getByText(name)));
  // The ids in the last save, or undefined when it was saved without media.
  const sent = () => save.mock.lastCall?.[0].media?.attachments.map(({ id }: { id: string }) => id);

  it('keeps all pictures unless they are changed, and the text when the comment changes', async () => {
    render(edit(), { wrapper });
    const field = screen.getByLabelText('Edit');
    await press('Save');
    // Nothing has been changed yet, so the button is disabled and the press does nothing.
    expect(save).not.toHaveBeenCalled();
    fireEvent.changeText(field, 'Still three');
    // The same editor gets a comment with other content, as a refetch would bring. The typed text
    // has to survive that.
    screen.rerender(edit({ content: 'Changed on another phone' }));
    await press('Save');
    expect(save.mock.lastCall?.[0].content).toBe('Still three');
    expect(sent()).toEqual(['a', 'b', 'c']);

    const photo = { name: '', uri: 'file:///d', type: 'image/jpeg' };
    jest.spyOn(imagePicker, 'pick').mockResolvedValue([photo]);
    const item = { id: 'd', url: '/d.webp' };
    jest.spyOn(ChatApi, 'postChatCommentMedia').mockResolvedValue({ item });
    await act(async () => fireEvent.press(screen.getByLabelText('Add image')));
    await press('Save');
    // A picked picture takes the place of all three, it is not added to them.
    expect(sent()).toEqual(['d']);
    fireEvent.press(screen.getByLabelText('Remove'));
    await press('Save');
    // Without pictures the body holds null, not an empty list. Saving is possible again because
    // save is a mock: the comment never changes, so the text still differs from the first one.
    expect(save.mock.lastCall?.[0].media).toBeNull();
  });
});

test.each([
  ['own comment, own chat', true, true, ['Pin', 'Edit', 'Delete']],
  ['own comment', true, false, ['Edit', 'Delete']],
  ['own chat', false, true, ['Pin', 'Block comment', 'Report']],
  ['neither', false, false, ['Report']],
])('the menu for %s', (_, editable, isMyCharacter, labels) => {
  // One function serves all actions, as only the labels and their order are compared.
  const none = jest.fn();
  const actions = {
    onPressPin: none,
    onPressBlock: none,
    onPressEdit: none,
    onPressDelete: none,
    onPressReport: none,
  };
  const comment = { editable, pinned: false } as ChatComment;
  const items = getCommentMenuItems(comment, isMyCharacter, actions, i18n.t);
  expect(items.map(({ label }) => label)).toEqual(labels);
});

test('nobody gives more keps than they have', async () => {
  const item = { current_amount: 250 };
  jest.spyOn(PointApi, 'getPoints').mockResolvedValue({ item });
  render(<GiftBottomSheet />, { wrapper });
  // Waits for the balance, which is the upper limit for what follows.
  await screen.findByText('250');
  // After the first press the amount reads 100 too, so the text is found twice and the last one is
  // taken as the button.
  const add = () => fireEvent.press(screen.getAllByText('100').at(-1) as never);
  add();
  add();
  expect(screen.getByText('200')).toBeOnTheScreen();
  // A third press would make 300, which is cut to the balance of 250.
  add();
  expect(screen.getAllByText('250')).toHaveLength(2); // the balance and the amount
  fireEvent.press(screen.getByLabelText('Reset'));
  expect(screen.getByText('0')).toBeOnTheScreen();
  // At zero there is nothing to reset, so the button is gone.
  expect(screen.queryByLabelText('Reset')).toBeNull();
});

/*
 * Runs `fetchSuggestions` against a mocked API, checking both the suggestions it returns and the
 * styles that each request asked for.
 */
import { ConversationApi } from '@/chat/ConversationApi';

import { fetchSuggestions } from './fetchSuggestions';

jest.mock('@/chat/ConversationApi');
const guides = jest.mocked(ConversationApi.getConversationGuideV1);

/** Each request's answer: style to text, or to an error code in capitals. */
function answers(...rounds: Record<string, string>[]) {
  // Drops the calls and any unused answers of the row before.
  guides.mockReset();
  for (const round of rounds) {
    const items = Object.entries(round).map(([style, text]) =>
      /^[A-Z_]+$/.test(text)
        ? { style, error_code: text }
        : { style, messages: [{ content: text }] },
    );
    guides.mockResolvedValueOnce({ items } as never);
  }
}

const asked = () => guides.mock.calls.map(([, styles]) => styles.join());

// Requests name the styles in the reverse of screen order, while the result comes back in screen
// order. In the second row only `immerse` survives: `explicit` fails twice, and there is no third
// request.
test.each([
  [
    'one style without an answer is left out',
    [{ contextual: 'a', explicit: 'c' }],
    { explicit: 'c', contextual: 'a' },
    ['contextual,immerse,explicit'],
  ],
  [
    'what may work the second time is asked for once more',
    [
      { contextual: 'TIMEOUT', immerse: 'TIMEOUT', explicit: 'EMPTY_RESPONSE' },
      { immerse: 'b', explicit: 'TIMEOUT' },
    ],
    { immerse: 'b' },
    ['contextual,immerse,explicit', 'contextual,immerse,explicit'],
  ],
  [
    'another error is final',
    [{ contextual: 'a', immerse: 'FORBIDDEN', explicit: 'c' }],
    { explicit: 'c', contextual: 'a' },
    ['contextual,immerse,explicit'],
  ],
])('%s', async (_, rounds, expected, requests) => {
  answers(...(rounds as Record<string, string>[]));
  const suggestions = await fetchSuggestions('c');
  expect(suggestions).toEqual(Object.entries(expected).map(([style, text]) => ({ style, text })));
  // A request too many would get no answer from the mock, and `askAgain` swallows the error that
  // follows, so only this line would notice it.
  expect(asked()).toEqual(requests);
});

/*
 * Checks that the learnt meanings cover every written text, and that messages in other words still
 * reach the line or subject they belong to. The first test looks only at keys in the learnt map;
 * the others send a message through meantBy and look at what comes back.
 */
import { meantBy } from './exchanges/meant';
import { keyOf, known } from './meaning';
import { writtenTexts } from './texts';

test('what every line means was worked out beforehand (else: npm run learn)', () => {
  // An empty list is expected so that a failure prints the very texts that are missing. The map
  // from known() also takes in whatever meaningOf encodes, so a text encoded earlier in the same
  // run would count as learnt here.
  expect(writtenTexts().filter((text) => !known().has(keyOf(text)))).toEqual([]);
});

// A string stands for one wording of the expected exchange; an object is compared with the result
// as it is, for messages that should reach a fact.
test.each([
  ['what scares you most', { subject: 'fear' }],
  ['did u ever stay awake the whole night', 'Have you ever stayed up all night?'],
  ['sunrise or sunset', 'Sunrise or sunset?'],
  ['what’s the capital of france', 'What is the capital of France?'],
])('"%s" is taken for what it means', (message, meant) => {
  // Only the first result is checked, so a right answer in second place fails.
  const [closest] = meantBy(message);
  // An exchange can have several wordings, and arrayContaining accepts it wherever the expected
  // one stands among them.
  expect(closest).toMatchObject(
    typeof meant === 'string' ? { exchange: { said: expect.arrayContaining([meant]) } } : meant,
  );
});

test('another country has another capital', () => {
  // Facts have no wording, so they give an empty list, which flatMap drops. An exchange counts by
  // its first wording only.
  const countries = meantBy('what is the capital of chile').flatMap((each) =>
    'exchange' in each ? (each.exchange.said[0] ?? []) : [],
  );
  // The two questions differ in a single word, so this guards against likeness of form passing for
  // likeness of meaning. It looks through all results, not just the closest.
  expect(countries).not.toContain('What is the capital of France?');
});

/*
 * Checks both ends of the path from a description to a draft. The table compares what readWish
 * extracts with the facts expected of it, and the last test runs writeDraft on five descriptions
 * to see that the stories differ and have their slots filled.
 */
import { createRandom } from '../random';
import { readWish } from './readWish';
import { writeDraft } from './writeDraft';

// Each row names just the facts it is about. Several show the speaker's view being turned round:
// "My" becomes "your", and "She hates me." becomes "She hates you." Others show a name leaving
// `what` once it is recognised, or a stated age of 12 coming back as 18.
test.each([
  [
    'I want a grumpy vampire baker called Otto Grimm who is 312 years old',
    {
      name: 'Otto Grimm',
      age: 312,
      gender: 'male',
      trade: 'Baker',
      what: 'a grumpy vampire baker who is 312 years old',
    },
  ],
  [
    'My childhood friend who became a hero. She hates me.',
    {
      gender: 'female',
      what: 'your childhood friend who became a hero',
      rest: ['She hates you.'],
    },
  ],
  [
    'My shy neighbour Hana who plays the cello',
    { name: 'Hana', what: 'your shy neighbour who plays the cello' },
  ],
  [
    'Commander Zyra, cold alien queen. She calls everyone "human".',
    {
      name: 'Commander Zyra',
      what: 'a cold alien queen',
      speech: ['She calls everyone "human".'],
    },
  ],
  ['Vampire, very old', { what: 'a vampire, very old' }],
  ['A girl from London who sings', { what: 'a girl from London who sings', gender: 'female' }],
  ['red-haired pilot at night', { trade: 'Pilot', what: 'a red-haired pilot at night' }],
  ['Create a 12-year-old wizard', { age: 18 }],
  ['Un pirate très gentil', { what: 'Un pirate très gentil' }],
  [
    'Grandma Rosa, 81, runs a poker ring with her brother',
    { name: 'Grandma Rosa', age: 81, gender: 'female', what: 'runs a poker ring with her brother' },
  ],
  ['An elevator in love with the man upstairs', { gender: 'non_binary' }],
  ['Tall, red-haired Viking. Sings.', { what: 'a tall, red-haired Viking', rest: ['Sings.'] }],
  ['A robot who wants to be a comedian', { trade: 'Comedian' }],
  [
    'Name: Mia Torres, Age: 23, Gender: Female, Job: Nurse\nPersonality: jealous',
    {
      name: 'Mia Torres',
      age: 23,
      gender: 'female',
      trade: 'Nurse',
      what: 'a nurse',
      rest: ['Personality: jealous.'],
    },
  ],
  [
    'Una bibliotecaria tímida. Se llama Lucía y tiene 28 años.',
    { name: 'Lucía', age: 28, gender: 'female', isForeign: true },
  ],
])('"%s" is understood', (description, wish) => {
  // toMatchObject ignores keys that a row leaves out, but compares arrays whole: `rest:
  // ['Sings.']` fails if a second sentence turns up.
  expect(readWish(description)).toMatchObject(wish);
});

test('every description gives a story of its own, and no gap is left in it', () => {
  // Every description gets a new generator with the same seed, so differences between the drafts
  // have to come from the descriptions and not from a different run of chance.
  const drafts = [
    'a shy librarian',
    'a cold assassin',
    'a jealous boyfriend',
    'a talking teapot',
    'my fat cat',
  ].map((description) => writeDraft(description, createRandom(1)));
  // These parts are checked one at a time, because two drafts could share an intro and still
  // differ as a whole.
  for (const of of [
    (draft: (typeof drafts)[0]) => draft.intro,
    (draft: (typeof drafts)[0]) => draft.world,
    (draft: (typeof drafts)[0]) => draft.messages[0]?.content,
    (draft: (typeof drafts)[0]) => draft.character_info.description,
    (draft: (typeof drafts)[0]) => draft.character_info.kinks,
  ]) {
    // A Set drops duplicates, so its size stays at five only if no two drafts agree on this part.
    // Missing values would count as equal too.
    expect(new Set(drafts.map(of)).size).toBe(drafts.length);
  }
  // JSON.stringify leaves out keys whose value is undefined, so a match on that word means it was
  // printed into a text. The braces of the JSON itself don't match, since quotes follow them.
  expect(JSON.stringify(drafts)).not.toMatch(/\{\w+\}|undefined/);
});

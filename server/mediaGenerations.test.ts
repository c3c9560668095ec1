/*
 * Drives picture generation through the HTTP routes of a test server and, separately, checks how a
 * prompt is turned into a picture description. The first two tests share `start`, which signs a
 * user in and adds helpers to order pictures, read the balance and wait for an outcome. They also
 * reach into the server's state to force failures or change the price. The last test calls the
 * describing function directly with fixed seeds, so it needs no server.
 */
import type { MediaGeneration, MediaGenerationItem } from '@/characters/pictures/generationRecords';
import { LOCAL_ACCOUNTS } from '@/platform/googleSignIn/localAccounts';

import { pictureOf } from './drawing/describe';
import { randomFrom } from './drawing/svg';
import { createTestClient } from './testClient';

const REQUEST = {
  prompt: 'A red-haired pilot, smiling',
  background: '',
  style: 'cinematic',
  usage_type: 'character',
};

async function start() {
  const client = createTestClient();
  const user = await client.signIn();
  // Fields in `change` replace those of the valid request, so a test names only what it wants to
  // be different.
  const generate = (change = {}) =>
    user.request('POST', '/user/media-generations', { ...REQUEST, ...change });
  const keps = async () =>
    (await user.request('GET', '/user/point?currency_code=kep')).body.item.current_amount;
  /** Once nothing is open any more. */
  async function outcome(id: string): Promise<MediaGeneration> {
    // Asks again every 50 ms while the status is open. The loop has no limit of its own; the
    // test's time limit is what stops a generation that never settles.
    for (;;) {
      const { item } = (await user.request('GET', `/user/media-generations/${id}`)).body;
      if (item.status !== 'pending' && item.status !== 'generating') return item;
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
  }
  return { ...client, ...user, generate, keps, outcome };
}

test('a paid generation brings its user four pictures with small squares of the face', async () => {
  const { app, state, generate, keps, outcome, request, signIn, end } = await start();
  const before = await keps();
  const { item } = (await generate()).body;
  expect(item.items).toHaveLength(4);
  expect(item.items.every(({ url }: MediaGenerationItem) => !url)).toBe(true);
  expect(await keps()).toBe(before - 30);
  // `misfires` is not part of any answer, so it is set on the stored rows. This has to happen
  // before the queue reaches the second picture. One misfire fails once and then succeeds; nine
  // outlast both rounds of this test.
  const [, second, third, fourth] = state.media_generations[item.id]?.items ?? [];
  Object.assign(second ?? {}, { misfires: 1 });
  Object.assign(third ?? {}, { misfires: 9 });
  Object.assign(fourth ?? {}, { misfires: 9 });

  const drawn = await outcome(item.id);
  expect(drawn.items.map(({ status }) => status)).toEqual([
    'completed',
    'failed',
    'failed',
    'failed',
  ]);
  const url = drawn.items[0]?.url ?? '';
  const typeAt = async (size: string) =>
    (await app.request(`/media${url}${size}`)).headers.get('content-type');
  // The stored picture is a PNG, but a request for 100 by 100 comes back as WebP, which shows that
  // a small version beside it was chosen.
  expect([url, await typeAt(''), await typeAt('?w=100&h=100')]).toEqual([
    expect.stringMatching(/\.png$/),
    'image/png',
    'image/webp',
  ]);

  // Every picture is asked for again, the finished one too. Only failed ones go back to the queue,
  // so the first keeps its address, the second now succeeds, and the last two go from 8 misfires
  // to 7 and fail again.
  for (const { id } of drawn.items) {
    await request('POST', `/user/media-generations/${item.id}/items/${id}`, {});
  }
  const { items } = await outcome(item.id);
  expect(items.map(({ status }) => status)).toEqual(['completed', 'completed', 'failed', 'failed']);
  expect(items[0]?.url).toBe(url);
  // Trying again is free: the balance is still down by the single payment of 30.
  expect(await keps()).toBe(before - 30);

  // Someone else's generation gets the same 404 as one that does not exist.
  const other = await signIn(LOCAL_ACCOUNTS[1]);
  expect((await other.request('GET', `/user/media-generations/${item.id}`)).status).toBe(404);
  expect((await other.request('GET', '/user/media-generations/items')).body.items).toEqual([]);
  end();
}, 60_000);

test('nobody pays for what is refused', async () => {
  const { state, generate, keps, end } = await start();
  const before = await keps();
  // `toString` is inherited by every plain object, so a style looked up by key would seem to
  // exist. The route compares values instead.
  for (const wrong of [{ prompt: ' ' }, { style: 'toString' }, { prompt: 'a'.repeat(701) }]) {
    expect((await generate(wrong)).status).toBe(400);
  }
  // One kep more than the user has is enough for a 402, and the balance must stay as it was.
  state.config.media_generation_image_cost = before + 1;
  expect((await generate()).status).toBe(402);
  expect(await keps()).toBe(before);
  end();
});

// `toMatchObject` ignores fields that are not listed but compares the length of arrays, so the
// number of people and their extras must be exact. The nurse shows that "34-year-old" does not
// mean old, and the last case that "and a hat" adds no second person.
test.each([
  [
    'A handsome man with slightly long, wavy dark hair, in a white linen shirt',
    'a harbor at dusk',
    {
      people: [
        {
          sex: 'man',
          hair: { style: 'wavy', colour: expect.stringMatching(/black|espresso/) },
          wears: { kind: 'shirt', colour: '#ece4da' },
        },
      ],
      scene: 'sea',
      daylight: 'evening',
    },
  ],
  [
    'red-haired pilot at night, smiling',
    '',
    {
      people: [{ hair: { colour: expect.stringMatching(/copper|auburn/) }, mood: 'smile' }],
      scene: 'stars',
      daylight: 'night',
    },
  ],
  [
    'An old queen with blue eyes and a red coat',
    '',
    {
      people: [
        {
          sex: 'woman',
          age: 'old',
          eyes: '#3f7fc4',
          hair: { colour: expect.stringMatching(/silver|white/) },
          wears: { kind: 'coat', colour: '#a52b38' },
          extras: ['crown'],
        },
      ],
      scene: 'castle',
    },
  ],
  [
    'A 34-year-old nurse',
    '',
    { people: [{ hair: { colour: expect.not.stringMatching(/silver|white/) } }] },
  ],
  [
    'Una mujer de pelo rojo en una biblioteca',
    '',
    {
      people: [{ sex: 'woman', hair: { colour: expect.stringMatching(/copper|auburn/) } }],
      scene: 'library',
    },
  ],
  [
    'a fat orange cat',
    '',
    {
      people: [
        {
          build: 'stout',
          hair: { colour: expect.stringMatching(/copper|auburn/) },
          extras: ['animalEars', 'whiskers'],
        },
      ],
    },
  ],
  ['a bald man with a hat and a queen', '', { people: [{ sex: 'man' }, { sex: 'woman' }] }],
  ['two sisters at sea', '', { people: [{ sex: 'woman' }, { sex: 'woman' }], scene: 'sea' }],
  ['a woman with a book and a hat', '', { people: [{ sex: 'woman' }] }],
])('"%s" is drawn as described', (prompt, background, expected) => {
  // Whatever the prompt leaves open may vary with the seed; what it describes must hold for all
  // three.
  for (const seed of ['one', 'two', 'three']) {
    const picture = pictureOf({ prompt, background, style: 'realistic' }, randomFrom(seed));
    expect(picture).toMatchObject(expected);
  }
});

/**
 * Builds the creator records for the seed in one common shape. Some are written out in full, while
 * the rest start as short tuples that a map expands when the module loads, deriving the id and the
 * full timestamp. Both groups are then joined into the single exported list. Ids follow from
 * handles and the join doesn't look for duplicates, so a handle must appear just once across both
 * groups.
 */
export interface SeedCreator {
  /**
   * "user-" plus the handle, dots included, as in "user-halfmoon.diner".
   */
  id: string;
  handle: string;
  nickname: string;
  biography: string;
  follower_count: number;
  /**
   * UTC in ISO 8601 form with milliseconds. The fixed width means that comparing these strings
   * also compares the times.
   */
  created_at: string;
}

/**
 * Nothing is derived here, so changing a handle means changing its id by hand too. The time of day
 * is each entry's own.
 */
const pictured: SeedCreator[] = [
  {
    id: 'user-inkandember',
    handle: 'inkandember',
    nickname: 'Ink & Ember',
    biography: 'Slow burns, sharp tongues, happy endings (eventually).',
    follower_count: 48200,
    created_at: '2024-11-03T10:00:00.000Z',
  },
  {
    id: 'user-papercomet',
    handle: 'papercomet',
    nickname: 'Paper Comet',
    biography: 'Astronomy dropout. I write robots with feelings and people without sleep.',
    follower_count: 61300,
    created_at: '2024-12-14T22:10:00.000Z',
  },
  {
    id: 'user-mossgarden',
    handle: 'mossgarden',
    nickname: 'Moss',
    biography: 'Soft stories for hard days. Bring a blanket.',
    follower_count: 35700,
    created_at: '2025-01-20T07:30:00.000Z',
  },
  {
    id: 'user-oldharbour',
    handle: 'oldharbour',
    nickname: 'Old Harbour',
    biography: 'Thirty years at sea, three at the keyboard.',
    follower_count: 27900,
    created_at: '2024-10-08T16:45:00.000Z',
  },
  {
    id: 'user-velvethour',
    handle: 'velvethour',
    nickname: 'Velvet Hour',
    biography: 'Everything happens after midnight.',
    follower_count: 82400,
    created_at: '2024-09-30T23:55:00.000Z',
  },
  {
    id: 'user-brasskettle',
    handle: 'brasskettle',
    nickname: 'The Brass Kettle',
    biography: 'Heroes with bad knees. Villains with good manners. Jokes throughout.',
    follower_count: 54100,
    created_at: '2024-11-25T12:00:00.000Z',
  },
  {
    id: 'user-northbound',
    handle: 'northbound',
    nickname: 'Northbound',
    biography: 'Maps, trains and people who missed theirs.',
    follower_count: 18600,
    created_at: '2025-02-11T09:20:00.000Z',
  },
  {
    id: 'user-quietpost',
    handle: 'quietpost',
    nickname: 'quietpost',
    biography: 'Don’t worry about the noise.',
    follower_count: 9400,
    created_at: '2025-06-06T06:06:00.000Z',
  },
];

/**
 * Position decides the meaning: the first three are all strings, so swapping two still compiles.
 * The last is a bare YYYY-MM-DD date, because a time is appended to it later.
 */
type Line = [handle: string, nickname: string, biography: string, followers: number, since: string];

/**
 * The annotation keeps each row a tuple; without it the elements would widen to string | number
 * and no longer fit SeedCreator. For example, the "dannyok" row with 12 and "2026-01-04" becomes
 * id "user-dannyok", created at "2026-01-04T12:00:00.000Z".
 */
const lines: Line[] = [
  [
    'gildedthorn',
    'Gilded Thorn',
    'Crowns, knives, and who sleeps next to them.',
    97_400,
    '2024-08-19',
  ],
  ['saltandstatic', 'Salt & Static', 'Letters from the year after next.', 44_900, '2025-01-09'],
  ['halfmoon.diner', 'Half Moon Diner', 'Open late. Feelings on the house.', 33_800, '2025-03-02'],
  ['nightferry', 'Night Ferry', 'Don’t look at the other passengers.', 39_200, '2024-10-31'],
  ['lanternpress', 'Lantern Press', 'Old houses, older grudges.', 26_500, '2025-02-20'],
  ['littleteapot', 'Little Teapot', 'Small kindnesses, large biscuits.', 22_100, '2025-04-14'],
  ['goldenhour.club', 'Golden Hour Club', 'Every story has a soundtrack.', 19_700, '2025-05-05'],
  ['seventhinning', 'Seventh Inning', 'Losing teams, winning people.', 12_300, '2025-06-21'],
  ['atlasandrue', 'Atlas & Rue', 'We took the wrong turn on purpose.', 15_900, '2025-03-30'],
  ['pixelmoth', 'Pixel Moth', 'Press any key to feel something.', 28_600, '2025-07-07'],
  ['justreading', 'Just Reading', 'I don’t write. I leave hearts.', 210, '2025-08-12'],
  ['coldbrew.cam', 'Cam', 'Drafts: 41. Published: 0.', 96, '2025-09-01'],
  ['miraloves', 'Mira', 'Here for the slow burns.', 540, '2025-09-18'],
  ['dannyok', 'Danny', 'ok', 12, '2026-01-04'],
  ['thefinalpage', 'The Final Page', 'I read the end first.', 1_830, '2025-10-10'],
];

/** Creators without a picture of their own: some show a character of theirs, some nothing. */
const others: SeedCreator[] = lines.map(([handle, nickname, biography, follower_count, since]) => ({
  id: `user-${handle}`,
  handle,
  nickname,
  biography,
  follower_count,
  created_at: `${since}T12:00:00.000Z`,
}));

/**
 * Keeps the written order, pictured ones first, and is sorted by neither date nor followers.
 */
export const creators: SeedCreator[] = [...pictured, ...others];

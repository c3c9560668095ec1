export interface SeedCreator {
  id: string;
  handle: string;
  nickname: string;
  biography: string;
  follower_count: number;
  created_at: string;
}

export const creators: SeedCreator[] = [
  {
    id: 'user-inkandember',
    handle: 'inkandember',
    nickname: 'Ink & Ember',
    biography: 'Slow burns, sharp tongues, happy endings (eventually).',
    follower_count: 48200,
    created_at: '2024-11-03T10:00:00.000Z',
  },
  {
    id: 'user-paper.comet',
    handle: 'paper.comet',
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
    id: 'user-velvet.hour',
    handle: 'velvet.hour',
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

/**
 * The made-up accounts that sign-in offers where there is no Google: in the browser and in tests.
 * `userId` is the id that the local server always gives them. The last one has a past there.
 */
export const LOCAL_ACCOUNTS = [
  {
    id: '100000000000000000001',
    userId: 'user-robin',
    name: 'Robin Hale',
    email: 'robin.hale@example.com',
  },
  {
    id: '100000000000000000002',
    userId: 'user-sasha',
    name: 'Sasha Moreau',
    email: 'sasha.moreau@example.com',
  },
  {
    id: '100000000000000000003',
    userId: 'user-kit',
    name: 'Kit Larsen',
    email: 'kit.larsen@example.com',
  },
] as const;

export const LOCAL_ISSUER = 'local-google';

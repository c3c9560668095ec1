/**
 * The made-up accounts that sign-in offers where there is no Google: in the browser and in tests.
 * `userId` is the id that the local server always gives them.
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
] as const;

export const LOCAL_ISSUER = 'local-google';

import { expect, signIn, test } from './fixtures';

test('a person signs in once and stays signed in after a reload', async ({ page, server }) => {
  await signIn(page);
  await page.reload();
  await expect(page.getByRole('button', { name: 'Continue with Google' })).toBeHidden();
  expect(Object.values(server.state.users)).toHaveLength(1);
});

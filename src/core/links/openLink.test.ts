/*
 * Checks which schemes reach the system: blanks, line breaks and capitals do not hide a refused
 * one, and a link without a scheme stays shut.
 */
import { links } from '@/platform/links';

import { openLink } from './openLink';

test.each([
  ['https://vantrel.example/faq', true],
  ['vantrelapp://world-detail?chatId=a', true],
  ['mailto:help@vantrel.example', true],
  [' java\nscript:alert(1)', false],
  ['DATA:text/html,x', false],
  ['intent://scan#Intent;end', false],
  ['file:///etc/hosts', false],
  ['/somewhere', false],
])('%j may be opened: %s', async (link, isAllowed) => {
  // Spying again returns the same spy, so the reset removes the calls of the case before.
  const open = jest.spyOn(links, 'open').mockReset().mockResolvedValue();
  await openLink(link);
  expect(open.mock.calls).toEqual(isAllowed ? [[link]] : []);
});

/*
 * Checks that values stay within one path segment: a slash becomes %2F, and empty or dot values
 * throw.
 */
import { path } from './path';

test('values from outside cannot change where a request goes', () => {
  expect(path`/chats/${'a/../b?x=1#y'}/likes`).toBe('/chats/a%2F..%2Fb%3Fx%3D1%23y/likes');
  expect(path`/chats/${'plain-id_1'}`).toBe('/chats/plain-id_1');
  for (const value of ['', '.', '..']) expect(() => path`/chats/${value}`).toThrow();
});

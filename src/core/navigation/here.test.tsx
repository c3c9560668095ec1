/*
 * Runs a real router to check what a mark still permits once the user has moved on. The mark is
 * made in a room, the user then goes somewhere, and the answers arrive last, as they would after a
 * slow request.
 */
import { act } from '@testing-library/react-native';
import { router, Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';

import { endSession } from '@/core/auth/session';

import { markHere, useMarkedScreens } from './here';

function Layout() {
  useMarkedScreens();
  return <Stack />;
}

const routes = { _layout: Layout, index: () => null, room: () => null, other: () => null };
const go = (move: () => void) => act(() => move());

/** Answers come for a room that stands on the first screen; says what they did by then. */
function askInRoom() {
  renderRouter(routes, { initialUrl: '/' });
  go(() => router.push('/room?id=a'));
  const here = markHere();
  const done: string[] = [];
  return {
    done,
    answer() {
      here.ifStill(() => done.push('ifStill'));
      here.whenBack(() => done.push('whenBack'));
      here.ifSameUser(() => done.push('ifSameUser'));
      return done;
    },
  };
}

test('whoever is still there is moved', () => {
  expect(askInRoom().answer()).toEqual(['ifStill', 'whenBack', 'ifSameUser']);
});

// The replaced room has the same parameters but a new route key, so equal parameters alone do not
// make it the same screen.
test.each([
  ['left', () => router.back()],
  ['turned into another one', () => router.navigate('/room?id=b')],
  ['replaced by one like it', () => router.replace('/room?id=a')],
])('a screen that was %s moves nobody, not even later', (_, leave) => {
  const { answer, done } = askInRoom();
  go(leave);
  expect(answer()).toEqual(['ifSameUser']);
  // Further moves give a waiting listener the chance to fire wrongly; the marked room is gone, so
  // nothing may be added.
  go(() => router.push('/other'));
  go(() => router.back());
  expect(done).toEqual(['ifSameUser']);
});

test('a covered screen is left once it is in front again', () => {
  const { answer, done } = askInRoom();
  go(() => router.push('/other'));
  expect(answer()).toEqual(['ifSameUser']);
  // A second room above the covering screen is not the marked one, and going back from it uncovers
  // only "other". The next step back brings room a to the front and runs whenBack.
  go(() => router.push('/room?id=b'));
  go(() => router.back());
  expect(done).toEqual(['ifSameUser']);
  go(() => router.back());
  // Covers and uncovers the room once more, to show that the listener ended after its first run.
  go(() => router.push('/other'));
  go(() => router.back());
  expect(done).toEqual(['ifSameUser', 'whenBack']);
});

test('leaving from within the return works', () => {
  const app = renderRouter(routes, { initialUrl: '/' });
  go(() => router.push('/room?id=a'));
  const here = markHere();
  go(() => router.push('/other'));
  // The move itself changes the navigation state; the listener is removed before it runs, so it is
  // not called again from within.
  here.whenBack(() => router.back());
  go(() => router.back());
  expect(app.getPathname()).toBe('/');
});

// Ending the session voids even ifSameUser, which otherwise works from whichever screen is in
// front.
test('nothing happens to the next user', async () => {
  const { answer } = askInRoom();
  await endSession();
  expect(answer()).toEqual([]);
});

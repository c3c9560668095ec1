/*
 * Checks the wheel geometry, the masking of names and the payout of sessions that were left
 * behind. The payout tests run the real queue and device record, with the user and the completing
 * request replaced, so `paid` and the call count show what each pass did.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { AxiosError } from 'axios';

import { getUser } from '@/core/auth/authQueries';

import { GameApi } from './GameApi';
import { calculateWheelTargetAngle, getWheelTargetIndex, MULTIPLIER_SECTIONS } from './gameRules';
import { maskUserName } from './maskUserName';
import { completeLeftGames, holdGame, rememberGame } from './unfinishedGames';

jest.mock('@/core/auth/authQueries', () => ({ getUser: jest.fn() }));

test('the wheel stops with its multiplier under the pointer, whichever section bears it', () => {
  for (const multiplier of [1, 2, 3, 4, 5]) {
    const stops = Array.from({ length: 60 }, () => getWheelTargetIndex(multiplier));
    const bearing = [...MULTIPLIER_SECTIONS.keys()].filter(
      (index) => MULTIPLIER_SECTIONS[index] === multiplier,
    );
    // Section 1 has four places, so 60 draws miss one of them about once in eight million runs.
    // The default sort compares text, which suits indexes of one digit.
    expect([...new Set(stops)].sort()).toEqual(bearing);
  }
  expect(getWheelTargetIndex(1.5)).toBe(-1);
  // Half of a 45 degree section is 22.5, so section 0 needs 360 - 22.5 = 337.5 degrees after five
  // full turns.
  expect(calculateWheelTargetAngle(0)).toBe(5 * 360 + 337.5);
  expect(calculateWheelTargetAngle(7, 0)).toBe(22.5);
});

test.each([
  ['Tom', 'Tom'],
  ['Matilda', 'Mat****'],
  ['👩🏽‍🚀👍🏿🧑🏻‍🎤✌🏼', '👩🏽‍🚀👍🏿🧑🏻‍🎤*'],
  ['', ''],
])('the banner shows %j as %j', (name, shown) => {
  expect(maskUserName(name)).toBe(shown);
});

describe('prizes that were left behind', () => {
  const complete = jest.spyOn(GameApi, 'completeSession');
  const asUser = (id: string) => jest.mocked(getUser).mockResolvedValue({ id } as never);
  const failure = (status: number) =>
    new AxiosError('no', undefined, undefined, undefined, {
      status,
      headers: {},
      data: {},
    } as never);
  const paid: string[] = [];
  const payLeft = () => completeLeftGames(({ id }) => paid.push(id));

  beforeEach(async () => {
    paid.length = 0;
    // Drops call counts and one-time rejections of the previous test before the default answer is
    // set again.
    complete.mockReset();
    complete.mockImplementation(async (_, id) => ({ item: { id, actions: [] } }));
    jest.spyOn(console, 'error').mockImplementation(() => undefined);
    await AsyncStorage.clear();
    asUser('robin');
  });

  test('wait for their owner, and are paid once', async () => {
    await rememberGame('roulette', 'one');
    asUser('sasha');
    await payLeft();
    expect(paid).toEqual([]);
    asUser('robin');
    // The second pass waits for the first and then finds the record gone, so the prize is reported
    // once.
    await Promise.all([payLeft(), payLeft()]);
    expect(paid).toEqual(['one']);
  });

  test('wait for the reels and for the server, but not for one that refuses', async () => {
    await rememberGame('roulette', 'one');
    const release = holdGame('one');
    await payLeft();
    release();
    expect(complete).not.toHaveBeenCalled();

    // A 503 keeps the record for the next pass, while a 404 removes it. The third pass therefore
    // sends nothing, and the count stays at 2.
    complete.mockRejectedValueOnce(failure(503));
    await payLeft();
    complete.mockRejectedValueOnce(failure(404));
    await payLeft();
    await payLeft();
    expect(complete).toHaveBeenCalledTimes(2);
    expect(paid).toEqual([]);
  });
});

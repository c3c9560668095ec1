/*
 * Keeps the scripts that the first screen of the test build waits for within a limit.
 */
import { firstScriptsInKilobytes } from '../scripts/bench/firstScripts';
import { expect, test } from './fixtures';
import { TEST_BUILD } from './testBuild';

test('the first screen waits for no more than 345 KB of scripts', () => {
  expect(firstScriptsInKilobytes(TEST_BUILD)).toBeLessThanOrEqual(345);
});

/*
 * Checks exact values for the shift of the top and the room below, for one low card and two taller
 * ones.
 */
import { faceFocus } from './faceFocus';

test('a low card moves faces up, a card as tall as the picture leaves them', () => {
  expect(faceFocus({ width: 360, height: 592 }, 260)).toEqual({ top: '38%', below: 48 });
  expect(faceFocus({ width: 412, height: 867 }, 370)).toEqual({ top: '0%', below: 49 });
  expect(faceFocus({ width: 360, height: 800 }, 400)).toEqual({ top: '0%', below: 0 });
});

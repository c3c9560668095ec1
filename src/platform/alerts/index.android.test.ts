/*
 * Presses each button of the native alert and checks the answer that the promise gives.
 */
import { Alert } from 'react-native';

import { alerts } from '.';

test('each button answers the question', async () => {
  const show = jest.spyOn(Alert, 'alert').mockReturnValue();
  const question = { title: 'Sure?', message: 'Really?', cancel: 'No', confirm: 'Yes' };
  // The index picks the button: 0 is cancel, 1 is confirm.
  for (const [index, isConfirmed] of [false, true].entries()) {
    const answer = alerts.ask(question);
    show.mock.lastCall?.[2]?.[index]?.onPress?.();
    await expect(answer).resolves.toBe(isConfirmed);
  }
});

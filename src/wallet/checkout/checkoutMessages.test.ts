/*
 * Pins which field decides when several are present: goBack beats orderNumber, and orderNumber
 * beats status.
 */
import { readCheckoutMessage } from './checkoutMessages';

test.each([
  ['{"goBack":true,"orderNumber":"1"}', { kind: 'goBack' }],
  ['{"orderNumber":"1","status":"ready"}', { kind: 'ordered', orderNumber: '1' }],
  ['{"status":"ready"}', { kind: 'ready' }],
  ['{"orderNumber":7}', undefined],
  ['{"orderNumber":""}', undefined],
  ['null', undefined],
  ['5', undefined],
  ['Please enter your name', undefined],
])('%s', (text, message) => {
  // The row that isn't JSON makes the reader log an error, which would clutter the output.
  jest.spyOn(console, 'error').mockImplementation();
  expect(readCheckoutMessage(text)).toEqual(message);
});

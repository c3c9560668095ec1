/*
 * Checks what the phone's speech recognition makes of the module's events, and with which options
 * it starts. The module is mocked, so the test picks the "result" listener out of the recorded
 * calls and speaks to it directly.
 */
import { ExpoSpeechRecognitionModule } from 'expo-speech-recognition';

import { speechRecognition } from '.';

jest.mock('expo-speech-recognition', () => ({
  ExpoSpeechRecognitionModule: { addListener: jest.fn(), start: jest.fn() },
}));

test('the first reading of each piece is heard, until nobody listens', () => {
  const remove = jest.fn();
  const add = jest.mocked(ExpoSpeechRecognitionModule.addListener);
  add.mockReturnValue({ remove });
  const onResult = jest.fn();
  const stop = speechRecognition.listen({ onStart: jest.fn(), onResult, onEnd: jest.fn() });
  const hear = add.mock.calls.find(([event]) => event === 'result')?.[1] as (heard: object) => void;
  // The readings are rival versions of the same words; only the first may get through.
  hear({ results: [{ transcript: 'Good evening' }, { transcript: 'Could even in' }] });
  hear({ results: [] });
  expect(onResult.mock.calls).toEqual([['Good evening']]);
  stop();
  // Each listener that was added has to be removed, however many there are.
  expect(remove).toHaveBeenCalledTimes(add.mock.calls.length);
});

test('hears on after a pause', () => {
  speechRecognition.start('en-US');
  expect(ExpoSpeechRecognitionModule.start).toHaveBeenCalledWith({
    lang: 'en-US',
    continuous: true,
  });
});

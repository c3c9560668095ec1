/*
 * Connects the app to the phone's speech recognition through expo-speech-recognition. Listening
 * and starting are separate: `listen` only subscribes, so it should come before `start` if no
 * event is to be missed.
 */
import { ExpoSpeechRecognitionModule } from 'expo-speech-recognition';
import { Linking } from 'react-native';

import type { SpeechRecognition } from './types';

export const speechRecognition: SpeechRecognition = {
  permission: () => ExpoSpeechRecognitionModule.getPermissionsAsync(),
  requestPermission: async () =>
    (await ExpoSpeechRecognitionModule.requestPermissionsAsync()).granted,
  openSettings: () => void Linking.openSettings(),
  listen({ onStart, onResult, onEnd }) {
    const subscriptions = [
      ExpoSpeechRecognitionModule.addListener('start', onStart),
      ExpoSpeechRecognitionModule.addListener('result', ({ results: [first] }) => {
        // An empty list of readings leaves `first` undefined and is passed over.
        if (first) onResult(first.transcript);
      }),
      ExpoSpeechRecognitionModule.addListener('end', onEnd),
    ];
    // Removes the listeners but does not stop the recognition; that takes `stop`.
    return () => subscriptions.forEach((subscription) => subscription.remove());
  },
  // `continuous` keeps it hearing after a pause in the speech.
  start: (lang) => ExpoSpeechRecognitionModule.start({ lang, continuous: true }),
  stop: () => ExpoSpeechRecognitionModule.stop(),
};

/** The phone hears for itself. */
export const TypedSpeech = () => null;

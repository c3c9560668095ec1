import { useSyncExternalStore } from 'react';
import { StyleSheet, TextInput } from 'react-native';

import { Emitter } from '@/emitter';
import { onLocalEvent, recordCall } from '@/platform/localPlatform';

import { hear, tryToHear } from './browserSpeech';
import type { SpeechListeners, SpeechRecognition } from './types';

/** Whoever holds for a shorter time has not said it, and keeps the words. */
const SHORTEST_MS = 1000;

const said = new Emitter<{ start: []; result: [text: string]; end: [] }>();
const changes = new Emitter<{ change: [] }>();
const toApp: SpeechListeners = {
  onStart: () => said.emit('start'),
  onResult: (text) => said.emit('result', text),
  onEnd: () => said.emit('end'),
};

/** What stands in the field; there is none while the browser hears for itself. */
let typed: string | undefined;
let isTried = false;
let isRefused = false;
let endHearing: (() => void) | undefined;

function setTyped(text: string | undefined): void {
  typed = text;
  changes.emit('change');
}
/** Words that stand in the field already are not taken away. */
const offerField = (canHear: boolean) => setTyped(canHear && !typed ? undefined : (typed ?? ''));
onLocalEvent('speechRecognition', 'refuse', () => (isRefused = true));

function sayTyped(text: string): () => void {
  const startedAt = performance.now();
  toApp.onStart();
  return () => {
    if (performance.now() - startedAt >= SHORTEST_MS) {
      if (text) toApp.onResult(text);
      setTyped('');
    }
    toApp.onEnd();
  };
}

/** The browser's own recognition; where it has none or it fails, one types what one says. */
export const speechRecognition: SpeechRecognition = {
  permission: async () => ({ granted: isTried && !isRefused, canAskAgain: !isRefused }),
  async requestPermission() {
    isTried = true;
    await tryToHear(offerField);
    return !isRefused;
  },
  openSettings: () => recordCall('speechRecognition', 'openSettings'),
  listen({ onStart, onResult, onEnd }) {
    const stops = [said.on('start', onStart), said.on('result', onResult), said.on('end', onEnd)];
    return () => stops.forEach((stop) => stop());
  },
  start(language) {
    endHearing =
      typed === undefined ? hear(language, toApp, () => offerField(false)) : sayTyped(typed);
  },
  stop() {
    endHearing?.();
    endHearing = undefined;
  },
};

const subscribe = (listener: () => void) => changes.on('change', listener);

/** The field for it; nothing while the browser hears for itself. */
export function TypedSpeech() {
  const text = useSyncExternalStore(subscribe, () => typed);
  if (text === undefined) return null;
  return (
    <TextInput
      value={text}
      onChangeText={setTyped}
      placeholder="No microphone: type here, then hold"
      placeholderTextColor="#ffffff99"
      aria-label="What you say"
      style={styles.field}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: 44,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: '#ffffff66',
    borderRadius: 22,
    color: '#ffffff',
    backgroundColor: '#00000066',
    fontSize: 16, // a phone's browser enlarges the page for smaller letters
  },
});

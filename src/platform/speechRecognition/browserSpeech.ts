import type { SpeechListeners } from './types';

interface Reading {
  isFinal: boolean;
  0?: { transcript: string };
}

/** What some browsers have; TypeScript does not know it yet. */
interface Recogniser {
  lang: string;
  continuous: boolean;
  onstart: (() => void) | null;
  onaudiostart: (() => void) | null;
  onresult: ((event: { resultIndex: number; results: ArrayLike<Reading> }) => void) | null;
  onerror: ((event: { error: string }) => void) | null;
  onend: (() => void) | null;
  start(): void;
  stop(): void;
  abort(): void;
}

const { SpeechRecognition, webkitSpeechRecognition } = globalThis as {
  SpeechRecognition?: new () => Recogniser;
  webkitSpeechRecognition?: new () => Recogniser;
};
const Recogniser = SpeechRecognition ?? webkitSpeechRecognition;

/** These say nothing against the browser. */
const HARMLESS = ['aborted', 'no-speech'];

/** Some fail only after they have asked for the microphone and listened for a moment. */
const TRIAL_MS = 600;

/** Asks for the microphone; says whether this browser can hear. */
export function tryToHear(): Promise<boolean> {
  if (!Recogniser) return Promise.resolve(false);
  const recogniser = new Recogniser();
  return new Promise((resolve) => {
    const answer = (canHear: boolean) => {
      recogniser.onerror = recogniser.onend = recogniser.onaudiostart = null;
      recogniser.abort();
      resolve(canHear);
    };
    recogniser.onaudiostart = () => void setTimeout(() => answer(true), TRIAL_MS);
    recogniser.onerror = ({ error }) => answer(HARMLESS.includes(error));
    recogniser.onend = () => answer(false);
    recogniser.start();
  });
}

/** Returns what ends the hearing. */
export function hear(
  language: string,
  { onStart, onResult, onEnd }: SpeechListeners,
  onFailure: () => void,
): () => void {
  if (!Recogniser) {
    onFailure();
    return onEnd;
  }
  const recogniser = new Recogniser();
  recogniser.lang = language;
  recogniser.continuous = true;
  recogniser.onstart = onStart;
  recogniser.onresult = ({ resultIndex, results }) => {
    for (const result of Array.from(results).slice(resultIndex)) {
      if (result.isFinal && result[0]) onResult(result[0].transcript);
    }
  };
  recogniser.onerror = ({ error }) => {
    if (!HARMLESS.includes(error)) onFailure();
  };
  recogniser.onend = onEnd;
  recogniser.start();
  return () => recogniser.stop();
}

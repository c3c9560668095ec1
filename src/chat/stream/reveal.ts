import { splitTextIntoParagraphs, type TextSegment } from '@/chat/bubbles/narration';
import { onSignOut } from '@/core/auth/session';
import { entryStore } from '@/core/entryStore';

/** A reply is shown at the pace of speech: one word each time. */
const WORD_TIME = 50;

/** How much of a reply is on screen, however fast its text arrived. */
export interface Reveal {
  paragraphs: readonly TextSegment[];
  /** So many paragraphs are shown whole ... */
  whole: number;
  /** ... and so many words of the next one. */
  words: number;
  /** All text has arrived and is shown. */
  isOver: boolean;
}

interface Source {
  text: string;
  isComplete: boolean;
  steppedAt: number;
  timer?: ReturnType<typeof setTimeout>;
}

const START: Reveal = { paragraphs: [], whole: 0, words: 0, isOver: false };

/** By message id. The bubble of a reply reads it; a bubble drawn anew goes on where it was. */
export const reveals = entryStore<Reveal>();

const sources = new Map<string, Source>();

export function wordsOf({ text }: TextSegment): string[] {
  return text.match(/\S+\s*/g) ?? [];
}

/** The last paragraph may still grow and turn into something else, so it waits. */
function readyParagraphs({ text, isComplete }: Source): TextSegment[] {
  const paragraphs = splitTextIntoParagraphs(text.replaceAll('"', ''));
  return isComplete || text.endsWith('\n') ? paragraphs : paragraphs.slice(0, -1);
}

function advance(reveal: Reveal, paragraphs: readonly TextSegment[], steps: number) {
  let { whole, words } = reveal;
  for (let step = 0; step < steps; step++) {
    const paragraph = paragraphs[whole];
    if (paragraph && words >= wordsOf(paragraph).length) {
      whole++;
      words = 0;
    }
    if (!paragraphs[whole]) break;
    words++;
  }
  return { whole, words };
}

function step(messageId: string, source: Source): void {
  // A slow moment delays the timer; the words that were due meanwhile come all the same.
  const steps = Math.max(1, Math.floor((Date.now() - source.steppedAt) / WORD_TIME));
  source.steppedAt += steps * WORD_TIME;

  const before = reveals.get(messageId);
  const paragraphs = readyParagraphs(source);
  const { whole, words } = advance(before ?? START, paragraphs, steps);
  const isWaiting = whole >= paragraphs.length;
  const isOver = isWaiting && source.isComplete;
  if (before?.whole !== whole || before.words !== words || before.isOver !== isOver) {
    reveals.set(messageId, { paragraphs, whole, words, isOver });
  }
  source.timer = isWaiting ? undefined : setTimeout(() => step(messageId, source), WORD_TIME);
}

/** Takes the text that a reply has reached. A stream that starts over never takes words back. */
export function revealReply(messageId: string, text: string, isComplete: boolean): void {
  const source = sources.get(messageId) ?? { text: '', isComplete: false, steppedAt: 0 };
  if (!isComplete && text.length < source.text.length) return;
  Object.assign(source, { text, isComplete });
  sources.set(messageId, source);
  if (source.timer === undefined) {
    source.steppedAt = Date.now() - WORD_TIME;
    step(messageId, source);
  }
}

/** From now on the reply is drawn from its record. */
export function endReveal(messageId: string): void {
  clearTimeout(sources.get(messageId)?.timer);
  sources.delete(messageId);
  reveals.set(messageId, undefined);
}

/** When the room closes. What is still being written goes on. */
export function endShownReveals(): void {
  sources.forEach(({ isComplete }, messageId) => isComplete && endReveal(messageId));
}

onSignOut(() => [...sources.keys()].forEach(endReveal));

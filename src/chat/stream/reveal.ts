import { splitTextIntoParagraphs, type TextSegment } from '@/chat/bubbles/narration';
import { onSignOut } from '@/core/auth/session';
import { entryStore } from '@/core/entryStore';
import { clock } from '@/platform/clock';

/** A reply is shown at the pace of speech: one word each time. */
const WORD_TIME = 50;

/** How much of a reply is on screen, however fast its text arrived. */
export interface Reveal {
  /** Shown whole. */
  paragraphs: readonly TextSegment[];
  /** Its words are appearing: see `shownWords`. */
  next: TextSegment | undefined;
  /** All text has arrived and is shown. */
  isOver: boolean;
}

interface Source {
  text: string;
  isComplete: boolean;
  /** So many paragraphs are shown whole ... */
  whole: number;
  /** ... and so many words of the next one. */
  words: number;
  steppedAt: number;
  timer?: ReturnType<typeof setTimeout>;
}

/** By message id. The bubble of a reply reads it; a bubble drawn anew goes on where it was. */
export const reveals = entryStore<Reveal>();

/** By message id. It changes with every word, so only the paragraph that is appearing reads it. */
export const shownWords = entryStore<number>();

const sources = new Map<string, Source>();

export function wordsOf({ text }: TextSegment): string[] {
  return text.match(/\S+\s*/g) ?? [];
}

/** The last paragraph may still grow and turn into something else, so it waits. */
function readyParagraphs({ text, isComplete }: Source): TextSegment[] {
  const paragraphs = splitTextIntoParagraphs(text.replaceAll('"', ''));
  return isComplete || text.endsWith('\n') ? paragraphs : paragraphs.slice(0, -1);
}

function advance(source: Source, paragraphs: readonly TextSegment[], steps: number): void {
  for (let step = 0; step < steps; step++) {
    const paragraph = paragraphs[source.whole];
    if (paragraph && source.words >= wordsOf(paragraph).length) {
      source.whole++;
      source.words = 0;
    }
    if (!paragraphs[source.whole]) return;
    source.words++;
  }
}

function step(messageId: string, source: Source): void {
  // A slow moment delays the timer; the words that were due meanwhile come all the same.
  const steps = Math.max(1, Math.floor((clock.now() - source.steppedAt) / WORD_TIME));
  source.steppedAt += steps * WORD_TIME;

  const ready = readyParagraphs(source);
  advance(source, ready, steps);
  const next = ready[source.whole];
  const isOver = !next && source.isComplete;
  const before = reveals.get(messageId);
  const isSame = before?.paragraphs.length === source.whole && !before.next === !next;
  if (!isSame || before.isOver !== isOver) {
    reveals.set(messageId, { paragraphs: ready.slice(0, source.whole), next, isOver });
  }
  shownWords.set(messageId, source.words);
  source.timer = next && setTimeout(() => step(messageId, source), WORD_TIME);
}

/** Takes the text that a reply has reached. A stream that starts over never takes words back. */
export function revealReply(messageId: string, text: string, isComplete: boolean): void {
  const source = sources.get(messageId) ?? {
    text: '',
    isComplete: false,
    whole: 0,
    words: 0,
    steppedAt: 0,
  };
  if (!isComplete && (source.isComplete || text.length < source.text.length)) return;
  Object.assign(source, { text, isComplete });
  sources.set(messageId, source);
  if (source.timer === undefined) {
    source.steppedAt = clock.now() - WORD_TIME;
    step(messageId, source);
  }
}

/** From now on the reply is drawn from its record. */
export function endReveal(messageId: string): void {
  clearTimeout(sources.get(messageId)?.timer);
  sources.delete(messageId);
  reveals.set(messageId, undefined);
  shownWords.set(messageId, undefined);
}

/** Shows the rest at once. What is still being written goes on. */
export function endShownReveals(messages: readonly { id: string }[]): void {
  for (const { id } of messages) if (sources.get(id)?.isComplete) endReveal(id);
}

onSignOut(() => [...sources.keys()].forEach(endReveal));

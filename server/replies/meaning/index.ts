import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';

import { createEncoder, dot } from './encoder';

/** A sentence as a direction in few bits. */
export interface Meaning {
  parts: Int8Array;
  length: number;
}

const SIZE = 512;
const KEY = 8;

/** What `npm run learn` has found out, so that no start has to wait for it. */
export const LEARNT = path.join(__dirname, 'learnt.bin');

export const keyOf = (text: string) =>
  createHash('sha256').update(text).digest().subarray(0, KEY).toString('hex');

const meaningFrom = (parts: Int8Array): Meaning => ({
  parts,
  length: Math.sqrt(dot(parts, parts)),
});

function readLearnt(): Map<string, Meaning> {
  if (!existsSync(LEARNT)) return new Map();
  const bytes = readFileSync(LEARNT);
  return new Map(
    Array.from({ length: bytes.length / (KEY + SIZE) }, (_, index) => {
      const start = index * (KEY + SIZE);
      const key = bytes.subarray(start, start + KEY).toString('hex');
      return [key, meaningFrom(new Int8Array(bytes.subarray(start + KEY, start + KEY + SIZE)))];
    }),
  );
}

let learnt: Map<string, Meaning> | undefined;
let encode: ReturnType<typeof createEncoder> | undefined;

/** Everything that is known by now, by its key. */
export const known = () => (learnt ??= readLearnt());

/** What a sentence means. Only a new one takes time, about as long as it takes to read it. */
export function meaningOf(text: string): Meaning {
  const key = keyOf(text);
  const found = known().get(key);
  if (found) return found;
  encode ??= createEncoder();
  const direction = encode(text);
  const highest = direction.reduce((most, part) => Math.max(most, Math.abs(part)), 0);
  const meaning = meaningFrom(Int8Array.from(direction, (part) => (part / highest) * 127));
  known().set(key, meaning);
  return meaning;
}

/** From 0, when two sentences have nothing to do with each other, to 1. */
export function likeness(a: Meaning, b: Meaning): number {
  const [one, other] = [a.parts, b.parts];
  let result = 0;
  // Thousands are compared for every message, so this one is only ever given bytes.
  for (let i = 0; i < SIZE; i++) result += (one[i] ?? 0) * (other[i] ?? 0);
  return result / (a.length * b.length);
}

/** Which of several texts a sentence is about, and how surely. */
export function closestTo(sentence: string, texts: string[]): { text: string; likeness: number } {
  const meaning = meaningOf(sentence);
  return texts.reduce(
    (best, text) => {
      const found = { text, likeness: likeness(meaning, meaningOf(text)) };
      return found.likeness > best.likeness ? found : best;
    },
    { text: '', likeness: 0 },
  );
}

export const written = (meanings: Iterable<[string, Meaning]>): Buffer =>
  Buffer.concat(
    [...meanings].flatMap(([key, { parts }]) => [Buffer.from(key, 'hex'), new Uint8Array(parts)]),
  );

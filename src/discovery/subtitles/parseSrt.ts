/**
 * Turns the text of an SRT file into cues in the order of their start. The text is split into
 * blocks at empty lines, and a block without readable times, without text or with an end not after
 * its start is dropped without an error.
 */
export interface SubtitleCue {
  /** The cue's number in the file. */
  index: number;
  startMs: number;
  endMs: number;
  text: string;
}

const TIMING = /^(\d{2}):(\d{2}):(\d{2})[,.](\d{3})\s*-->\s*(\d{2}):(\d{2}):(\d{2})[,.](\d{3})/;

function toMs([hours = 0, minutes = 0, seconds = 0, rest = 0]: number[]): number {
  return (hours * 3600 + minutes * 60 + seconds) * 1000 + rest;
}

function parseBlock(block: string, accepted: number): SubtitleCue | undefined {
  const lines = block
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean);
  const isNumbered = /^\d+$/.test(lines[0] ?? '');
  // The number line is optional. It has to be shifted off first, so that the next shift meets the
  // times and what remains is text.
  const index = isNumbered ? Number(lines.shift()) : accepted + 1;
  const times = TIMING.exec(lines.shift() ?? '')
    ?.slice(1)
    .map(Number);
  if (!times || lines.length === 0) return undefined;
  const [startMs, endMs] = [toMs(times.slice(0, 4)), toMs(times.slice(4))];
  return endMs > startMs ? { index, startMs, endMs, text: lines.join('\n') } : undefined;
}

/** Reads an SRT file. What is malformed in it is left out, the rest is used. */
export function parseSrt(file: string | null | undefined): SubtitleCue[] {
  const cues: SubtitleCue[] = [];
  const text = (file ?? '').replace(/^\uFEFF/, '').replace(/\r\n?/g, '\n');
  for (const block of text.split(/\n{2,}/)) {
    const cue = parseBlock(block, cues.length);
    if (cue) cues.push(cue);
  }
  // findActiveCue stops at the first cue that starts later, so it depends on this order.
  return cues.sort((a, b) => a.startMs - b.startMs);
}

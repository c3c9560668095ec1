import type { SubtitleCue } from './parseSrt';

interface Found {
  /** Where the next search starts. */
  pointer: number;
  cue: SubtitleCue | undefined;
}

/**
 * The cue on screen at a time. Positions mostly grow a little from call to call, so the search
 * goes on where the last one ended, and starts over when that finds nothing.
 */
export function findActiveCue(cues: SubtitleCue[], timeMs: number, pointer: number): Found {
  for (const start of pointer > 0 ? [pointer, 0] : [0]) {
    for (let index = start; index < cues.length; index += 1) {
      const cue = cues[index];
      if (!cue || cue.startMs > timeMs) break;
      if (cue.endMs > timeMs) return { pointer: index, cue };
    }
  }
  return { pointer, cue: undefined };
}

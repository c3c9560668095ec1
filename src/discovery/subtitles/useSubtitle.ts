/*
 * Loads a subtitle track through the query cache and picks the cue for the current position. The
 * parsed cues go from the query into the sync hook, which keeps the last track, pointer and cue in
 * state, so that each search goes on from the one before.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { ServerError } from '@/core/network/failure';

import { findActiveCue } from './findActiveCue';
import { parseSrt, type SubtitleCue } from './parseSrt';

const TEN_MINUTES = 600_000;
/**
 * One shared array, because useSubtitleSync compares tracks by identity: a new empty one per
 * render would set state without end.
 */
const none: SubtitleCue[] = [];

async function loadTrack(url: string): Promise<SubtitleCue[]> {
  const answer = await fetch(url);
  if (!answer.ok) throw new ServerError(`SRT ${answer.status}`, answer);
  return parseSrt(await answer.text());
}

export function useSrtSubtitles(url: string | undefined) {
  return useQuery({
    queryKey: ['srt', url],
    queryFn: () => loadTrack(url ?? ''),
    enabled: !!url,
    staleTime: Infinity,
    gcTime: TEN_MINUTES,
  });
}

/** The cue to show. Of several that start together, the first one found stays. */
export function useSubtitleSync(
  currentTimeMs: number,
  cues: SubtitleCue[],
): SubtitleCue | undefined {
  // A new track starts without a cue, so an equal start time can't keep the old text.
  const fresh = { cues, pointer: 0, cue: undefined as SubtitleCue | undefined };
  const [last, setLast] = useState(fresh);
  const before = last.cues === cues ? last : fresh;
  const { pointer, cue } = findActiveCue(cues, currentTimeMs, before.pointer);
  const isSame = cue?.startMs === before.cue?.startMs;
  const shown = isSame ? before.cue : cue;
  // Setting state while rendering makes React render again at once; the comparison ends that.
  if (cues !== last.cues || pointer !== last.pointer || shown !== last.cue) {
    setLast({ cues, pointer, cue: shown });
  }
  return shown;
}

/** The subtitle of a video at its position. Without an address nothing is fetched or shown. */
export function useSubtitle({ url, currentTimeMs }: { url?: string; currentTimeMs: number }) {
  const { data: cues = none, isLoading, error } = useSrtSubtitles(url);
  return { activeCue: useSubtitleSync(currentTimeMs, cues), cues, isLoading, error };
}

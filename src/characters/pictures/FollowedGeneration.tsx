/*
 * Reads one generation every five seconds and merges its items into the cached results of the
 * given usage. The same items, reduced to id and status, go to `useMediaRegenerate` along with the
 * means to read again. Reading ends once nothing is left to wait for.
 */
import { type Query, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { isFinal } from '@/core/network/failure';
import type { ItemAnswer } from '@/core/records';

import { generationKeys, useGetTransaction } from './generationQueries';
import {
  ImageGenerationStatus,
  type ImageUsageType,
  type MediaGeneration,
} from './generationRecords';
import { type GeneratedImage, mergeResults } from './useMediaGenerateStore';
import { useMediaRegenerate } from './useMediaRegenerate';

const READING_INTERVAL = 5000;
const { COMPLETED, PENDING, GENERATING } = ImageGenerationStatus;

/**
 * A completed generation can still hold an unfinished picture: with three of four items done and
 * one GENERATING, reading goes on.
 */
function isFinished({ status, items }: MediaGeneration): boolean {
  return (
    status === COMPLETED &&
    !items.some((item) => item.status === PENDING || item.status === GENERATING)
  );
}

function nextReading({ state }: Query<ItemAnswer<MediaGeneration>>): number | false {
  // The error counts only before the first answer. Once there is data, a failed reading doesn't
  // end the polling.
  if (state.data ? isFinished(state.data.item) : isFinal(state.error)) return false;
  return READING_INTERVAL;
}

/** Brings the pictures of one generation into the store as they get ready. Shows nothing itself. */
export function FollowedGeneration({ id, usage }: { id: string; usage: ImageUsageType }) {
  const queryClient = useQueryClient();
  const { data, refetch } = useGetTransaction(id, { refetchInterval: nextReading });
  const items = data?.item.items;

  // The function form builds on what is cached at that moment, so several followed generations
  // with the same usage add to one list instead of overwriting each other.
  useEffect(() => {
    if (!items) return;
    queryClient.setQueryData<GeneratedImage[]>(generationKeys.results(usage), (results = []) =>
      mergeResults(results, items),
    );
  }, [items, queryClient, usage]);

  useMediaRegenerate({
    transactionData: [
      {
        media_generation_id: id,
        items: (items ?? []).map((item) => ({ imageId: item.id, status: item.status })),
      },
    ],
    refetchTransaction: refetch,
  });
  return null;
}

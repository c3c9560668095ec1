/*
 * Watches the status of pictures, sends one new request for each that has failed, and keeps
 * refetching at an interval while failures remain. Each render derives the failed pictures from
 * the data passed in, and an effect reacts when that set changes. The caller's refetch brings new
 * data, which closes the circle.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { logFailure } from '@/core/network/logFailure';

import { usePostRegenerateImage } from './generationQueries';
import { ImageGenerationStatus } from './generationRecords';

interface TransactionEntry {
  media_generation_id: string;
  items: { imageId: string; status: ImageGenerationStatus }[];
}

interface RegenerateOptions {
  transactionData: TransactionEntry[];
  refetchTransaction: () => unknown;
  /** Asks for the pictures again this often while one of them has failed. */
  intervalMs?: number;
}

/** Has each failed picture made once more for as long as the screen is open. */
export function useMediaRegenerate(options: RegenerateOptions): void {
  const { transactionData, refetchTransaction, intervalMs } = options;
  const { mutateAsync: regenerate } = usePostRegenerateImage();
  // Kept in a ref so that it outlasts renders without causing any; it starts empty again when the
  // screen is next mounted.
  const retried = useRef(new Set<string>());
  const failed = transactionData.flatMap(({ media_generation_id, items }) =>
    items
      .filter(({ status }) => status === ImageGenerationStatus.FAILED)
      .map(({ imageId }) => ({ imageId, mediaGenerationId: media_generation_id })),
  );
  // The array above is new at each render, so the effect depends on this string instead, which
  // changes only when the failed ids or their order do.
  const failedIds = failed.map(({ imageId }) => imageId).join(' ');

  const refetch = useEffectEvent(() => void refetchTransaction());
  const retry = useEffectEvent(() => {
    for (const image of failed) {
      if (!image.imageId || retried.current.has(image.imageId)) continue;
      // Noted before the request is sent, so a render in the meantime can't send it twice. A
      // request that fails is logged and not repeated.
      retried.current.add(image.imageId);
      regenerate(image).then(refetchTransaction, (error: unknown) =>
        logFailure('A picture could not be made again', error),
      );
    }
  });

  // A change in the failed ids clears the old timer and starts a new one. An empty string, when
  // none has failed, leaves no timer, so pictures that are merely pending are not polled from
  // here.
  useEffect(() => {
    retry();
    if (!failedIds || !intervalMs) return undefined;
    const timer = setInterval(refetch, intervalMs);
    return () => clearInterval(timer);
  }, [failedIds, intervalMs]);
}

import type { QueryKey } from '@tanstack/react-query';

import { entryStore } from '@/core/entryStore';
import { isFinal } from '@/core/network/failure';
import { queryClient } from '@/core/network/queryClient';

import { cachedComments } from './cachedComments';

/** Which comments of the user say this, in a list that has been read. */
const findOwn = (list: QueryKey, text: string) =>
  cachedComments(list)
    ?.filter(({ editable, content }) => editable && content === text)
    .map(({ id }) => id);

/** By list and text: which ones there were before a post that may have arrived or not. */
const doubts = entryStore<string[]>();

/**
 * Posts a comment that will stand in `list`. When the answer got lost, the list says whether the
 * comment has arrived: at once, and before the same words are sent again.
 */
export async function postOnce(
  list: QueryKey,
  text: string,
  post: () => Promise<unknown>,
): Promise<void> {
  const key = [...list, text].join(' ');
  const doubt = doubts.get(key);
  const before = doubt ?? findOwn(list, text);

  async function hasArrived(): Promise<boolean> {
    await queryClient.refetchQueries({ queryKey: list });
    return !!before && !!findOwn(list, text)?.some((id) => !before.includes(id));
  }

  if (!doubt || !(await hasArrived())) {
    try {
      await post();
    } catch (error) {
      if (isFinal(error)) throw error;
      doubts.set(key, before);
      if (!(await hasArrived())) throw error;
    }
  }
  doubts.set(key, undefined);
}

import { useEffect, useRef } from 'react';

import { useTranslation } from '@/core/i18n/useTranslation';
import { showToast } from '@/design/toasts/toast';
import type { Hashtag } from '@/discovery/tags/TagApi';
import { usePostTag } from '@/discovery/tags/tagQueries';

export const MAX_TAGS = 10;

interface NewTagOptions {
  tags: string[];
  /** Tags that the server has. */
  suggestions: Hashtag[];
  onAdd: (name: string) => void;
}

/** Adds a tag to a world; one that nobody has used yet is made first. */
export function useNewTag({ tags, suggestions, onAdd }: NewTagOptions) {
  const { t } = useTranslation();
  const { mutateAsync: post } = usePostTag();
  /** The names that the server is making. */
  const underWay = useRef(new Set<string>());
  const latest = useRef({ tags, onAdd });
  useEffect(() => {
    latest.current = { tags, onAdd };
  });

  const refuse = (text1: string) => showToast({ type: 'customErrorToast', text1 });
  const refuseMore = () => refuse(t('world.hashtag.maxTagsError'));

  /** Otherwise the author is told why not. */
  function mayAdd(name: string): boolean {
    const now = latest.current.tags;
    if (now.includes(name)) refuse(t('world.hashtag.alreadyRegistered'));
    else if (now.length >= MAX_TAGS) refuseMore();
    else return true;
    return false;
  }

  /** For what `mayAdd`. False when the server could not make the tag: the author may try again. */
  async function add(name: string): Promise<boolean> {
    if (underWay.current.has(name)) return true;
    if (!suggestions.some((tag) => tag.name === name)) {
      underWay.current.add(name);
      const isMade = await post({ name }).then(
        () => true,
        () => false,
      );
      underWay.current.delete(name);
      if (!isMade) return false;
      if (!mayAdd(name)) return true; // much can happen while one waits
    }
    latest.current.onAdd(name);
    return true;
  }

  return { mayAdd, add, refuseMore };
}

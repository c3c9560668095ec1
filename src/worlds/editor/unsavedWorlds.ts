import { entryStore } from '@/core/entryStore';
import type { MediaProfile } from '@/core/records';

import type { WorldForm } from './worldForm';

interface UnsavedWorld {
  form: WorldForm;
  images: MediaProfile[] | null;
}

/** Drafts that reached no server when their editor was left: the next editor goes on from them. */
export const unsavedWorlds = entryStore<UnsavedWorld>();

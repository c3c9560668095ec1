/*
 * Lists the explore feeds and the chats each one shows. The seed index splits every entry in two:
 * `label` and `sort_by` become the feed's type, while `chatIds` is filed under `sort_by`.
 */
import type { ExplorationType } from '@/chat/chatRecords';

import { sketchedChats } from './sketches';

/**
 * A feed's type together with its contents; the index copies only the type's two fields into the
 * list of types, so the ids don't travel with it.
 */
interface Exploration extends ExplorationType {
  /** In the order of the feed. */
  chatIds: string[];
}

/**
 * Keep each `sort_by` unique: the index uses it as a key, so a repeated one would replace the
 * earlier feed's list. Sketched chats join ForYou by themselves, after the 24 placed by hand; the
 * other feeds take only the ids written out here.
 */
export const explorations: Exploration[] = [
  {
    label: 'ForYou',
    sort_by: 'for_you',
    chatIds: [
      'lucien-marrow',
      'orla-seven',
      'last-tavern',
      'jiho-baek',
      'sethrax',
      'maren-voss',
      'malachar',
      'wren-ashdown',
      'june-okonjo',
      'perennial',
      'rosamund-hale',
      'odette-brindle',
      'teodor-vale',
      'radio-hush',
      'ines-calloway',
      'leila-farahan',
      'two-heirs',
      'barnaby-crewe',
      'tamsin-reyes',
      'room-nine',
      'idris-belhaj',
      'almost-famous-cats',
      'unknown-number',
      'bramwell-quill',
      ...sketchedChats.map(({ id }) => id),
    ],
  },
  {
    label: 'Romance',
    sort_by: 'romance',
    chatIds: ['jiho-baek', 'rosamund-hale', 'lucien-marrow', 'maren-voss', 'teodor-vale'],
  },
  { label: 'GoodGhosts', sort_by: 'good_ghosts', chatIds: ['barnaby-crewe', 'radio-hush'] },
  { label: 'LifeOnMars', sort_by: 'life_on_mars', chatIds: ['leila-farahan'] },
];

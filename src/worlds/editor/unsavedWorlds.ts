import type { Chat } from '@/chat/chatRecords';
import { onSignOut } from '@/core/auth/session';
import { STORAGE_KEYS } from '@/core/constants';
import { storedRecord } from '@/core/device/storedRecord';
import { quietly } from '@/core/quietly';
import type { MediaProfile } from '@/core/records';
import { deviceStore } from '@/platform/deviceStore';

import type { WorldForm } from './worldForm';

interface UnsavedWorld {
  form: WorldForm;
  images: MediaProfile[] | null;
}

type KeptWorlds = Record<string, UnsavedWorld & Pick<Chat, 'updated_at'>>;

const { UNSAVED_WORLDS } = STORAGE_KEYS;
let kept: KeptWorlds = {};
let reading: Promise<void> | undefined;

async function read(): Promise<void> {
  const stored = (await storedRecord<KeptWorlds>(UNSAVED_WORLDS)) as KeptWorlds | null;
  kept = { ...stored, ...kept };
}

function write(next: KeptWorlds): void {
  kept = next;
  void quietly('Failed to keep a draft:', () =>
    deviceStore.setItem(UNSAVED_WORLDS, JSON.stringify(kept)),
  );
}

/**
 * What authors have written and the server has not confirmed: the next editor goes on from it. It is
 * kept on the device, as a page that is reloaded, or an app that Android ends, never hears whether
 * its last save got through.
 */
export const unsavedWorlds = {
  /** An editor waits for it before it opens. */
  read: () => (reading ??= read()),
  /** Nothing if the chat was saved since, by that last save or on another device. */
  of({ id, updated_at }: Chat): UnsavedWorld | undefined {
    return kept[id]?.updated_at === updated_at ? kept[id] : undefined;
  },
  /** Returns what to call once the server has these words. */
  keep({ id, updated_at }: Chat, world: UnsavedWorld): () => void {
    const mine = { ...world, updated_at };
    write({ ...kept, [id]: mine });
    return () => {
      if (kept[id] === mine) unsavedWorlds.forget(id);
    };
  },
  forget(chatId: string): void {
    if (!kept[chatId]) return;
    const { [chatId]: _, ...others } = kept;
    write(others);
  },
};

onSignOut(() => (kept = {}));

import { deviceStore } from '@/platform/deviceStore';

/** A stored JSON record; one that cannot be read counts as none. */
export async function storedRecord<T extends object>(key: string): Promise<Partial<T> | null> {
  try {
    const value: unknown = JSON.parse((await deviceStore.getItem(key)) ?? 'null');
    return typeof value === 'object' && value !== null ? value : null;
  } catch {
    return null;
  }
}

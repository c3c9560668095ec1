import { deviceStore } from '@/platform/deviceStore';

/** A stored JSON record; one that cannot be read counts as none. */
export async function storedRecord<T extends object>(key: string): Promise<Partial<T> | null> {
  const text = await deviceStore.getItem(key);
  if (!text) return null;
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'object' && value !== null ? value : null;
  } catch {
    return null;
  }
}

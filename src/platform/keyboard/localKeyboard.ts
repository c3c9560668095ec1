import { useEffect } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';

import { onLocalEvent } from '@/platform/localPlatform';

let height = 0;
const listeners = new Set<(height: number) => void>();

function moveTo(next: number) {
  height = next;
  listeners.forEach((listener) => listener(next));
}

onLocalEvent<{ height: number }>('keyboard', 'show', (event) => moveTo(event.height));
onLocalEvent('keyboard', 'hide', () => moveTo(0));

// A phone's browser lays its keyboard over the page and shrinks only the visible part.
const viewport = (globalThis as { visualViewport?: VisualViewport | null }).visualViewport;
viewport?.addEventListener('resize', () => {
  const covered = Math.round(globalThis.innerHeight - viewport.height * viewport.scale);
  moveTo(covered > 80 ? covered : 0);
});

export const getHeight = () => height;

export function onChange(listener: (height: number) => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export function useHeight() {
  const shown = useSharedValue(height);
  useEffect(() => onChange((next) => shown.set(withTiming(next, { duration: 250 }))), [shown]);
  return shown;
}

import { useEffect } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';

import { Emitter } from '@/emitter';
import { onLocalEvent } from '@/platform/localPlatform';

const DURATION = 250;

let height = 0;
const changes = new Emitter<{ height: [number] }>();

/** A phone's scroll view keeps the focused field in sight when it shrinks; a browser's does not. */
function showFocusedField() {
  const field = globalThis.document?.activeElement;
  if (field?.matches('input, textarea')) {
    field.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
  }
}

function moveTo(next: number) {
  height = next;
  if (next > 0) setTimeout(showFocusedField, DURATION);
  changes.emit('height', next);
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
  return changes.on('height', listener);
}

export function useHeight() {
  const shown = useSharedValue(height);
  useEffect(() => onChange((next) => shown.set(withTiming(next, { duration: DURATION }))), [shown]);
  return shown;
}

import { Fragment } from 'react';
import { Keyboard as SystemKeyboard } from 'react-native';
import { makeMutable, withTiming } from 'react-native-reanimated';

import { onLocalEvent } from '@/platform/localPlatform';

import { createAvoidingView } from './createAvoidingView';
import type { Keyboard } from './types';

const DURATION = 250;

const height = makeMutable(0);
let target = 0;
const listeners = new Set<(height: number) => void>();

/** A phone's scroll view keeps the focused field in sight when it shrinks; a browser's does not. */
function showFocusedField() {
  const field = globalThis.document?.activeElement;
  if (field?.matches('input, textarea')) {
    field.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
  }
}

function moveTo(next: number) {
  target = next;
  height.set(withTiming(next, { duration: DURATION }));
  if (next > 0) setTimeout(showFocusedField, DURATION);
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

export const keyboard: Keyboard = {
  Provider: Fragment,
  AvoidingView: createAvoidingView(height),
  useHeight: () => height,
  onChange(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  getHeight: () => target,
  dismiss: () => SystemKeyboard.dismiss(),
};

/*
 * Turns React Native's app state events into callbacks for a component, for as long as it is
 * mounted.
 */
import { useEffect, useEffectEvent } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

interface AppStateHandlers {
  onActive?: () => void;
  onInactive?: () => void;
  onChange?: (state: AppStateStatus) => void;
}

/** Tells a component when the app comes to the foreground and when it leaves it. */
export function useAppState({ onActive, onInactive, onChange }: AppStateHandlers): void {
  // Sees the handlers of the latest render, so the effect can subscribe once with no dependencies.
  const handle = useEffectEvent((before: AppStateStatus, now: AppStateStatus) => {
    if (before !== 'active' && now === 'active') onActive?.();
    else onInactive?.();
    onChange?.(now);
  });

  useEffect(() => {
    // An event carries only the new state, so the one before it is remembered here.
    let before = AppState.currentState;
    const subscription = AppState.addEventListener('change', (now) => {
      handle(before, now);
      before = now;
    });
    return () => subscription.remove();
  }, []);
}

export function useOnAppActive(callback: () => void): void {
  useAppState({ onActive: callback });
}

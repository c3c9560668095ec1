import { useIsFocused } from 'expo-router';
import { type ReactNode, Suspense, use } from 'react';
import { Platform } from 'react-native';

const never = new Promise<never>(() => undefined);

interface HeldWhileHiddenProps {
  /** Hidden by the screen itself, not only by another screen. */
  isHidden?: boolean;
  children: ReactNode;
}

/**
 * Draws nothing anew while nobody can see it. A hidden list has no height: it would take all its
 * rows for empty, and lose its place.
 */
export function HeldWhileHidden({ isHidden = false, children }: HeldWhileHiddenProps) {
  // A phone keeps the size of the screens behind, and shows them while they slide away.
  const isBehind = !useIsFocused() && Platform.OS === 'web';
  return (
    <Suspense>
      <Held isHeld={isHidden || isBehind}>{children}</Held>
    </Suspense>
  );
}

function Held({ isHeld, children }: { isHeld: boolean; children: ReactNode }) {
  if (isHeld) use(never);
  return children;
}

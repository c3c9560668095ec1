import { useIsFocused } from 'expo-router';
import { useState } from 'react';

/** The newest value while the screen is in front, and the last one it showed while it is not. */
export function useInFront<T>(value: T): T {
  const isFocused = useIsFocused();
  const [shown, setShown] = useState(value);
  if (!isFocused) return shown;
  if (!Object.is(shown, value)) setShown(value);
  return value;
}

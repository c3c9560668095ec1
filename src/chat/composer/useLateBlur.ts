import { useEffect, useRef, useState } from 'react';

/** Longer than it takes from a finger on a button to its click, or to the second of two taps. */
const DELAY = 300;

/**
 * Whether the user writes: in the field, or on a button beside it that has taken the focus over. It
 * ends a moment late, because a tap takes the focus away before it clicks on what is there.
 */
export function useLateBlur() {
  const [isFocused, setFocused] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function leave() {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setFocused(false), DELAY);
  }

  function enter() {
    clearTimeout(timer.current);
    setFocused(true);
  }

  return { isFocused, leave, follow: { onFocus: enter, onBlur: leave } };
}

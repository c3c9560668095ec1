import { useEffect, useRef, useState } from 'react';

/** Counts in whole steps from the number on screen to the new one, within `duration` ms. */
export function useCountedNumber(target: number, duration: number, start = target): number {
  const [shown, setShown] = useState(start);
  const shownNow = useRef(start);

  useEffect(() => {
    const from = shownNow.current;
    if (from === target) return;
    const startedAt = performance.now();
    let frame = 0;
    const step = () => {
      const part = Math.min(1, (performance.now() - startedAt) / duration);
      shownNow.current = Math.round(from + (target - from) * part);
      setShown(shownNow.current);
      if (part < 1) frame = requestAnimationFrame(step);
    };
    frame = requestAnimationFrame(step);
    return () => cancelAnimationFrame(frame);
  }, [target, duration]);

  return shown;
}

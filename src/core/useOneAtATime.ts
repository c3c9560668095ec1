import { useRef, useState } from 'react';

/** Runs an action; whatever asks for it again meanwhile is ignored. The action handles its failures. */
export function useOneAtATime(action: () => Promise<void>) {
  const isBusy = useRef(false);
  const [isRunning, setRunning] = useState(false);

  async function run(): Promise<void> {
    if (isBusy.current) return;
    isBusy.current = true;
    setRunning(true);
    await action().finally(() => {
      isBusy.current = false;
      setRunning(false);
    });
  }

  return { run: () => void run(), isRunning };
}

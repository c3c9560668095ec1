import { useRef, useState } from 'react';

/** Runs an action; whatever asks for it again meanwhile is ignored. The action handles its failures. */
export function useOneAtATime<Args extends unknown[]>(action: (...args: Args) => Promise<void>) {
  const isBusy = useRef(false);
  const [isRunning, setRunning] = useState(false);

  async function run(args: Args): Promise<void> {
    if (isBusy.current) return;
    isBusy.current = true;
    setRunning(true);
    await action(...args).finally(() => {
      isBusy.current = false;
      setRunning(false);
    });
  }

  return { run: (...args: Args) => void run(args), isRunning };
}

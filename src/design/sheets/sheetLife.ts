import { Emitter } from '@/emitter';

export const CLOSE_TIME = 300;

export interface SheetLife {
  subscribe: (listener: () => void) => () => void;
  isOpen: () => boolean;
  isClosing: () => boolean;
  /** Waits while a sheet, this one or another, is on its way out. */
  open: () => void;
  /** The number of the opening that is shown, or that comes next. */
  opening: () => number;
  /** Resolves once the sheet has gone and its owner was told. Leaves any other than the named opening. */
  close: (opening?: number) => Promise<void>;
  /** Shows or hides the sheet without waiting and without telling its owner. */
  setOpen: (isOpen: boolean) => void;
  /**
   * Who is told after a close, and whether a sheet may come up now: one that may not counts as
   * closed. The answer ends the sheet together with its owner.
   */
  attach: (onClosed: () => void, mayShow?: () => boolean) => () => void;
}

/** Those that can be seen leaving. */
const leaving = new Set<SheetLife>();
const waiting = new Map<SheetLife, () => void>();
/** Opened by the handler that runs now; "open the next, close this one" is common too. */
const justOpened = new Map<SheetLife, () => void>();

function letNextIn() {
  if (leaving.size > 0) return;
  const openers = [...waiting.values()];
  waiting.clear();
  openers.forEach((open) => open());
}

export function createSheetLife(): SheetLife {
  let phase: 'closed' | 'open' | 'closing' = 'closed';
  let ending: { promise: Promise<void>; finish: (isTold: boolean) => void } | undefined;
  let opening = 0;
  let tellOwner = () => {};
  let mayShow = () => true;
  const changes = new Emitter<{ phase: [] }>();

  function enter(next: typeof phase) {
    if (next === phase) return;
    phase = next;
    changes.emit('phase');
  }

  function gone() {
    if (phase !== 'closed') opening++;
    enter('closed');
  }

  function show() {
    if (!mayShow()) return tellOwner();
    enter('open');
    justOpened.set(life, () => {
      enter('closed');
      waiting.set(life, show);
    });
    void Promise.resolve().then(() => justOpened.delete(life));
  }

  function startEnding(): Promise<void> {
    let resolve = () => {};
    const promise = new Promise<void>((settle) => (resolve = settle));
    const timer = setTimeout(() => ending?.finish(true), CLOSE_TIME);
    ending = {
      promise,
      finish(isTold) {
        clearTimeout(timer);
        gone();
        try {
          if (isTold) tellOwner();
        } finally {
          ending = undefined;
          leaving.delete(life);
          resolve();
          letNextIn();
        }
      },
    };
    return promise;
  }

  const life: SheetLife = {
    subscribe: (listener) => changes.on('phase', listener),
    isOpen: () => phase !== 'closed',
    isClosing: () => phase === 'closing',
    open() {
      if (phase === 'open') return;
      if (ending || leaving.size > 0) waiting.set(life, show);
      else show();
    },
    opening: () => opening,
    close(asked = opening) {
      if (asked !== opening) return Promise.resolve();
      waiting.delete(life);
      if (ending) return ending.promise;
      if (phase === 'open') {
        justOpened.delete(life);
        leaving.add(life);
        enter('closing');
        justOpened.forEach((putBack) => putBack());
        justOpened.clear();
      }
      return startEnding();
    },
    setOpen(isOpen) {
      waiting.delete(life);
      ending?.finish(false);
      if (isOpen) show();
      else gone();
    },
    attach(onClosed, isWelcome = () => true) {
      tellOwner = onClosed;
      mayShow = isWelcome;
      return () => life.setOpen(false);
    },
  };
  return life;
}

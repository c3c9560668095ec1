/* Runs in the page, before the app. */

interface Fiber {
  flags: number;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
  type: unknown;
  memoizedProps: { message?: { id?: string } } | null;
}

interface FrameWatch {
  /** Milliseconds from one frame to the next, since the last reset. */
  frames: number[];
  /** How often each message's row was drawn, by message id. */
  rows: Record<string, number>;
  reset: () => void;
}

declare global {
  var frameWatch: FrameWatch;
}

/** Notes the time of each frame, and which rows React draws (as its developer tools find out). */
export function watchFrames(): void {
  const watch: FrameWatch = {
    frames: [],
    rows: {},
    reset() {
      watch.frames = [];
      watch.rows = {};
    },
  };
  globalThis.frameWatch = watch;

  const PERFORMED_WORK = 1;
  function visit(fiber: Fiber | null): void {
    for (let each = fiber; each; each = each.sibling) {
      const before = each.alternate;
      const id = each.memoizedProps?.message?.id;
      const isDrawn = !before || (each.flags & PERFORMED_WORK) !== 0;
      if (id !== undefined && typeof each.type === 'function' && isDrawn) {
        watch.rows[id] = (watch.rows[id] ?? 0) + 1;
      }
      if (!before || each.child !== before.child) visit(each.child);
    }
  }
  Object.assign(globalThis, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberUnmount: () => undefined,
      onCommitFiberRoot: (_: number, root: { current: Fiber }) => visit(root.current),
    },
  });

  let last = performance.now();
  requestAnimationFrame(function frame(now) {
    watch.frames.push(now - last);
    last = now;
    requestAnimationFrame(frame);
  });
}

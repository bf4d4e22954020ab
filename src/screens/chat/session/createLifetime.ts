export type Lifetime = ReturnType<typeof createLifetime>;

/** Holds the listeners and timers of one visit by name, so that its end releases them all. */
export function createLifetime() {
  const held = new Map<string | symbol, () => void>();
  let isOver = false;

  function release(name: string | symbol) {
    held.get(name)?.();
    held.delete(name);
  }

  /** Starts something in place of whatever had this name. `start` returns the function that stops it. */
  function hold(name: string | symbol, start: () => () => void) {
    release(name);
    if (!isOver) held.set(name, start());
  }

  function after(name: string, milliseconds: number, action: () => void) {
    hold(name, () => {
      const timer = setTimeout(action, milliseconds);
      return () => clearTimeout(timer);
    });
  }

  return {
    hold,
    release,
    after,
    /** Never settles once the visit is over: what would follow does not happen. */
    pause: (name: string, milliseconds: number) =>
      new Promise<void>((resolve) => after(name, milliseconds, resolve)),
    isOver: () => isOver,
    end() {
      isOver = true;
      for (const name of held.keys()) release(name);
    },
  };
}

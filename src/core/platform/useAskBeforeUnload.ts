import { useEffect, useEffectEvent } from 'react';

/** The browser asks before it closes or reloads the page, if something would be lost by then. */
export function useAskBeforeUnload(open: boolean, mayLose: () => boolean): void {
  const losesWork = useEffectEvent(mayLose);
  useEffect(() => {
    if (!open) return;
    const ask = (event: BeforeUnloadEvent) => {
      if (!losesWork()) return;
      event.preventDefault();
      // Chromium before version 119 asks only by this.
      event.returnValue = true;
    };
    addEventListener('beforeunload', ask);
    return () => removeEventListener('beforeunload', ask);
  }, [open]);
}

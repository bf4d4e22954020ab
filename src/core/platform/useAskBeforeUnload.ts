import { useEffect } from 'react';

/** While `mayLose` holds, the browser asks before it closes or reloads the page. */
export function useAskBeforeUnload(mayLose: boolean): void {
  useEffect(() => {
    if (!mayLose) return;
    const ask = (event: BeforeUnloadEvent) => {
      event.preventDefault();
      // Chromium before version 119 asks only by this.
      event.returnValue = true;
    };
    addEventListener('beforeunload', ask);
    return () => removeEventListener('beforeunload', ask);
  }, [mayLose]);
}

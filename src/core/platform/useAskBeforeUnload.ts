import { useEffect } from 'react';

/** While `mayLose` holds, the browser asks before it closes or reloads the page. */
export function useAskBeforeUnload(mayLose: boolean): void {
  useEffect(() => {
    if (!mayLose) return;
    const ask = (event: Event) => event.preventDefault();
    addEventListener('beforeunload', ask);
    return () => removeEventListener('beforeunload', ask);
  }, [mayLose]);
}

import { useEffect, useEffectEvent } from 'react';
import { addDialogEntries } from './dialogEntries';
import { addOpenDialog } from './openDialogs';

/** While `open`, the browser's and the phone's back button call `onClose` instead of leaving the page. */
export function useCloseOnBack(open: boolean, onClose: () => void): void {
  const close = useEffectEvent(onClose);

  useEffect(() => {
    if (!open) return;
    const remove = addOpenDialog(() => close());
    addDialogEntries();
    return remove;
  }, [open]);
}

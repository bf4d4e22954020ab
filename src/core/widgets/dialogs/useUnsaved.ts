import { createContext, type Dispatch, type SetStateAction, use, useLayoutEffect } from 'react';

/** Counts the forms in a dialog that hold an unsaved text. */
export const UnsavedForms = createContext<Dispatch<SetStateAction<number>>>(() => {});

/** While `isUnsaved`, the `SideDialog` around this form, or another with `useAskBeforeClosing`, asks before closing. */
export function useUnsaved(isUnsaved: boolean): void {
  const setCount = use(UnsavedForms);
  // Before the next key, which may be Escape.
  useLayoutEffect(() => {
    if (!isUnsaved) return;
    setCount((count) => count + 1);
    return () => setCount((count) => count - 1);
  }, [isUnsaved, setCount]);
}

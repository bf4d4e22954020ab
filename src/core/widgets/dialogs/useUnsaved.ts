import { createContext, use, useEffect, useId } from 'react';

/** The forms in a dialog that hold an unsaved text. */
export const UnsavedForms = createContext(new Set<string>());

/** While `isUnsaved`, the `SideDialog` around this form asks before it closes. */
export function useUnsaved(isUnsaved: boolean): void {
  const forms = use(UnsavedForms);
  const id = useId();
  useEffect(() => {
    if (!isUnsaved) return;
    forms.add(id);
    return () => void forms.delete(id);
  }, [isUnsaved, forms, id]);
}

import { useCallback, useState } from 'react';

/** What a dialog is about. The subject stays after the closing, so that the dialog can slide away with it. */
export function useOpened<Subject>() {
  const [subject, setSubject] = useState<Subject>();
  const [open, setOpen] = useState(false);
  const show = useCallback((next: Subject) => {
    setSubject(next);
    setOpen(true);
  }, []);
  return { subject, show, dialog: { open, onClose: () => setOpen(false) } };
}

import { useCallback, useState } from 'react';

interface Opened<Subject, Before> {
  subject: Subject | Before;
  show(subject: Subject): void;
  dialog: { open: boolean; onClose(): void };
}

/**
 * What a dialog is about. The subject stays after the closing, so that the dialog can slide away with it.
 * `first` stands in until something is shown.
 */
export function useOpened<Subject>(): Opened<Subject, undefined>;
export function useOpened<Subject>(first: Subject): Opened<Subject, never>;
export function useOpened<Subject>(first?: Subject): Opened<Subject, undefined> {
  const [subject, setSubject] = useState(first);
  const [open, setOpen] = useState(false);
  const show = useCallback((next: Subject) => {
    setSubject(next);
    setOpen(true);
  }, []);
  return { subject, show, dialog: { open, onClose: () => setOpen(false) } };
}

import { useState } from 'react';
import { applyChange } from './applyChange';

/** A record that is not stored yet: `<EditedRecord content={draft} updateState={change}>`. */
export function useDraftRecord<T extends object>(initial: T) {
  const [draft, setDraft] = useState(initial);
  const change = (fields: object) => setDraft((before) => applyChange(before, fields));
  return { draft, change, setDraft };
}

import type { Effect } from '../firestore/Access';
import { equalValues } from '../firestore/fields/values';
import { segmentsOf } from '../firestore/names';
import type { Fields } from '../firestore/wire';
import type { Allow } from './syntax/tree';

/** Says to developers which write was refused, and where the rules speak of it. */
export function explainRefusal({ method, name, before, after }: Effect, failed: Allow[]): string {
  const lines = failed.map(({ line }) => line).join(', ');
  const refusal = lines
    ? `cloud/firestore.rules:${lines} refuses`
    : 'No rule in cloud/firestore.rules allows';
  const changed = after ? changedFields(before?.fields, after.fields).join(', ') : '';
  return `${refusal} to ${method} ${segmentsOf(name).join('/')}${changed && `. Changed fields: ${changed}`}`;
}

function changedFields(before: Fields = {}, after: Fields): string[] {
  return Object.keys({ ...before, ...after }).filter((field) => {
    const [old, changed] = [before[field], after[field]];
    return !old || !changed || !equalValues(old, changed);
  });
}

/** Few fields have a type check in the database, so an editor must survive whatever it finds. */

import { isMap } from '@/core/data/isMap';

export const mapOf = (value: unknown): Record<string, unknown> => (isMap(value) ? value : {});
export const listOf = <Entry = unknown>(value: unknown): Entry[] => (Array.isArray(value) ? value : []);
export const storedText = (value: unknown): string => String(value ?? '');

/** 0 and false are values. */
export const isBlank = (value: unknown) => value === undefined || value === null || value === '';

/** The value at a field, or at a dotted path into maps. */
export const valueAt = (record: unknown, path: string): unknown =>
  path.split('.').reduce((reached, key) => mapOf(reached)[key], record) ?? undefined;

/** For a draft and the value that it was copied from, whose keys are therefore in the same order. */
export const isUnchanged = (draft: unknown, opened: unknown) =>
  JSON.stringify(draft) === JSON.stringify(opened);

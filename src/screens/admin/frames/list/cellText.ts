import { inWriting } from '@/core/data/storedValues';

/** Few fields have a type check in the database, so a list shows whatever it finds: a map as its JSON. */
export const cellText = (value: unknown, separator = ','): string =>
  Array.isArray(value) ? value.map(inWriting).join(separator) : inWriting(value);

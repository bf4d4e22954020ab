/** A field that was emptied to null counts as missing, which is what the screens are prepared for. */
export const withoutEmptied = <T extends object>(record: T) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null)) as T;

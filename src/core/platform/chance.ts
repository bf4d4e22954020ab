/**
 * Draws from lists and makes codes by chance; an empty list gives `undefined`, since index 0 holds
 * nothing.
 */
export const pickOne = <T>(list: readonly T[]): T | undefined =>
  list[Math.floor(Math.random() * list.length)];

/**
 * Sorts copies by one random rank per item, so `list` keeps its order.
 */
export const shuffled = <T>(list: readonly T[], random = Math.random): T[] =>
  list
    .map((item) => ({ item, rank: random() }))
    .sort((a, b) => a.rank - b.rank)
    .map(({ item }) => item);

/** 32 hexadecimal digits that nobody can guess. */
export const randomCode = (): string =>
  Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) => byte.toString(16).padStart(2, '0')).join(
    '',
  );

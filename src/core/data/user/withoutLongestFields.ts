/** No more characters than that, and the database has room for more. */
const ROOMY = 200_000;

/**
 * A record without its longest fields, where it is too long for its person to go on writing into it. Others can fill one
 * before she comes: a stranger who has signed up with her address, or the settings of a team that invites her.
 */
export function withoutLongestFields<T extends object>(record: T): T {
  const lengthOf = ([name, value]: [string, unknown]) => name.length + (JSON.stringify(value)?.length ?? 0);
  let total = 0;
  const fields = Object.entries(record);
  const kept = fields
    .sort((a, b) => lengthOf(a) - lengthOf(b))
    .filter((field) => {
      total += lengthOf(field);
      return total < ROOMY;
    });
  return kept.length < fields.length ? (Object.fromEntries(kept) as T) : record;
}

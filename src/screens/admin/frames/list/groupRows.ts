import { cellText } from './cellText';

/** The tab of the rows that lack the field. It is no value: never offer or store it. */
export const NO_GROUP = '---undefined---';

export const tabName = (value: unknown): string => cellText(value) || NO_GROUP;

/** The rows of each tab. A tab stands where its first row does. */
export function groupRows<Row>(rows: readonly Row[], tabOf: (row: Row) => unknown): Map<string, Row[]> {
  const groups = new Map<string, Row[]>();
  for (const row of rows) {
    const tab = tabName(tabOf(row));
    const group = groups.get(tab);
    if (group) group.push(row);
    else groups.set(tab, [row]);
  }
  return groups;
}

/** The values that a select offers for the field of the tabs: those in use, then the known ones that are not. */
export const tabValues = (tabs: Iterable<string>, known: readonly string[] = []): string[] =>
  [...new Set([...tabs, ...known])].filter((tab) => tab !== NO_GROUP);

/** Staff see the records of their own editions, and those of none. */
export const isOfEditions = ({ program }: { program?: string }, editions: readonly string[] = []): boolean =>
  !program || editions.includes(program);

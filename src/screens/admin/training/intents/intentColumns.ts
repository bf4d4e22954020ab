/*
 * Defines the cells of the intents table and the order of its rows. The fixed columns read one
 * record each, and intentColumns wraps them so that the class filter can blank a row without
 * taking it out. IntentsAdminPage spreads the resulting columns and order into its list, and both
 * follow the same test of the class.
 */
import type { IntentRecord } from '@/core/data/records/training';
import { formatDateTime } from '@/core/platform/dates';
import { TENSE_LISTS } from '@/features/conversation/vocabulary/tenses';
import { ACTIVE_COLUMN, type Column, column, fieldColumn } from '@/screens/admin/frames/list/columns';
import { sortRows } from '@/screens/admin/frames/list/sortRows';
import { percent } from '../checks/percent';

/** "85/90/70", or "/90" with the past figure alone. */
const figuresOf = ({ accuracy }: IntentRecord) =>
  accuracy
    ? TENSE_LISTS.map((list) => {
        // A tense without a figure adds nothing, not even its slash. The dash is for intents that
        // have no accuracy at all.
        const figure = percent(accuracy[list]);
        return figure === undefined ? '' : `${list === 'examples' ? '' : '/'}${figure}`;
      }).join('')
    : '-';

const checkedAt = ({ accuracy }: IntentRecord) =>
  accuracy ? accuracy.updatedAt && formatDateTime(accuracy.updatedAt) : '-';

/**
 * The counts of data keep their zeros, as in "12/0/3". For LOW, FAIL and AUTO a zero turns into a
 * blank, so that the filled cells stand out.
 */
const COLUMNS: Column<IntentRecord>[] = [
  ACTIVE_COLUMN,
  fieldColumn('Description', 330, 'description'),
  column('# Data', 85, (intent) => TENSE_LISTS.map((list) => intent[list]?.length ?? 0).join('/')),
  column('Clean', 75, ({ clean }) => (clean ? 'Yes' : '-')),
  column('LOW', 70, ({ examplesLow }) => examplesLow?.length || ''),
  column('FAIL', 70, ({ examplesFalse }) => examplesFalse?.length || ''),
  column('AUTO', 75, ({ examplesAuto }) => examplesAuto?.length || ''),
  column('# Acc', 110, figuresOf),
  column('# Date', 160, checkedAt),
  column('Response', 320, ({ responses }) => responses?.[0] ?? '-'),
  column('Short', 75, ({ intentText = '' }) => (intentText.length > 1 ? 'Y' : '-')),
  column('Quals', 140, ({ qualities }) => qualities?.join() || 'n/a'),
  fieldColumn('Class', 300, 'class'),
  column('Lookup', 90, ({ lookup, entity }) => (lookup ? entity : '-')),
  column('Synonym', 100, ({ synonymActive, synonym }) => (synonymActive ? synonym : '-')),
];

/** The class filter leaves the other rows blank, and then any column sorts the remaining ones to the top. */
export function intentColumns<Row extends IntentRecord>(filter: string) {
  // An empty filter matches every row, even one without a class. Otherwise the filter may stand
  // anywhere in the class, but its case counts.
  const isShown = (row: Row) => (row.class ?? '').includes(filter);
  // Replaces just the way to the value, so the rest of each column's definition carries over.
  const columns = COLUMNS.map(
    (each): Column<Row> => ({ ...each, value: (row) => (isShown(row) ? each.value(row) : '') }),
  );
  // With a filter, the chosen column and direction do not matter: of the rows A, B and C with B
  // alone matching, the result is B, A, C. Without a filter, or before any sort is chosen,
  // sortRows decides.
  const order: typeof sortRows<Row> = (rows, _, sort) =>
    filter && sort
      ? [...rows.filter(isShown), ...rows.filter((row) => !isShown(row))]
      : sortRows(rows, columns, sort);
  return { columns, order };
}

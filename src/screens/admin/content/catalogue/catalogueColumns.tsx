/*
 * Defines the columns that the tables of programs, modules and future selves share. Each starts
 * from column, which sets header, width and the row's value, and some replace draw to change how
 * the cell looks. The row types name just the fields a column reads, so that it fits several
 * records.
 */
import Box from '@mui/material/Box';
import Checkbox from '@mui/material/Checkbox';
import { cellText } from '@/screens/admin/frames/list/cellText';
import { type Column, column } from '@/screens/admin/frames/list/columns';

export const CHECK_COLUMN: Column<{ active?: boolean }> = {
  ...column('Active', 85, (row) => row.active),
  // Three cases: a missing field gives a dash, true a ticked box and false an empty one. The box
  // is disabled because it just reports.
  draw: ({ active }) =>
    active === undefined ? (
      '-'
    ) : (
      <Checkbox
        disabled
        size="small"
        checked={active}
        slotProps={{ input: { 'aria-label': 'Active' } }}
        sx={{ padding: 0, '&.Mui-disabled': { color: active ? 'successText' : 'mutedText' } }}
      />
    ),
};

/** Shows a field after a word that names it. */
export const prefixedColumn = <Row,>(
  header: string,
  width: number,
  prefix: string,
  field: keyof Row,
): Column<Row> => ({
  ...column<Row>(header, width, (row) => row[field]),
  // Must come after the spread, or a draw from column would replace it. A title Focus appears as
  // "Text: Focus", while the column's value stays Focus.
  draw: (row) => (
    <>
      <Box component="span" sx={{ color: 'mutedText' }}>
        {prefix}
      </Box>{' '}
      {cellText(row[field])}
    </>
  ),
});

export const TEXT_COLUMN = prefixedColumn<{ text: string }>('Text', 230, 'Text:', 'text');
export const EDITION_COLUMN = prefixedColumn<{ program: string }>('Program', 180, 'Program:', 'program');

/** The end of each of the catalogue's tables. */
export const LAST_COLUMNS: Column<{ explanationShort?: string; value: string }>[] = [
  column('Short Explanation', 220, (row) => row.explanationShort),
  prefixedColumn('Value', 190, 'value:', 'value'),
  {
    ...column('Edit', 70, () => 'Edit'),
    // Draws a word without a click handler of its own.
    draw: () => (
      <Box component="b" sx={{ color: 'accentText' }}>
        Edit
      </Box>
    ),
  },
];

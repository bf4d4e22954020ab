import Box from '@mui/material/Box';
import { alpha, type Theme } from '@mui/material/styles';
import TableSortLabel from '@mui/material/TableSortLabel';
import { type KeyboardEvent, memo, type ReactNode, useMemo, useState } from 'react';
import { type TableComponents, TableVirtuoso } from 'react-virtuoso';
import { cellText } from './cellText';
import type { Column } from './columns';
import { nextSort, type Sort, sortRows } from './sortRows';

interface Props<Row> {
  /** What a screen reader calls the table. */
  name: string;
  rows: readonly Row[];
  columns: readonly Column<Row>[];
  /** Stands in for `sortRows`. */
  order?: typeof sortRows<Row>;
  /** The column that bears the ascending mark until the first click, though nothing is sorted yet. */
  markedAtFirst?: string;
  /** With another tab the table begins at its top again, in the order that was chosen. */
  tab?: string;
  /** A CSS length; by default what the window leaves under a page's tabs. */
  maxHeight?: string;
  /** Rows that stand out, by default in the colour of a warning. */
  isMarked?(row: Row): boolean;
  markColor?: 'warning' | 'success';
  /** For texts that are to be read whole: a row grows with them. */
  wraps?: boolean;
  /** Left out where the cells have controls of their own. */
  onOpen?(row: Row): void;
}

const ROW_HEIGHT = 40;
const SCROLLBAR_HEIGHT = 16;
const REST_OF_WINDOW = 'max(320px, 100dvh - 210px)';
const ARIA_SORT = { asc: 'ascending', desc: 'descending' } as const;

/** A row stays its record's when others arrive above it, so that neither the focus nor a press passes to a neighbour. */
const keyOf = (index: number, row: unknown) => (row as { id?: string } | undefined)?.id ?? index;

/** A table with sortable columns that draws only the rows in view. Keep `columns` and `onOpen` the same, where you can. */
export const StaffTable = memo(function StaffTable<Row>({
  name,
  rows,
  columns,
  order = sortRows,
  markedAtFirst,
  tab,
  maxHeight = REST_OF_WINDOW,
  isMarked,
  markColor = 'warning',
  wraps,
  onOpen,
}: Props<Row>) {
  const [sort, setSort] = useState<Sort>();
  const marked: Sort | undefined =
    sort ?? (markedAtFirst ? { header: markedAtFirst, direction: 'asc' } : undefined);
  const sorted = useMemo(() => order(rows, columns, sort), [order, rows, columns, sort]);
  const width = columns.reduce((sum, column) => sum + column.width, 0);
  const [wrappedHeight, setWrappedHeight] = useState(0);
  const height = Math.max(wrappedHeight, (sorted.length + 1) * ROW_HEIGHT) + SCROLLBAR_HEIGHT;

  return (
    <Box sx={[look, marking(markColor), !!wraps && WRAPPING]}>
      <TableVirtuoso
        key={tab}
        data={sorted}
        computeItemKey={keyOf}
        context={{ name, width, count: sorted.length, isMarked, onOpen } as Context}
        components={PARTS as TableComponents<Row, Context>}
        {...(wraps ? { totalListHeightChanged: setWrappedHeight } : { fixedItemHeight: ROW_HEIGHT })}
        // The Tab key needs a next row to go to.
        increaseViewportBy={2 * ROW_HEIGHT}
        style={{ height: `min(${height}px, ${maxHeight})` }}
        fixedHeaderContent={() => (
          <tr aria-rowindex={1}>
            {columns.map(({ header, width }) => {
              const direction = marked?.header === header ? marked.direction : undefined;
              return (
                <th key={header} scope="col" aria-sort={direction && ARIA_SORT[direction]} style={{ width }}>
                  {header && (
                    <TableSortLabel
                      active={Boolean(direction)}
                      direction={direction}
                      onClick={() => setSort(nextSort(marked, header))}
                    >
                      {header}
                    </TableSortLabel>
                  )}
                </th>
              );
            })}
          </tr>
        )}
        itemContent={(_, row) =>
          columns.map(({ header, value, draw }) => {
            const text = cellText(value(row));
            return (
              <td key={header} title={text}>
                {draw ? draw(row) : text}
              </td>
            );
          })
        }
      />
    </Box>
  );
}) as <Row>(props: Props<Row>) => ReactNode;

interface Context {
  name: string;
  width: number;
  count: number;
  isMarked?(row: unknown): boolean;
  onOpen?(row: unknown): void;
}

const PARTS: TableComponents<unknown, Context> = {
  Table: ({ context: { name, width, count }, style, children }) => (
    <table aria-label={name} aria-rowcount={count + 1} style={{ ...style, minWidth: width }}>
      {children}
    </table>
  ),
  TableRow({ context: { isMarked, onOpen }, item, ...props }) {
    function openByKey(event: KeyboardEvent) {
      if (event.key !== 'Enter' && event.key !== ' ') return;
      event.preventDefault();
      onOpen?.(item);
    }
    return (
      <tr
        {...props}
        aria-rowindex={props['data-index'] + 2}
        data-marked={isMarked?.(item) || undefined}
        {...(onOpen && { tabIndex: 0, onClick: () => onOpen(item), onKeyDown: openByKey })}
      />
    );
  },
};

// A screenful is some hundred cells, so they are plain elements under one style.
const look = ({ typography }: Theme) => ({
  ...typography.body2,
  fontSize: 14,
  overflow: 'hidden',
  borderRadius: '0 0 8px 8px',
  backgroundColor: 'backPaper',
  color: 'paperText',
  '& table': { width: '100%', tableLayout: 'fixed' },
  '& :is(th, tr[data-index] > td)': {
    boxSizing: 'border-box',
    height: ROW_HEIGHT,
    padding: '0 0 0 12px',
    overflow: 'hidden',
    borderBottom: 1,
    borderColor: 'hairline',
    textAlign: 'left',
    textOverflow: 'ellipsis',
    whiteSpace: 'nowrap',
  },
  '& th': { backgroundColor: 'backPaper', fontWeight: 700, textOverflow: 'clip' },
  '& th svg': { marginInline: '2px 0', fontSize: 16 },
  '& tr[tabindex]': {
    cursor: 'pointer',
    scrollMarginTop: ROW_HEIGHT,
    '&:hover': { backgroundColor: 'action.hover' },
    '&:focus-visible': { outline: '2px solid var(--focus-ring)', outlineOffset: -2 },
  },
});

const marking =
  (color: 'warning' | 'success') =>
  ({ palette }: Theme) => ({
    '& tr[data-marked]': {
      backgroundColor: alpha(palette[color].main, 0.2),
      // A link's own colour can't be read on the tint.
      '& td > *': { color: 'inherit' },
    },
  });

const WRAPPING = {
  '& tbody tr[data-index] > td': { padding: '8px 12px', whiteSpace: 'pre-line', overflowWrap: 'anywhere' },
};

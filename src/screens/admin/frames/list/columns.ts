import type { ReactNode } from 'react';
import { formatDateTime } from '@/core/platform/dates';
import { shorten } from '@/core/widgets/text/shorten';
import { cellText } from './cellText';

export interface Column<Row> {
  header: string;
  /** In pixels. Room that is left over is shared out in proportion. */
  width: number;
  /** What the cell shows, and what it is sorted by. */
  value(row: Row): unknown;
  /** Where the order is not that of the shown value. */
  sortValue?(row: Row): number | string;
  /** Where the cell is more than a text. */
  draw?(row: Row): ReactNode;
}

export const column = <Row>(header: string, width: number, value: (row: Row) => unknown): Column<Row> => ({
  header,
  width,
  value,
});

/** Shows a field, and a dash where it is missing, empty or 0. */
export const fieldColumn = <Row>(header: string, width: number, field: keyof Row) =>
  column<Row>(header, width, (row) => row[field] || '-');

/** Shows the beginning of a long text. */
export const cutColumn = <Row>(header: string, width: number, field: keyof Row, longest = 30, kept = 29) =>
  column<Row>(header, width, (row) => shorten(cellText(row[field]), longest, kept) || '-');

/** Shows how many entries a list has. */
export const countColumn = <Row>(header: string, width: number, field: keyof Row) =>
  column<Row>(header, width, (row) => {
    const list = row[field];
    return Array.isArray(list) ? list.length : '-';
  });

/** Shows the day, and sorts by the time. */
export const dateColumn = <Row>(header: string, field: keyof Row): Column<Row> => ({
  ...column(header, 130, (row) => shortDate(row[field])),
  sortValue: (row) => secondsOf(row[field]) ?? 0,
});

export const ACTIVE_COLUMN = column<{ active?: boolean }>('Active', 85, (row) =>
  row.active === true ? 'Yes' : 'No',
);

export function shortDate(stored: unknown): string {
  const seconds = secondsOf(stored);
  return formatDateTime(seconds === undefined ? undefined : { seconds }, true);
}

function secondsOf(stored: unknown): number | undefined {
  const seconds = (stored as { seconds?: unknown } | undefined)?.seconds;
  return typeof seconds === 'number' ? seconds : undefined;
}

/*
 * A virtual list whose box follows the height of its content up to 48dvh, and which scrolls to its
 * end for a new row.
 */
import Typography from '@mui/material/Typography';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Virtuoso, type VirtuosoHandle } from 'react-virtuoso';
import type { Row } from './listEdits';

const ROW_HEIGHT = 68;

interface Props {
  rows: Row[];
  emptyText: string;
  children(row: Row): ReactNode;
}

/** Draws only the rows in view, and is no higher than they need. A row that the person adds comes into view. */
export function LongList({ rows, emptyText, children }: Props) {
  const scroller = useRef<VirtuosoHandle>(null);
  const [height, setHeight] = useState(0);
  // Typing leaves the key of an added row as it is, so the effect below runs for a further row and
  // not for each letter.
  const newest = rows.findLast(({ stored }) => stored === undefined)?.key;

  useEffect(() => {
    if (newest) scroller.current?.scrollToIndex({ index: 'LAST' });
  }, [newest]);

  if (rows.length === 0) return <Typography color="textSecondary">{emptyText}</Typography>;
  // Until Virtuoso reports a height it is estimated: three rows give 3 * 68 + 1 = 205px.
  return (
    <Virtuoso
      ref={scroller}
      data={rows}
      computeItemKey={(_, { key }) => key}
      itemContent={(_, row) => children(row)}
      defaultItemHeight={ROW_HEIGHT}
      increaseViewportBy={3 * ROW_HEIGHT}
      totalListHeightChanged={setHeight}
      tabIndex={-1}
      style={{ height: `min(${Math.ceil(height || rows.length * ROW_HEIGHT) + 1}px, 48dvh)` }}
    />
  );
}

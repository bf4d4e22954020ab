/*
 * Draws a tab for each page and hands the chosen place to the parent, which holds the current
 * page.
 */
import Tab from '@mui/material/Tab';
import Tabs from '@mui/material/Tabs';

interface Props {
  count: number;
  /** Counted from 0. */
  page: number;
  onPage(page: number): void;
}

/** A single page needs none. */
export function PageTabs({ count, page, onPage }: Props) {
  if (count < 2) return null;
  // The labels count from 1: page 0 of 3 selects "Page 1".
  const labels = Array.from({ length: count }, (_, place) => `Page ${place + 1}`);
  return (
    <Tabs variant="scrollable" aria-label="Pages" value={page} onChange={(_, chosen) => onPage(chosen)}>
      {labels.map((label) => (
        <Tab key={label} label={label} />
      ))}
    </Tabs>
  );
}

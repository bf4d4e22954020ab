import Tab from '@mui/material/Tab';
import Tabs from '@mui/material/Tabs';
import { memo } from 'react';
import { arrowsInMargin } from '@/core/widgets/page/arrowsInMargin';
import { shorten } from '@/core/widgets/text/shorten';

interface Props {
  groups: ReadonlyMap<string, readonly unknown[]>;
  /** May name a tab that has gone; then none is selected. */
  shown: string | undefined;
  onShow(tab: string): void;
  /** Stands in a tab's brackets, in place of the number of its rows. */
  figure?(tab: string): string | undefined;
}

/** Anybody names the sources of the error log, and one long name would push all others out of sight. */
const LONGEST_NAME = 60;

const LOOK = {
  ...arrowsInMargin(16),
  // On a phone the page's padding is only half of that.
  width: 'auto',
  marginInline: { xs: 1, sm: 0 },
  '& .MuiTabs-list': { gap: 0.25 },
  '& .MuiTab-root': { maxWidth: 'none', textTransform: 'none' },
};

/** One tab for each group, with the number of its rows. */
export const StaffTabs = memo(function StaffTabs({ groups, shown, onShow, figure }: Props) {
  return (
    <Tabs
      variant="scrollable"
      allowScrollButtonsMobile
      aria-label="Groups"
      value={shown !== undefined && groups.has(shown) ? shown : false}
      onChange={(_, tab) => onShow(tab)}
      sx={LOOK}
    >
      {[...groups].map(([tab, rows]) => (
        <Tab
          key={tab}
          value={tab}
          label={`${shorten(tab, LONGEST_NAME)} (${figure?.(tab) ?? rows.length})`}
        />
      ))}
    </Tabs>
  );
});

import Tabs, { type TabsProps } from '@mui/material/Tabs';

/** The padding of a header card. */
const MARGIN = 20;

// The arrows stand in the card's margin. Between the tabs they would appear late, and push the chosen one out of sight.
const ON_THE_BAND = {
  position: 'relative',
  overflow: 'visible',
  marginBottom: '-11px',
  '& .MuiTab-root': { minWidth: 64 },
  '& > .MuiTabScrollButton-root': {
    position: 'absolute',
    insetBlock: 0,
    width: MARGIN,
    '&:first-of-type': { left: -MARGIN },
    '&:last-of-type': { right: -MARGIN },
  },
} as const;

/** A screen's tab bar: at the foot of its `HeaderCard`, or upright in its `SideCard`. */
export function HeaderTabs({ vertical, ...tabs }: TabsProps & { vertical?: boolean }) {
  return (
    <Tabs
      orientation={vertical ? 'vertical' : 'horizontal'}
      variant="scrollable"
      scrollButtons="auto"
      allowScrollButtonsMobile
      sx={vertical ? undefined : ON_THE_BAND}
      {...tabs}
    />
  );
}

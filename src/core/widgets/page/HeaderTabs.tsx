import Tabs, { type TabsProps } from '@mui/material/Tabs';
import { arrowsInMargin } from './arrowsInMargin';

/** The padding of a header card. */
const MARGIN = 20;

const ON_THE_BAND = { ...arrowsInMargin(MARGIN), marginBottom: '-11px', '& .MuiTab-root': { minWidth: 64 } };

/** In line with the heading above. */
const IN_SIDE_CARD = {
  '& .MuiTab-root': { flexDirection: 'row', justifyContent: 'start', paddingInline: 2, textAlign: 'left' },
};

/** A screen's tab bar: at the foot of its `HeaderCard`, or upright in its `SideCard`. */
export function HeaderTabs({ vertical, ...tabs }: TabsProps & { vertical?: boolean }) {
  return (
    <Tabs
      orientation={vertical ? 'vertical' : 'horizontal'}
      variant="scrollable"
      scrollButtons="auto"
      allowScrollButtonsMobile
      sx={vertical ? IN_SIDE_CARD : ON_THE_BAND}
      {...tabs}
    />
  );
}

/*
 * Turns engagement points into bubbles: the strongest modules are picked, those without points
 * dropped, and the rest handed to a chart that is loaded on demand. With nothing left, a sentence
 * takes its place. The bubbles report through `tell`, and the `alert` of the same hook is rendered
 * beside them.
 */
import Typography from '@mui/material/Typography';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import type { Engagements } from '@/core/data/records/insight';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { useAlert } from '@/core/widgets/status/useAlert';
import { strongestModules } from '../completion';

const MOST_BUBBLES = 40;

export const ChartLoading = () => (
  <LoadingProgress type="LoadingPageAnimated" loadingText="many, many, data" allowRefresh />
);

const Bubbles = lazyComponent(() => import('./Bubbles'), 'Bubbles', <ChartLoading />);

/** The modules of a person or a team as bubbles. Draw it once the statistics have answered. */
export function TopicBubbleChart({ engagements }: { engagements: Engagements | undefined }) {
  const { leadershipQualities } = useCatalogue();
  const { tell, alert } = useAlert();
  // The cut to 40 may come before the filter: the list falls by points, so entries with 0 stand at
  // its end and displace none that have some.
  const bubbles = strongestModules(engagements, leadershipQualities, MOST_BUBBLES).filter(
    ({ points }) => points > 0,
  );

  // Undefined engagements end here too, so statistics that are still loading would read as having
  // no points.
  if (bubbles.length === 0) {
    return (
      <Typography color="textSecondary" align="center" sx={{ paddingBlock: 4 }}>
        No module has experience points yet.
      </Typography>
    );
  }
  return (
    <>
      <Bubbles bubbles={bubbles} onTell={tell} />
      {alert}
    </>
  );
}

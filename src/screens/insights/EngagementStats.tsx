/*
 * Shows in which modules a person has collected the most points. useInsight loads the data for the
 * given person, and its status picks exactly one of the loading display, the failure notice with a
 * retry, or the chart.
 */
import Typography from '@mui/material/Typography';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { HomeCard } from '@/features/frames/HomeCard';
import { ChartLoading, TopicBubbleChart } from '@/features/xp/charts/TopicBubbleChart';
import { useInsight } from '@/features/xp/useInsight';

export function EngagementStats({ uid }: { uid: string }) {
  const { data, status, retry } = useInsight(uid);
  return (
    <HomeCard title="eXperience Points (XP)">
      <Typography>Overview of modules with most experience points collected by using Velmo.</Typography>
      {status === 'loading' && <ChartLoading />}
      {status === 'failed' && <LoadFailure what="Your points" onRetry={retry} />}
      {status === 'ready' && <TopicBubbleChart engagements={data?.engagements} />}
    </HomeCard>
  );
}

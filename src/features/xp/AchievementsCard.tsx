import Typography from '@mui/material/Typography';
import { HomeCard } from '@/features/frames/HomeCard';
import { LatestBadgeTiles } from './badges/LatestBadgeTiles';
import { useMilestones } from './badges/useMilestones';
import { WeeklyBar } from './bar/WeeklyBar';

/** The latest badges and the points of the last seven days. Each leads to the milestones and the ranking. */
export function AchievementsCard() {
  const { show, dialog } = useMilestones();
  return (
    <HomeCard title="Achievements" help="insights">
      <LatestBadgeTiles onShow={show} />
      <Typography sx={{ fontWeight: 700 }}>Weekly Engagement:</Typography>
      <WeeklyBar onClick={() => show()} />
      {dialog}
    </HomeCard>
  );
}

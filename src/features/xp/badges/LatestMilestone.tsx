/*
 * Shows a single badge tile and keeps the milestones dialog that it opens beside it.
 */
import { BadgeTile } from './BadgeTile';
import { ALL_FAMILIES } from './badgeLists';
import { milestones, NO_DESCRIPTION } from './milestones';
import { useBadges } from './useBadges';
import { useMilestones } from './useMilestones';

/** One earned badge, which leads to all the others. */
export function LatestMilestone() {
  const { data, status } = useBadges();
  const { show, dialog } = useMilestones();
  const [badge] = milestones(data, ALL_FAMILIES, 1);
  // For an empty list `milestones` returns a badge for having started, so without the status check
  // that badge could show before the real ones have loaded.
  if (!badge || status !== 'ready') return null;
  return (
    <>
      <BadgeTile badge={badge} otherwise={NO_DESCRIPTION} onShow={show} />
      {dialog}
    </>
  );
}

/*
 * Puts the group ranking, the latest badges and the milestones panel into one side dialog, with
 * the tutorials as its help. The latest badges get no `onShow` here, since the milestones they
 * would lead to are already open.
 */
import Stack from '@mui/material/Stack';
import { useState } from 'react';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { HomeCard } from '@/features/frames/HomeCard';
import { TutorialsDialog } from '@/features/tutorials/TutorialsDialog';
import { GroupRanking } from '../ranking/GroupRanking';
import { LatestBadgeTiles } from './LatestBadgeTiles';
import { MilestonesPanel } from './MilestonesPanel';

interface Props {
  open: boolean;
  /**
   * Narrows only the panel at the bottom; the ranking and the latest badges stay the same.
   */
  family: string;
  onClose(): void;
}

/** The group's best and the own way so far. */
export function MilestonesDialog({ open, family, onClose }: Props) {
  // Separate from `open`, so closing the help returns the person to the milestones.
  const [helpOpen, setHelpOpen] = useState(false);
  return (
    <>
      <SideDialog open={open} onClose={onClose} title="Milestones" onHelp={() => setHelpOpen(true)}>
        <Stack spacing={2}>
          <HomeCard title="Achievements">
            <GroupRanking />
            <LatestBadgeTiles />
          </HomeCard>
          <MilestonesPanel family={family} />
        </Stack>
      </SideDialog>
      <TutorialsDialog open={helpOpen} badgeFamily="insights" onClose={() => setHelpOpen(false)} />
    </>
  );
}

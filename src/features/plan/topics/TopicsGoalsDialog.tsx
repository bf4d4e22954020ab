import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import type { ModuleEntry } from '@/core/data/catalogue/entries';
import type { Person } from '@/core/data/records/user';
import { ImageTile } from '@/core/widgets/tiles/ImageTile';
import { ChangeNameDialog } from '@/features/profile/ChangeNameDialog';
import { LifeStageSetting } from '@/features/profile/LifeStageSetting';
import { PlanDialog } from '../model/PlanDialog';
import { useQualityPath } from '../model/useQualityPath';
import { VisionTile } from '../vision/VisionTile';
import { MainModuleRow } from './MainModuleRow';
import { TopicChips } from './TopicChips';
import { topicsOutcome } from './topicsOutcome';

interface Props {
  open: boolean;
  user: Person;
  /** A coach steers the plan of the client `user`, whose vision and name are not his to change here. */
  isCoach?: boolean;
  /** The person has come for their name or life stage, which otherwise stand last. */
  profileFirst?: boolean;
  /** Closed without a change. */
  onClose(): void;
  /** Closed after a change. `module` is given only when the main module is another than at the opening. */
  onSubmit?(changed: boolean, module?: ModuleEntry): void;
}

/** "Topics and Goals": steers the plan from inside a conversation. For the buttons alone see `TopicButtons`. */
export function TopicsGoalsDialog({ open, user, isCoach, profileFirst, onClose, onSubmit }: Props) {
  const { mainQuality } = useQualityPath(user);
  const [atOpening, setAtOpening] = useState(user);
  if (!open && atOpening !== user) setAtOpening(user);

  function close() {
    const outcome = topicsOutcome(atOpening, user);
    if (outcome === 'same' || !onSubmit) onClose();
    else onSubmit(true, outcome === 'otherModule' ? mainQuality : undefined);
  }

  const actions = (
    <Button variant="contained" onClick={close}>
      Continue
    </Button>
  );

  const profile = (
    <>
      <LifeStageSetting quick user={user} coachAccount={isCoach} />
      {!isCoach && <ChangeNameDialog />}
    </>
  );

  return (
    <PlanDialog open={open} onClose={close} title="Topics and Goals" actions={actions}>
      <Stack spacing={2.5}>
        {profileFirst && profile}
        {isCoach ? <FutureSelf user={user} /> : <VisionTile />}
        <MainModuleRow user={user} prefix="Selected Module: " />
        <Typography align="center">Change today's topic by clicking on it</Typography>
        <TopicChips user={user} />
        {!profileFirst && profile}
      </Stack>
    </PlanDialog>
  );
}

function FutureSelf({ user: { achievementSelf: self } }: { user: Person }) {
  if (!self?.text) return null;
  return (
    <ImageTile
      image={self.icon}
      title={self.text}
      subtitle={self.explanationShort}
      backgroundColor="transparent"
    />
  );
}

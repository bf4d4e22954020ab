/*
 * Stacks the vision, the main module and the catalogue that changes it. The row for the module
 * reports a tap to `changeModule`, which either opens the catalogue through local state or shows a
 * notice.
 */
import Stack from '@mui/material/Stack';
import { useState } from 'react';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { showNotice } from '@/core/data/notice';
import { isCoachee } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { featureUnlock } from '@/core/data/user/featureUnlock';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { ProgramCatalogue } from '../catalogue/ProgramCatalogue';
import { MODULE_SET_BY_COACH } from '../model/planTexts';
import { VisionTile } from '../vision/VisionTile';
import { MainModuleRow } from './MainModuleRow';

/** The two anchors of the plan, vision and main module, each with the way to change it. The vision alone is `VisionTile`. */
export function CurrentFocusCard() {
  const user = useSessionUser();
  // An empty list is taken as still loading, and the module row waits for it.
  const { leadershipQualities } = useCatalogue();
  const [catalogueOpen, setCatalogueOpen] = useState(false);

  function changeModule() {
    // Both conditions are needed for the notice: a coachee whose "modules" feature is not
    // unlocked. Anyone else gets the catalogue, whatever the unlock says.
    if (isCoachee(user) && !featureUnlock(user, 'modules').valid) showNotice(MODULE_SET_BY_COACH);
    else setCatalogueOpen(true);
  }

  return (
    <Stack spacing={2}>
      <VisionTile />
      {leadershipQualities.length > 0 ? (
        <MainModuleRow user={user} onChange={changeModule} />
      ) : (
        <LoadingProgress />
      )}
      <ProgramCatalogue
        open={catalogueOpen}
        onClose={() => setCatalogueOpen(false)}
        firstSessionDone={user.firstSessionDone}
      />
    </Stack>
  );
}

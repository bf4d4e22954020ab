/*
 * Shows one module in a dialog, from which the person can start a chat about it or hide it. The
 * module, the resolved path and the catalogue are gathered into one object, which the rules in
 * `pathEdits` read to decide whether each control appears and which the edits then receive.
 * Neither edit is awaited, so the screen moves on while the plan is still being written.
 */
import VisibilityOffIcon from '@mui/icons-material/VisibilityOffOutlined';
import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { useNavigate } from 'react-router';
import type { ModuleEntry } from '@/core/data/catalogue/entries';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { ROUTES } from '@/core/routes';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { ItemAvatarChip } from '@/core/widgets/tiles/ItemAvatarChip';
import { GoalsList } from '@/features/goals/list/GoalsList';
import { ChatActionCard } from '../day/ChatActionCard';
import { PlanDialog } from '../model/PlanDialog';
import { useQualityPath } from '../model/useQualityPath';
import { ModuleTimeline } from './ModuleTimeline';
import { ModuleTips } from './ModuleTips';
import { hideModule, mayHide, mayStartChat, startWithModule } from './pathEdits';

interface Props {
  open: boolean;
  /** Keep it set while the dialog closes, so that it does not slide away empty. */
  module: ModuleEntry;
  onClose(): void;
}

/** "Coaching Module": one module of the path, with the ways to talk about it and to hide it. */
export function ModuleOverviewDialog({ open, module, onClose }: Props) {
  const gateway = useGateway();
  const user = useSessionUser();
  const navigate = useNavigate();
  // Only the permission checks read `path`. The edits take `module` and `catalogue` and resolve
  // the path again from the plan they are handed, so an outdated path here affects just which
  // controls show.
  const shown = {
    module,
    path: useQualityPath(useSessionUser()),
    catalogue: useCatalogue(),
  };

  function startChat() {
    // Leaves the plan alone for a coachee, or where the module is already the main one; the chat
    // opens in either case.
    void startWithModule(gateway, user, shown);
    navigate(ROUTES.ROUTINE, { state: { openCurrentAchievementGoal: false, guidedChat: true } });
  }

  function hide() {
    // Today's module is cleared even where the edit finds that no module may leave the path. A
    // refused write is told to the person from `writePlan`, so closing at once loses no message.
    void hideModule(gateway, user, shown);
    onClose();
  }

  return (
    <PlanDialog open={open} onClose={onClose} title="Coaching Module">
      <Stack spacing={2}>
        <ItemAvatarChip
          title
          textBlock={module.text}
          image={module.icon}
          backgroundColor={module.backgroundColor}
          squareSize={40}
        />
        {module.explanationShort && <Typography variant="h3">{module.explanationShort}</Typography>}
        {module.definition && <Typography>{module.definition}</Typography>}
        {mayStartChat(user, shown) && <ChatActionCard onClick={startChat} />}
        {mayHide(user, shown) && (
          <Button
            variant="outlined"
            color="secondary"
            startIcon={<VisibilityOffIcon />}
            onClick={oncePerTap(hide)}
            sx={{ alignSelf: 'center' }}
          >
            Hide Module
          </Button>
        )}
        <GoalsList of={{ module: module.value }} historyLimit={3} groupItems />
        <ModuleTimeline key={module.value} module={module} />
        <ModuleTips module={module.value} />
      </Stack>
    </PlanDialog>
  );
}

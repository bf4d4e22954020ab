/*
 * Shows the plan behind a future self and lets the person change its modules. The ticks belong to
 * the parent: a tap goes through `toggleModule` and ends either in an alert or in `onChange`, a
 * write of the plan and, for a new tick, a diary note. Whether there is a coach, whether the plan
 * is public and how many modules are offered decide which sentences, tiles and buttons appear.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import { findByValue, titleFor } from '@/core/data/catalogue/lookups';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { FutureSelfRecord } from '@/core/data/records/catalogue';
import { isCoachee } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useAlert } from '@/core/widgets/status/useAlert';
import { MessageBlocks } from '@/features/conversation/messages/MessageBlocks';
import { noteChoice } from '@/features/diary/noteChoice';
import { rankModules } from '@/features/plan/model/rankModules';
import { writePlan } from '@/features/plan/model/writePlan';
import { PageAnswer } from '../stepper/PageAnswer';
import { moduleNote } from './diaryNotes';
import { FutureSelfOption } from './FutureSelfOption';
import { ModuleChips } from './ModuleChips';
import { ProgramOption } from './ProgramOption';
import { hasPublicPlan, type Selection, toggleModule } from './planChoices';

const PLAN_FROM_COACH =
  'You already have a personal Coaching Plan set up by your coach, who created your account and invited you.';
const HOW_TO_CHOOSE = 'Choose 2-6 coaching modules that are most interesting to you by (un-) checking them.';

interface Props extends Selection {
  self: FutureSelfRecord;
  onChange(chosen: string[]): void;
  onOpenCatalogue(): void;
  onReady(): void;
}

/** The plan that a future self leads to. Each tick is stored at once. */
export function ModuleChoice({ self, offered, chosen, onChange, onOpenCatalogue, onReady }: Props) {
  const gateway = useGateway();
  const user = useSessionUser();
  const { leadershipCategories, leadershipQualities } = useCatalogue();
  const { tell, alert } = useAlert();
  const isPublic = hasPublicPlan(user, leadershipCategories);
  const program = findByValue(leadershipCategories, user.currentCategory);
  const hasCoach = isCoachee(user);
  // `toggleModule` never goes below two ticks, so with one or two modules offered there is nothing
  // to pick. The chips appear from three on.
  const hasChoice = offered.length > 2;

  function toggle(module: string) {
    const result = toggleModule(chosen, module, user);
    // A refusal leaves before `onChange` and the write, so the screen and the stored plan both
    // keep the old ticks.
    if ('refusal' in result) return tell(result.refusal);
    onChange(result.chosen);
    // Takes `result.chosen` because the `chosen` prop still holds the ticks from before the tap.
    // The write is not awaited, so the chips don't wait for it.
    void writePlan(gateway, user, { modules: rankModules(result.chosen, leadershipQualities) });
    // After an untick the module is gone from the result, so only new ticks reach the diary.
    if (result.chosen.includes(module)) {
      noteChoice(gateway, user, moduleNote(titleFor(leadershipQualities, module, 'Module')));
    }
  }

  // The ready answer asks for two ticks, except when fewer than two modules are offered and two
  // could not be reached.
  return (
    <>
      <FutureSelfOption self={self} />
      {(hasCoach || !isPublic) && <Says text={hasCoach ? PLAN_FROM_COACH : 'Your exclusive program is:'} />}
      {!isPublic && program && <ProgramOption program={program} />}
      {hasChoice && !hasCoach && user.programs?.[0] === PUBLIC_EDITION && <Says text={HOW_TO_CHOOSE} />}
      {hasChoice && <ModuleChips offered={offered} chosen={chosen} onToggle={toggle} />}
      <Box sx={{ display: 'flex', alignItems: 'center', marginTop: 1 }}>
        {!hasCoach && (
          <Button variant="outlined" onClick={onOpenCatalogue}>
            {isPublic ? 'None of them' : 'Change Program'}
          </Button>
        )}
        {(chosen.length > 1 || offered.length < 2) && <PageAnswer onClick={onReady}>I am ready</PageAnswer>}
      </Box>
      {alert}
    </>
  );
}

/**
 * The text doubles as the `uid`, so the sentences shown together need different texts.
 */
const Says = ({ text }: { text: string }) => (
  <MessageBlocks messages={[{ uid: text, isCoach: true, text: [text] }]} typingBotFinishTypingNow />
);

/*
 * Puts together the page of one program from its header, modules, coach and related programs. What
 * it shows is derived on each render from the preview and the catalogue, and it keeps no state of
 * its own. A choice leaves through onChoose in two ways, as one tapped module or as the whole
 * program. Closing is left to the host, which holds open.
 */
import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import type { ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import type { Person } from '@/core/data/records/user';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { PlanDialog } from '../model/PlanDialog';
import { CoachPage } from './CoachPage';
import { ModuleList } from './ModuleList';
import { ProgramHeader } from './ProgramHeader';
import { ProgramRow } from './ProgramRow';
import { type CatalogueChoice, expandedModule, listedModules, type Preview, wholeProgram } from './preview';
import { type Browsing, hasPublicEdition, isRemovable, relatedPrograms } from './shelves';

interface Props {
  open: boolean;
  browsing: Browsing;
  user: Person;
  preview: Preview;
  onUnfold(module: ModuleEntry): void;
  onPreview(program: ProgramEntry): void;
  /**
   * Gets undefined if the program has no module to take; the host then closes without writing a
   * plan.
   */
  onChoose(choice: CatalogueChoice | undefined): void;
  onRemove(): void;
  onMorePrograms(): void;
  onClose(): void;
}

/** The page of one program. */
export function ModulesDialog(props: Props) {
  const { open, browsing, preview, onUnfold, onPreview, onChoose, onRemove, onMorePrograms, onClose } = props;
  // This user belongs to the browsing view and decides on the current program and the public
  // edition, while the module list gets props.user.
  const { user, leadershipQualities: catalogue } = browsing;
  const { program, featured } = preview;
  const expanded = expandedModule(preview, catalogue);
  const related = relatedPrograms(browsing, program);

  // Used twice, in the action bar and within the page. The choice is worked out at the tap: it
  // takes the unfolded module as the main one, or the first listed one if none is unfolded.
  const activateAll = (
    <Button
      variant="contained"
      onClick={oncePerTap(() => onChoose(wholeProgram(preview, catalogue)))}
      sx={slim}
    >
      Activate All Modules
    </Button>
  );
  // The bar offers the activation only with a module unfolded or on the page of the current
  // program. The button within the page is there in either case.
  const actions = (
    <>
      <Button variant="outlined" onClick={onMorePrograms} sx={{ paddingInline: 1 }}>
        Show More Programs
      </Button>
      {(expanded || program.value === user.currentCategory) && activateAll}
    </>
  );

  // The key makes React mount a new page for another program, which runs startAtTop again.
  // Unfolding a module keeps the key and the ref function, so the page does not jump then.
  return (
    <PlanDialog open={open} onClose={onClose} title="Choose a Module" actions={actions}>
      <Stack key={program.cid} ref={startAtTop} tabIndex={-1} spacing={3} sx={{ outline: 'none' }}>
        <ProgramHeader program={program} onRemove={isRemovable(browsing, program) ? onRemove : undefined} />
        <ModuleList
          user={props.user}
          modules={listedModules(preview, catalogue)}
          featured={featured}
          expanded={expanded}
          onUnfold={onUnfold}
          onChoose={(module) => onChoose({ program, module })}
        />
        <Invitation question="Would you be interested in this program and its modules?">
          {activateAll}
        </Invitation>
        <CoachPage program={program} />
        {related.length > 0 && (
          <ProgramRow heading="Related Programs:" programs={related} onProgram={onPreview} />
        )}
        {hasPublicEdition(user) && (
          <Invitation question="Looking for other topics?">
            <Button variant="outlined" color="secondary" onClick={onMorePrograms}>
              Show More Modules
            </Button>
          </Invitation>
        )}
      </Stack>
    </PlanDialog>
  );
}

// Both actions on one line of a phone.
const slim = { paddingInline: 2 };

/** A related program is picked at the foot of the page, and its card, which had the focus, goes with that page. */
function startAtTop(page: HTMLElement | null) {
  // React also calls the ref with null on unmounting, hence the optional chaining. The direct
  // parent is what gets scrolled, so an element put between the two would break this.
  page?.parentElement?.scrollTo(0, 0);
  // The browser hands the focus to the body when the focused element is removed. Only then does
  // the page take it, so a focus held elsewhere stays, and preventScroll keeps the position just
  // set.
  if (document.activeElement === document.body) page?.focus({ preventScroll: true });
}

function Invitation({ question, children }: { question: string; children: ReactNode }) {
  return (
    <Stack spacing={1.5} sx={{ alignItems: 'center', textAlign: 'center' }}>
      <Typography sx={{ fontWeight: 700 }}>{question}</Typography>
      {children}
    </Stack>
  );
}

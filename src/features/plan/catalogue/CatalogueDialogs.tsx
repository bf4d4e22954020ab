import { useState } from 'react';
import type { ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import { arrayRemove } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { Person } from '@/core/data/records/user';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { noteChoice } from '@/features/diary/noteChoice';
import { writePlan } from '../model/writePlan';
import { chooseFromCatalogue } from './chooseFromCatalogue';
import { ModulesDialog } from './ModulesDialog';
import { ProgramsDialog } from './ProgramsDialog';
import type { CatalogueChoice, Preview } from './preview';
import { useBrowsing } from './useBrowsing';

interface Props {
  open: boolean;
  /** Whose plan it is; by default the signed-in person's. */
  user?: Person;
  /** Both dialogs are to close, with or without a choice. */
  onClose(): void;
  /** The value of the program on whose page the catalogue opens. */
  chosenCategory?: string;
  /** The value of the module that is unfolded there. */
  preselectQuality?: string;
  /** Leaves out the sentence that explains the catalogue. */
  firstSessionDone?: boolean;
  /** Closing a program's page closes everything, instead of leading back to the programs. */
  closesAtOnce?: boolean;
  /** Called after the plan's write has been issued, so a write of the host's comes later and has the last word. */
  submitNewPath?(program: string, module: string): void;
}

export function CatalogueDialogs(props: Props) {
  const signedIn = useSessionUser();
  const { open, user = signedIn, onClose, firstSessionDone, closesAtOnce, submitNewPath } = props;
  const gateway = useGateway();
  const browsing = useBrowsing(user);
  const [preview, setPreview] = useState<Preview>();
  // The programs stay open beneath a program's page, so that the way back ends where the person was.
  const [showsPage, setShowsPage] = useState(false);
  if (showsPage && !open) setShowsPage(false);

  const [wasOpen, setWasOpen] = useState(false);
  if (open !== wasOpen) {
    setWasOpen(open);
    const program = open && browsing.leadershipCategories.find(({ value }) => value === props.chosenCategory);
    if (program) {
      setPreview({ program, unfolded: props.preselectQuality || undefined });
      setShowsPage(true);
    }
  }

  const showPrograms = () => setShowsPage(false);

  function showProgram(program: ProgramEntry, featured?: ModuleEntry) {
    setPreview({ program, featured });
    setShowsPage(true);
    noteChoice(gateway, user, {
      answer: program.text,
      question: 'What is a skill or subject that you are interested in?',
      utteranceClass: 'utter_ask_help',
    });
  }

  function removeProgram({ program: edition }: ProgramEntry) {
    void writePlan(gateway, user, { fields: { programs: arrayRemove(edition) } });
    showPrograms();
  }

  function choose(choice: CatalogueChoice | undefined) {
    // A second tap may still reach the dialog while it slides away.
    if (!open) return;
    if (choice) {
      void chooseFromCatalogue(gateway, user, browsing.leadershipQualities, choice);
      submitNewPath?.(choice.program.value, choice.module.value);
    }
    onClose();
  }

  return (
    <>
      <ProgramsDialog
        open={open}
        browsing={browsing}
        withIntro={!firstSessionDone}
        onPreview={showProgram}
        onClose={onClose}
      />
      {preview && (
        <ModulesDialog
          open={showsPage}
          browsing={browsing}
          user={user}
          preview={preview}
          onUnfold={({ value }) => setPreview({ ...preview, unfolded: value })}
          onPreview={showProgram}
          onChoose={choose}
          onRemove={() => removeProgram(preview.program)}
          onMorePrograms={showPrograms}
          onClose={closesAtOnce ? onClose : showPrograms}
        />
      )}
    </>
  );
}

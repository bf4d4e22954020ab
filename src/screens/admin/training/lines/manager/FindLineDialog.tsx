/*
 * Shows the lines that match a search source in a side dialog, and on request a wizard that takes
 * the same source. The inner component is keyed by the source as a string, so a different source
 * remounts it and closes the wizard again.
 */
import Button from '@mui/material/Button';
import { type ReactNode, useState } from 'react';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { ButtonBar } from '@/screens/admin/training/ButtonBar';
import { AddQuestionWizard } from '@/screens/admin/training/wizard/AddQuestionWizard';
import type { SearchSource } from './textSearch';
import { UtteranceManager } from './UtteranceManager';

interface Props {
  open: boolean;
  onClose(): void;
  source: SearchSource;
}

/** Finds the lines that say a text, or makes a new question of it. */
export function FindLineDialog({ open, onClose, source }: Props): ReactNode {
  return (
    <SideDialog open={open} onClose={onClose} title="Update utterance questions" maxWidth="lg">
      <Finder key={String(source)} source={source} />
    </SideDialog>
  );
}

function Finder({ source }: { source: SearchSource }) {
  // The wizard opens below the found lines, which stay mounted either way; the button only flips
  // this flag.
  const [hasWizard, setHasWizard] = useState(false);
  return (
    <>
      <UtteranceManager source={source} />
      <ButtonBar>
        <Button onClick={() => setHasWizard(!hasWizard)}>
          {hasWizard ? 'Show Existing' : 'Train Question'}
        </Button>
      </ButtonBar>
      {hasWizard && <AddQuestionWizard source={source} />}
    </>
  );
}

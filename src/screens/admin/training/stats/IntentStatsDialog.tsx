/*
 * Shows one counted intent in a side dialog, with its example texts in an editor and the intent's
 * tools below. The counted entry supplies both.
 */
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { RecordHeading } from '@/screens/admin/frames/record/RecordCards';
import { ExamplesEditor } from '../examples/ExamplesEditor';
import { IntentTools } from '../intents/IntentTools';
import { EXAMPLES_NOTE, Note } from '../intents/Note';
import type { CountedIntent } from './countIntents';

interface Props {
  open: boolean;
  onClose(): void;
  counted: CountedIntent;
  /**
   * Passed on to the editor unchanged.
   */
  classFilter: string;
}

/** What people have said under one intent, to be checked and given to intents. */
export function IntentStatsDialog({ open, onClose, counted, classFilter }: Props) {
  const { sentiment, intent, examples } = counted;
  // The editor is keyed by the intent, so opening another intent starts a fresh one instead of
  // carrying over the state of the last.
  return (
    <SideDialog open={open} onClose={onClose} title="Check Intent">
      <RecordHeading heading="Intent Response Class" id="" />
      <Note>{EXAMPLES_NOTE}</Note>
      <ExamplesEditor
        key={intent}
        title="Training data examples: "
        field="examples"
        entries={examples}
        intent={{ sentiment, intent }}
        classFilter={classFilter}
        canGenerate
        showShort
      />
      <IntentTools intent={counted} />
    </SideDialog>
  );
}

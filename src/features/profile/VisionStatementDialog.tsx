import { useState } from 'react';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { QuestionDialog } from '@/core/widgets/dialogs/QuestionDialog';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { lazyComponent } from '@/core/widgets/lazyComponent';

const VisionEditor = lazyComponent(() => import('./vision/VisionEditor'), 'VisionEditor');

/** Where the signed-in person writes the vision. Loads nothing while it is closed; closing drops an unsaved text. */
export function VisionStatementDialog({ open, onClose }: { open: boolean; onClose(): void }) {
  const { achievementGoal: stored = '' } = useSessionUser();
  // Without a draft the field follows the record, also when another device changes it.
  const [draft, setDraft] = useState<string>();
  const [asks, setAsks] = useState(false);
  const isUnsaved = draft !== undefined && draft !== stored;

  function close() {
    setAsks(false);
    setDraft(undefined);
    onClose();
  }

  return (
    <>
      <SideDialog title="Vision Statement" open={open} onClose={() => (isUnsaved ? setAsks(true) : close())}>
        <VisionEditor stored={stored} draft={draft} onDraft={setDraft} />
      </SideDialog>
      <QuestionDialog
        open={asks}
        question="Really close without saving?"
        warning="Your new vision would be lost."
        onAgree={close}
        onDisagree={() => setAsks(false)}
      />
    </>
  );
}

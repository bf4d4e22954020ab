import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import type { Dialogue } from '../readRecords';

const UserDialogueInspector = lazyDialog(() => import('./UserDialogueInspector'), 'UserDialogueInspector');

/** Draw `inspector`, and `inspect` a dialogue. It stays open whatever becomes of the dialogue's row. */
export function useInspector({ showFailureReport = false } = {}) {
  const { subject, show, dialog } = useOpened<Dialogue>();
  return {
    inspect: show,
    inspector: subject && (
      <UserDialogueInspector {...dialog} opened={subject} showFailureReport={showFailureReport} />
    ),
  };
}

import { type ReactNode, useState } from 'react';
import { useAskBeforeUnload } from '@/core/platform/useAskBeforeUnload';
import { QuestionDialog } from './QuestionDialog';
import { UnsavedForms } from './useUnsaved';

/**
 * For a dialog around forms that may hold unsaved work (see `useUnsaved`). Its content goes through `watch`, and every
 * way of closing it calls `close`.
 */
export function useAskBeforeClosing(open: boolean, onClose: () => void) {
  const [unsavedForms, setUnsavedForms] = useState(0);
  const [asks, setAsks] = useState(false);
  const close = () => (unsavedForms > 0 ? setAsks(true) : onClose());
  useAskBeforeUnload(open, () => unsavedForms > 0);
  // What has been stored meanwhile is not lost.
  if (asks && unsavedForms === 0) setAsks(false);

  function drop() {
    setAsks(false);
    onClose();
  }

  const watch = (content: ReactNode) => (
    <>
      <UnsavedForms value={setUnsavedForms}>{content}</UnsavedForms>
      {asks && (
        <QuestionDialog
          open
          question="Really close without saving?"
          warning="What you have written would be lost."
          onAgree={drop}
          onDisagree={() => setAsks(false)}
        />
      )}
    </>
  );
  return { close, watch };
}

import Button, { type ButtonProps } from '@mui/material/Button';
import { type MouseEvent, useState } from 'react';
import { type Question, QuestionDialog } from './QuestionDialog';

interface Props extends Question, Omit<ButtonProps, 'onClick'> {
  /** It tells a failure itself. */
  onAgree(event: MouseEvent): unknown;
}

/** For a deed that ends what others live by: it asks first, and waits while the deed runs. */
export function AskingButton({ question, subject, warning, onAgree, loading, ...button }: Props) {
  const [asks, setAsks] = useState(false);
  const [busy, setBusy] = useState(false);
  const dismiss = () => setAsks(false);

  async function agree(event: MouseEvent) {
    dismiss();
    setBusy(true);
    await onAgree(event);
    setBusy(false);
  }

  return (
    <>
      <Button {...button} loading={busy || loading} onClick={() => setAsks(true)} />
      <QuestionDialog
        open={asks}
        question={question}
        subject={subject}
        warning={warning}
        onAgree={agree}
        onDisagree={dismiss}
      />
    </>
  );
}

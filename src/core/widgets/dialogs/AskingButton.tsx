import Button, { type ButtonProps } from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { type MouseEvent, type ReactNode, useState } from 'react';
import { isSecondClick } from '../isSecondClick';
import { SmallDialog } from './SmallDialog';

export interface Question {
  question: string;
  /** What would be lost. */
  warning: ReactNode;
}

interface Props extends Question, Omit<ButtonProps, 'onClick'> {
  /** It tells a failure itself. */
  onAgree(event: MouseEvent): unknown;
}

/** For a deed that ends what others live by: it asks first, and waits while the deed runs. */
export function AskingButton({ question, warning, onAgree, loading, ...button }: Props) {
  const [asks, setAsks] = useState(false);
  const [busy, setBusy] = useState(false);
  const dismiss = () => setAsks(false);

  async function agree(event: MouseEvent) {
    if (isSecondClick(event)) return;
    dismiss();
    setBusy(true);
    await onAgree(event);
    setBusy(false);
  }

  return (
    <>
      <Button {...button} loading={busy || loading} onClick={() => setAsks(true)} />
      <SmallDialog
        open={asks}
        onClose={dismiss}
        title={question}
        actions={
          <>
            <Button autoFocus variant="outlined" onClick={dismiss}>
              Disagree
            </Button>
            <Button color="error" onClick={agree}>
              Agree
            </Button>
          </>
        }
      >
        <Typography sx={{ color: 'errorText' }}>{warning}</Typography>
      </SmallDialog>
    </>
  );
}

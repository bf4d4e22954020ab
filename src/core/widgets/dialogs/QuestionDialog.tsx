import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import type { MouseEvent, ReactNode } from 'react';
import { isSecondClick } from '../isSecondClick';
import { SmallDialog } from './SmallDialog';

export interface Question {
  question: string;
  /** Whom it is about, where the question itself does not say. */
  subject?: ReactNode;
  /** What would be lost. */
  warning: ReactNode;
}

interface Props extends Question {
  open: boolean;
  onAgree(event: MouseEvent): void;
  onDisagree(): void;
}

/** Asks before something is lost. */
export function QuestionDialog({ open, question, subject, warning, onAgree, onDisagree }: Props) {
  return (
    <SmallDialog
      open={open}
      onClose={onDisagree}
      title={question}
      actions={
        <>
          <Button autoFocus variant="outlined" onClick={onDisagree}>
            Disagree
          </Button>
          <Button color="error" onClick={(event) => isSecondClick(event) || onAgree(event)}>
            Agree
          </Button>
        </>
      }
    >
      {subject}
      <Typography sx={{ color: 'errorText', marginTop: subject ? 1 : 0 }}>{warning}</Typography>
    </SmallDialog>
  );
}

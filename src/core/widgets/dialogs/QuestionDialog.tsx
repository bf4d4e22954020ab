import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import type { MouseEvent, ReactNode } from 'react';
import { isSecondClick } from '../isSecondClick';
import { SmallDialog } from './SmallDialog';

export interface Question {
  question: string;
  /** What would be lost. */
  warning: ReactNode;
}

interface Props extends Question {
  open: boolean;
  onAgree(event: MouseEvent): void;
  onDisagree(): void;
}

/** Asks before something is lost. */
export function QuestionDialog({ open, question, warning, onAgree, onDisagree }: Props) {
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
      <Typography sx={{ color: 'errorText' }}>{warning}</Typography>
    </SmallDialog>
  );
}

import Button from '@mui/material/Button';

interface Props {
  /** What is being saved is stored all the same, whether or not the dialog waits for it. */
  busy: boolean;
  onClick(): void;
}

/** The way out of an editor's dialog without saving. */
export const CancelButton = ({ busy, onClick }: Props) => (
  <Button variant="outlined" onClick={onClick}>
    {busy ? 'Close' : 'Cancel'}
  </Button>
);

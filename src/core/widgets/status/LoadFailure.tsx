import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';

interface Props {
  /** Starts the sentence: "The tutorials". */
  what: string;
  /** One line, for a list within a card. */
  inline?: boolean;
  onRetry(): void;
}

/** The failed face of whatever is read, with the way on. */
export function LoadFailure({ what, inline, onRetry }: Props) {
  return inline ? (
    <Typography role="alert" color="error">
      {what} could not be loaded.{' '}
      <Button variant="outlined" onClick={onRetry}>
        Try again
      </Button>
    </Typography>
  ) : (
    <Box role="alert" sx={(theme) => theme.styles.loadingCenterPadding}>
      {what} could not be loaded.
      <Button onClick={onRetry}>Try again</Button>
    </Box>
  );
}

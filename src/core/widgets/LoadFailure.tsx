/*
 * Tells in an alert, which screen readers announce, that loading failed, and leaves the retry to
 * the caller.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';

/** `what` starts the sentence: "The tutorials". */
export function LoadFailure({ what, onRetry }: { what: string; onRetry(): void }) {
  return (
    <Box role="alert" sx={(theme) => theme.styles.loadingCenterPadding}>
      {what} could not be loaded.
      <Button onClick={onRetry}>Try again</Button>
    </Box>
  );
}

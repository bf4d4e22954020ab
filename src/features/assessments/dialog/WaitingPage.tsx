/*
 * Shows a loading animation with an optional message below; the status element is there even
 * without one, so that screen readers can announce a message that arrives later.
 */
import Typography from '@mui/material/Typography';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';

export function WaitingPage({ message }: { message?: string }) {
  return (
    <>
      <LoadingProgress type="LoadingPageAnimated" loadingText="loading assessment" />
      <Typography role="status" align="center" sx={{ color: 'errorText' }}>
        {message}
      </Typography>
    </>
  );
}

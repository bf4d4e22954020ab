import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';

/** Follows a sign-out without a connection, when no further code can be fetched: it must not be loaded lazily. */
export function SignedOutPage() {
  return (
    <Box component="main" sx={{ display: 'grid', gap: 1, padding: 3, textAlign: 'center' }}>
      <LoadingProgress type="LoadingPageAnimated" />
      <Typography variant="h4" component="h1">
        You are signed out
      </Typography>
      <Typography>You can sign in again as soon as the connection is back.</Typography>
    </Box>
  );
}

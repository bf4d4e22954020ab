/*
 * Shows a trouble text as an alert, with a progress display below it that is allowed to offer a
 * refresh.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';

export function TroubleNotice({ trouble }: { trouble: string }) {
  return (
    <Box sx={{ marginTop: 2 }}>
      <Typography role="alert" color="error" align="center">
        {trouble}
      </Typography>
      <LoadingProgress allowRefresh />
    </Box>
  );
}

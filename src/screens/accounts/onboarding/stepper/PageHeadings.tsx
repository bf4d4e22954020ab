/*
 * Renders a page's two optional headings with the person's name worked in by `withName`; a missing
 * one leaves no element. `component` sets the tag apart from the look, so the first stays an `h1`.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import type { OnboardingPageRecord } from '@/core/data/records/onboardingPage';
import { withName } from '@/features/tutorials/pages/withName';

export function PageHeadings({ page: { h1, h2 }, name }: { page: OnboardingPageRecord; name: string }) {
  return (
    <Box sx={{ textAlign: 'center' }}>
      {h1 && (
        <Typography variant="h2" component="h1">
          {withName(h1, name)}
        </Typography>
      )}
      {h2 && (
        <Typography variant="subtitle1" component="p">
          {withName(h2, name)}
        </Typography>
      )}
    </Box>
  );
}

/*
 * Says that the programs could not be loaded, in an alert that screen readers announce, and offers
 * a reload as the way out.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { ReloadButton } from '@/core/widgets/status/ReloadButton';

export function CatalogueFailure() {
  return (
    <Box role="alert" sx={(theme) => ({ ...theme.styles.loadingCenterPadding, pt: 12 })}>
      <Typography sx={(theme) => theme.styles.textErrorCenterPadding}>
        Sorry, your programs could not be loaded.
      </Typography>
      <ReloadButton />
    </Box>
  );
}

import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';

export function CatalogueFailure() {
  return (
    <Box role="alert" sx={(theme) => ({ ...theme.styles.loadingCenterPadding, pt: 12 })}>
      <Typography sx={(theme) => theme.styles.textErrorCenterPadding}>
        Sorry, your programs could not be loaded.
      </Typography>
      <Button onClick={() => window.location.reload()}>Reload Page!</Button>
    </Box>
  );
}

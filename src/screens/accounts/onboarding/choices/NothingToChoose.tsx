import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { Link } from 'react-router';
import { ROUTES } from '@/core/routes';

/** Until staff have written the pages and the future selves. */
export function NothingToChoose() {
  return (
    <Stack sx={{ alignItems: 'center', gap: 2 }}>
      <Typography>There is nothing to choose yet.</Typography>
      <Button component={Link} to={ROUTES.HOME} size="large">
        Continue
      </Button>
    </Stack>
  );
}

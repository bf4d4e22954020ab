import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { CoachCodeSettings } from '@/accounts/codes/CoachCodeSettings';
import { SignOutButton } from '@/accounts/SignOutButton';

/** Holds the place of the profile, with the settings that exist already. */
export function PlainProfilePage() {
  return (
    <Stack sx={{ maxWidth: 680, mx: 'auto', px: 2, pt: 5, gap: 2 }}>
      <Typography variant="h4" component="h1">
        Settings
      </Typography>
      <CoachCodeSettings />
      <SignOutButton sx={{ alignSelf: 'center' }} />
    </Stack>
  );
}

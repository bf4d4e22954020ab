/*
 * Shows a heading and three entry cards in two equal columns, so the third card wraps to a second
 * row. The session's user decides the wording of the heading and the last card: `creator` if
 * `hasRole` accepts the user for the two admin roles, otherwise `support`.
 */
import Box from '@mui/material/Box';
import Card from '@mui/material/Card';
import Typography from '@mui/material/Typography';
import { hasRole, ROLES } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { CoachEntryCard } from './CoachEntryCard';

/** Where a coach at a wide screen chooses what to work with. */
export function CoachStartChooser() {
  const user = useSessionUser();
  return (
    <Card sx={{ p: 2.5 }}>
      <Typography variant="h1" sx={{ mt: 1, mb: 3 }}>
        {user.dialogueCounter ? 'How would you like to start?' : 'How would you like to continue?'}
      </Typography>
      <Box sx={{ display: 'grid', gridTemplateColumns: '1fr 1fr', gap: 2.5 }}>
        <CoachEntryCard chosenStepType="teams" />
        <CoachEntryCard chosenStepType="app" />
        <CoachEntryCard
          chosenStepType={hasRole(user, ROLES.ADMIN, ROLES.COACHADMIN) ? 'creator' : 'support'}
        />
      </Box>
    </Card>
  );
}

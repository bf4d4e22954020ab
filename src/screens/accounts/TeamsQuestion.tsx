import Button from '@mui/material/Button';
import Checkbox from '@mui/material/Checkbox';
import FormControlLabel from '@mui/material/FormControlLabel';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { deleteField, update } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSession } from '@/core/data/session/useSession';
import { codesOfOthers } from '@/core/data/user/codesOfOthers';
import { isInTeam } from '@/core/data/user/teamsOf';
import { useSave } from '@/core/data/useSave';
import { SmallDialog } from '@/core/widgets/dialogs/SmallDialog';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import { disown } from './codes/disown';

/**
 * Asked once, after an address was proven. Who puts it off is asked again at the next start. Who leaves is asked on if a
 * coach has put her into another team meanwhile.
 */
export function TeamsQuestion() {
  const gateway = useGateway();
  const { user } = useSession();
  const { state, busy, save } = useSave();
  const [coachAccess, setCoachAccess] = useState(false);
  const [isPutOff, setPutOff] = useState(false);
  const codes = user?.teamsUnconfirmed ? codesOfOthers(user) : [];
  if (!user || codes.length === 0 || isPutOff) return null;

  return (
    <SmallDialog
      open
      title="Your Teams and Brands"
      busy={busy}
      onClose={() => setPutOff(true)}
      status={<SaveStatus state={state} />}
      actions={
        <>
          <Button
            variant="outlined"
            color="error"
            disabled={busy}
            onClick={() => save(() => disown(gateway, user.uid, codes))}
          >
            Leave
          </Button>
          <Button
            variant="contained"
            disabled={busy}
            onClick={() =>
              save(() => update(gateway.user(user.uid), { teamsUnconfirmed: deleteField(), coachAccess }))
            }
          >
            Stay
          </Button>
        </>
      }
    >
      <Stack sx={{ gap: 1.5 }}>
        <Typography>
          Your address {user.emailProof?.email} is confirmed now. Somebody may have used it before you, so
          please look at the teams and brands of this account:
        </Typography>
        {codes.map((code) => (
          <Typography key={code} sx={{ fontWeight: 700, overflowWrap: 'anywhere' }}>
            {code}
            {user.ownedGroups?.includes(code) && ' (founded with this account)'}
          </Typography>
        ))}
        <Typography>
          {isInTeam(user) && 'Their coaches see your profile, your goals and your coaching plan. '}
          They offer you programs, and may answer when you ask for help. If you leave, you may lose their
          programs. Do you know them, and want to stay?
        </Typography>
        {isInTeam(user) && (
          <FormControlLabel
            control={<Checkbox checked={coachAccess} onChange={(_, isShared) => setCoachAccess(isShared)} />}
            label="Share my AI chats with them, too"
          />
        )}
      </Stack>
    </SmallDialog>
  );
}

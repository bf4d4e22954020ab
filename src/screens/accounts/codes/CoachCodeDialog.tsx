import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useSave } from '@/core/data/useSave';
import { SmallDialog } from '@/core/widgets/dialogs/SmallDialog';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import { AUTH_TEXTS } from '../authTexts';
import { CodeField } from '../fields/CodeField';
import { addCoachCode } from './addCoachCode';
import { removeTeam } from './removeTeam';

/** Takes a new code or, given `leaving`, confirms that the person leaves that team. It closes once that is stored. */
export function CoachCodeDialog({ leaving, onClose }: { leaving?: string; onClose(): void }) {
  const gateway = useGateway();
  const user = useSessionUser();
  const [code, setCode] = useState('');
  const { state, busy, save } = useSave();

  async function submit() {
    const write = () => (leaving ? removeTeam(gateway, user, leaving) : addCoachCode(gateway, user, code));
    if (await save(write)) onClose();
  }

  return (
    <SmallDialog
      open
      title="My Coach-Code"
      onClose={onClose}
      onSubmit={submit}
      actions={
        <>
          <Button variant="outlined" onClick={onClose}>
            Cancel
          </Button>
          <Button type="submit" variant="contained" color={leaving ? 'error' : undefined} loading={busy}>
            {leaving ? 'Remove' : 'Save'}
          </Button>
        </>
      }
    >
      <Typography variant="h6" component="h3" sx={{ marginBottom: 1.5 }}>
        {leaving ? `Remove Coach-Code: ${leaving}` : AUTH_TEXTS.question_code}
      </Typography>
      {leaving ? (
        <Typography>
          Please confirm to remove you from the team: <b>{leaving}</b>
        </Typography>
      ) : (
        <CodeField value={code} onChange={setCode} />
      )}
      {leaving && busy && (
        <Typography color="textSecondary">Removing you from the team: {leaving} ...</Typography>
      )}
      <SaveStatus state={state} />
    </SmallDialog>
  );
}

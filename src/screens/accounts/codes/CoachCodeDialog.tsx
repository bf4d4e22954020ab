import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { EditDialog } from '@/core/widgets/dialogs/EditDialog';
import { AUTH_TEXTS } from '../authTexts';
import { CodeField } from '../fields/CodeField';
import { addCoachCode } from './addCoachCode';
import { removeTeam } from './removeTeam';

/** Takes a new code or, given `leaving`, confirms that the person leaves that team. It closes once that is stored. */
export function CoachCodeDialog({ leaving, onClose }: { leaving?: string; onClose(): void }) {
  const gateway = useGateway();
  const user = useSessionUser();
  const [code, setCode] = useState('');

  return (
    <EditDialog
      title="My Coach-Code"
      saveLabel={leaving && 'Remove'}
      savingText={leaving && `Removing you from the team: ${leaving} ...`}
      isLoss={Boolean(leaving)}
      onSave={() => (leaving ? removeTeam(gateway, user, leaving) : addCoachCode(gateway, user, code))}
      onClose={onClose}
    >
      <Typography variant="h6" component="h3">
        {leaving ? `Remove Coach-Code: ${leaving}` : AUTH_TEXTS.question_code}
      </Typography>
      {leaving ? (
        <Typography>
          Please confirm to remove you from the team: <b>{leaving}</b>
        </Typography>
      ) : (
        <CodeField value={code} onChange={setCode} />
      )}
    </EditDialog>
  );
}

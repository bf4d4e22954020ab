import TextField from '@mui/material/TextField';
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { EditDialog } from '@/core/widgets/dialogs/EditDialog';
import { changeUsername } from './accountDeeds';

export function UsernameDialog({ onClose }: { onClose(): void }) {
  const gateway = useGateway();
  const user = useSessionUser();
  const [username, setUsername] = useState(user.username ?? '');
  return (
    <EditDialog title="Username" onSave={() => changeUsername(gateway, user, username)} onClose={onClose}>
      <TextField
        autoFocus
        label="First Name / Nickname"
        value={username}
        onChange={(event) => setUsername(event.target.value)}
      />
    </EditDialog>
  );
}

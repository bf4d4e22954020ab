/*
 * Asks for a new address and the current password and hands both to `changeEmail`, which does the
 * checking. The sentence it resolves with goes to `onDone`, so that the panel can show it once
 * this dialog is closed.
 */
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { EditDialog } from '@/core/widgets/dialogs/EditDialog';
import { EmailField } from '@/screens/accounts/fields/EmailField';
import { changeEmail, generatedPassword } from './accountDeeds';
import { CurrentPasswordField } from './CurrentPasswordField';

export function EmailDialog({ onDone, onClose }: { onDone(outcome: string): void; onClose(): void }) {
  const gateway = useGateway();
  const user = useSessionUser();
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState(generatedPassword(user));
  // A rejection skips `onDone` and is passed on to the edit dialog. A refusal such as "Old and new
  // email are the same!" thus does not turn up in the panel as an outcome.
  const save = () => changeEmail(gateway, user, password, email).then(onDone);

  return (
    <EditDialog title="Change Email Address" onSave={save} onClose={onClose}>
      <Typography>
        Current Email: <br />
        <b>{user.email}</b>
      </Typography>
      <EmailField autoFocus placeholder="New Email" autoComplete="email" value={email} onChange={setEmail} />
      <CurrentPasswordField value={password} onChange={setPassword} />
      {generatedPassword(user) && (
        <Typography color="textSecondary">
          You have no password of your own yet. Best choose one first: you will need it to log in with the new
          address.
        </Typography>
      )}
    </EditDialog>
  );
}

/*
 * Changes a password against the old one, and offers a recovery mail to those who have forgotten
 * it. The two actions are kept apart: the edit dialog runs the change, while the recovery line has
 * its own saving state and status. Sending the mail therefore leaves the typed passwords and the
 * dialog as they are.
 */
import Link from '@mui/material/Link';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { doPasswordReset } from '@/core/data/gateway/accounts';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useSave } from '@/core/data/useSave';
import { EditDialog } from '@/core/widgets/dialogs/EditDialog';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import { PasswordField } from '@/screens/accounts/fields/PasswordField';
import { changePassword, generatedPassword } from './accountDeeds';
import { CurrentPasswordField } from './CurrentPasswordField';

export function PasswordDialog({ onDone, onClose }: { onDone(outcome: string): void; onClose(): void }) {
  const gateway = useGateway();
  const user = useSessionUser();
  const [password, setPassword] = useState(generatedPassword(user));
  const [chosen, setChosen] = useState('');
  const save = () => changePassword(gateway, user, password, chosen).then(onDone);
  const { email = '' } = user;
  // One of three signs is enough to hide the recovery line: the flag on the record, a generated
  // password, or an address with "anonymous" in it, as unlinking the only sign-in stores it. The
  // default for `email` above lets the last test run without an address.
  const isTester = user.anonymousSignup || generatedPassword(user) || email.includes('anonymous');

  return (
    <EditDialog title="Change password" onSave={save} onClose={onClose}>
      <CurrentPasswordField placeholder="Old Password" value={password} onChange={setPassword} />
      <PasswordField
        name="newPassword"
        placeholder="New Password"
        autoComplete="new-password"
        value={chosen}
        onChange={setChosen}
      />
      {!isTester && <Recovery email={email} />}
    </EditDialog>
  );
}

/**
 * A button inside a form submits it unless told otherwise, so `type="button"` is what keeps this
 * link from starting the password change.
 */
function Recovery({ email }: { email: string }) {
  const gateway = useGateway();
  const { state, save } = useSave();
  return (
    <div>
      <Typography>
        Forgot password?{' '}
        <Link
          component="button"
          type="button"
          underline="always"
          sx={{ font: 'inherit', verticalAlign: 'baseline' }}
          onClick={() => save(() => doPasswordReset(gateway, email))}
        >
          Send recovery email
        </Link>
      </Typography>
      <SaveStatus state={state} savedText={`An email will be sent to: ${email}`} />
    </div>
  );
}

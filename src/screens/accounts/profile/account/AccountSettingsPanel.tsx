import AppleIcon from '@mui/icons-material/Apple';
import FacebookIcon from '@mui/icons-material/Facebook';
import GoogleIcon from '@mui/icons-material/Google';
import TwitterIcon from '@mui/icons-material/Twitter';
import Alert from '@mui/material/Alert';
import Button from '@mui/material/Button';
import { type ReactNode, useState } from 'react';
import { checkAuthProvider } from '@/core/data/gateway/accounts';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { cutName } from '@/core/data/user/names';
import { SettingsCard } from '@/core/widgets/settings/SettingsCard';
import { SettingsRow } from '@/core/widgets/settings/SettingsRow';
import { generatedPassword } from './accountDeeds';
import { DeleteAccountDialog } from './DeleteAccountDialog';
import { EmailDialog } from './EmailDialog';
import { PasswordDialog } from './PasswordDialog';
import { UnlinkDialog } from './UnlinkDialog';
import { UsernameDialog } from './UsernameDialog';

const SOCIAL_PROVIDERS = [
  { id: 'google.com', name: 'Google', Logo: GoogleIcon },
  { id: 'apple.com', name: 'Apple', Logo: AppleIcon },
  { id: 'facebook.com', name: 'Facebook', Logo: FacebookIcon },
  { id: 'twitter.com', name: 'Twitter', Logo: TwitterIcon },
];

export function AccountSettingsPanel() {
  const user = useSessionUser();
  // Read at each drawing: the providers change only in a dialog, whose closing draws the card anew.
  const providers = checkAuthProvider(useGateway());
  const hasPassword = providers.includes('password') || generatedPassword(user) !== '';
  const [dialog, setDialog] = useState<ReactNode>();
  const [outcome, setOutcome] = useState('');

  const close = () => setDialog(undefined);
  const opens = (opened: ReactNode) => () => setDialog(opened);

  return (
    <SettingsCard>
      <SettingsRow
        label="Username:"
        value={cutName(user.username)}
        onClick={opens(<UsernameDialog onClose={close} />)}
      />
      {hasPassword && (
        <SettingsRow
          label="Password:"
          value="*****"
          onClick={opens(<PasswordDialog onDone={setOutcome} onClose={close} />)}
        />
      )}
      <SettingsRow
        label="Email:"
        value={user.email}
        onClick={hasPassword ? opens(<EmailDialog onDone={setOutcome} onClose={close} />) : undefined}
      />
      {SOCIAL_PROVIDERS.filter(({ id }) => providers.includes(id)).map(({ id, name, Logo }) => (
        <SettingsRow
          key={id}
          label={`Delete Account, Data & ${name} Sign-in:`}
          value={<Logo titleAccess={`Sign in with ${name}`} sx={{ display: 'block' }} />}
          onClick={opens(<UnlinkDialog providerId={id} onClose={close} />)}
        />
      ))}
      {outcome && (
        <Alert onClose={() => setOutcome('')} sx={{ marginBlock: 1, overflowWrap: 'anywhere' }}>
          {outcome}
        </Alert>
      )}
      {providers.length === 1 && providers[0] === 'password' && (
        <Button
          variant="outlined"
          color="error"
          sx={{ display: 'flex', margin: '16px auto 8px' }}
          onClick={opens(<DeleteAccountDialog onClose={close} />)}
        >
          Delete Account & Data
        </Button>
      )}
      {dialog}
    </SettingsCard>
  );
}

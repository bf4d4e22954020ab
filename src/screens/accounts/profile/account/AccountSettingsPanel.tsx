/*
 * Lists the sign-in methods and personal data of an account and opens the dialog that changes or
 * ends each. The providers reported by the gateway, together with a generated password, decide
 * which rows appear and which can be clicked. One state holds the open dialog, so there is at most
 * one at a time. The password and email dialogs also hand back a sentence, which stays in an alert
 * here after they are gone.
 */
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
import { SOCIAL_PROVIDERS } from '@/core/socialProviders';
import { SettingsCard } from '@/core/widgets/settings/SettingsCard';
import { SettingsRow } from '@/core/widgets/settings/SettingsRow';
import { generatedPassword } from './accountDeeds';
import { DeleteAccountDialog } from './DeleteAccountDialog';
import { EmailDialog } from './EmailDialog';
import { PasswordDialog } from './PasswordDialog';
import { UnlinkDialog } from './UnlinkDialog';
import { UsernameDialog } from './UsernameDialog';

/**
 * An `id` with `.com` added is the provider's name as the gateway reports it: `google` stands for
 * `google.com`. The rows appear in this order.
 */
const LINKED = [
  { id: 'google', name: 'Google', Logo: GoogleIcon },
  { id: 'apple', name: 'Apple', Logo: AppleIcon },
  { id: 'facebook', name: 'Facebook', Logo: FacebookIcon },
  { id: 'twitter', name: 'Twitter', Logo: TwitterIcon },
];

export function AccountSettingsPanel() {
  const user = useSessionUser();
  // Read at each drawing: the providers change only in a dialog, whose closing draws the card anew.
  const providers = checkAuthProvider(useGateway());
  // A generated password counts as one, even if the gateway does not list `password`. The email
  // dialog needs the current password too, so without any the email row shows the address but
  // cannot be clicked.
  const hasPassword = providers.includes('password') || generatedPassword(user) !== '';
  const [dialog, setDialog] = useState<ReactNode>();
  const [outcome, setOutcome] = useState('');

  const close = () => setDialog(undefined);
  // The dialog element is built while the card is drawn and merely stored by the click, so its
  // props are those of that drawing.
  const opens = (opened: ReactNode) => () => setDialog(opened);

  /** Without its only sign-in an account could never be opened or deleted again, so it goes along. */
  function ending(linked: string, name: string) {
    // The search also narrows the plain string to a known social provider. With only `google.com`
    // linked, a match leads to deleting the account; with `password` and `google.com` the count is
    // 2, so the same row just unlinks. An id not found there leads to unlinking even if it is the
    // only sign-in.
    const id = SOCIAL_PROVIDERS.find((provider) => provider === linked);
    return id && providers.length === 1 ? (
      <DeleteAccountDialog provider={{ id, name }} onClose={close} />
    ) : (
      <UnlinkDialog providerId={`${linked}.com`} onClose={close} />
    );
  }

  // The button at the end needs the password as the one and only provider. With a social sign-in
  // linked besides, that one has to be unlinked through its row before the button appears.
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
      {LINKED.filter(({ id }) => providers.includes(`${id}.com`)).map(({ id, name, Logo }) => (
        <SettingsRow
          key={id}
          label={`Delete Account, Data & ${name} Sign-in:`}
          value={<Logo titleAccess={`Sign in with ${name}`} sx={{ display: 'block' }} />}
          onClick={opens(ending(id, name))}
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

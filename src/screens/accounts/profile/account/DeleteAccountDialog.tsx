/*
 * Deletes an account in two submits of one form: the first only asks for certainty, the second
 * deletes and leads to the sign-in page. An account with a password proves itself with that, one
 * without by signing in at its provider again, and the `provider` prop chooses between the two. On
 * success the dialog is not closed by itself, since the navigation takes the whole page away.
 */
import Typography from '@mui/material/Typography';
import { useEffect, useState } from 'react';
import { useNavigate } from 'react-router';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionStore } from '@/core/data/session/SessionContext';
import { delayDeparture, leave } from '@/core/data/session/signOut';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useSave } from '@/core/data/useSave';
import { ROUTES } from '@/core/routes';
import type { SocialProvider } from '@/core/socialProviders';
import { SmallDialog } from '@/core/widgets/dialogs/SmallDialog';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import { FAREWELLS } from '@/screens/accounts/farewells';
import { usePreparedWindows } from '@/screens/accounts/signIn/usePreparedWindows';
import { deleteAccount, generatedPassword } from './accountDeeds';
import { CurrentPasswordField } from './CurrentPasswordField';
import { LossButtons } from './LossButtons';

interface Props {
  /** The only sign-in of an account without a password. */
  provider?: { id: SocialProvider; name: string };
  onClose(): void;
}

export function DeleteAccountDialog({ provider, onClose }: Props) {
  const gateway = useGateway();
  // Called in both cases, because a hook may not stand behind a condition. The second argument
  // tells whether a provider will be asked at all.
  usePreparedWindows(gateway, provider !== undefined);
  const session = useSessionStore();
  const navigate = useNavigate();
  const { state, busy, save } = useSave();
  // The record is consulted for the first drawing only, so a later change of the user does not
  // overwrite what was typed.
  const [password, setPassword] = useState(generatedPassword(useSessionUser()));
  const [isSure, setSure] = useState(false);
  // Before the account goes, its record tells that it is gone. Should that be all, the person must be able to go on.
  useEffect(delayDeparture, []);

  // While the deletion runs, a "no" would be a false comfort.
  const close = () => busy || onClose();

  // The order counts. A refused deletion throws on the first line, before the session is touched.
  // `leave` is started next but awaited last, so the way to the sign-in page does not wait for it.
  // `replace` keeps the back button from leading to the settings of an account that is gone.
  async function deleteAndLeave() {
    const outcome = await deleteAccount(gateway, { password, provider: provider?.id });
    const left = leave(gateway, session, `${outcome} ${FAREWELLS.own}`);
    await navigate(ROUTES.SIGN_IN, { replace: true });
    await left;
  }

  const lastStep = provider
    ? `Okay! Please press delete account, and sign in with ${provider.name} once more`
    : 'Okay! Please add your password and press delete account';
  // Confirming swaps the question for the last instruction and, without a provider, brings up the
  // password field. The form then submits a second time through the same button.
  return (
    <SmallDialog
      open
      title="Delete Account"
      onClose={close}
      onSubmit={() => (isSure ? save(deleteAndLeave) : setSure(true))}
      actions={
        <LossButtons yes="Yes! Delete Account and All Data" no="NO! DO NOT DELETE" busy={busy} onNo={close} />
      }
    >
      <Typography aria-live="polite" color="error" sx={{ marginBottom: 2 }}>
        {isSure
          ? lastStep
          : 'Are you sure that you want to delete this account with all the history for now and forever????'}
      </Typography>
      {isSure && !provider && <CurrentPasswordField autoFocus value={password} onChange={setPassword} />}
      {/* Who takes long at the provider is not waiting for the connection. */}
      <SaveStatus state={provider && state.status === 'waiting' ? { status: 'saving' } : state} />
    </SmallDialog>
  );
}

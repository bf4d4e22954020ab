import Button from '@mui/material/Button';
import LinearProgress from '@mui/material/LinearProgress';
import Typography from '@mui/material/Typography';
import { useStore } from 'zustand';
import { signOutPrompt } from '@/core/data/session/signOut';
import { SmallDialog } from '@/core/widgets/dialogs/SmallDialog';

const TEXTS = {
  anonymous:
    'We only made up an email address for this account. Once you sign out, nobody can open it again. To keep it, first add your own email address and a password: in your profile, under “Account, Data & Credentials”.',
  unlinked: 'This account has no sign-in method left. Once you sign out, nobody can open it again.',
  sending: 'Saving your last changes before you go …',
  unsent:
    'Some of your changes are still waiting for the connection. If you sign out now, they will be lost.',
};

export function SignOutDialog() {
  const prompt = useStore(signOutPrompt);
  if (!prompt) return null;
  const stay = () => prompt.answer(false);
  const isQuestion = prompt.kind !== 'sending';

  return (
    <SmallDialog
      open
      onClose={stay}
      title={isQuestion ? 'Sign out?' : 'Signing out'}
      actions={
        <>
          {isQuestion && (
            <Button variant="outlined" color="error" onClick={() => prompt.answer(true)}>
              Sign out anyway
            </Button>
          )}
          <Button onClick={stay}>Stay signed in</Button>
        </>
      }
    >
      <Typography role="status">{TEXTS[prompt.kind]}</Typography>
      {!isQuestion && <LinearProgress aria-label="Saving" sx={{ marginTop: 2 }} />}
    </SmallDialog>
  );
}

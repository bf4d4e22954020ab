/*
 * Removes one linked sign-in method. If it is the only one, the first submit just brings up the
 * warning that the account will become anonymous, and the second one unlinks; otherwise the first
 * submit does it. Once saved, a single close button replaces the two answers, so that the result
 * can be read.
 */
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { checkAuthProvider } from '@/core/data/gateway/accounts';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSave } from '@/core/data/useSave';
import { SmallDialog } from '@/core/widgets/dialogs/SmallDialog';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import { unlinkProvider } from './accountDeeds';
import { LossButtons } from './LossButtons';

/** Asks twice before an account loses its only sign-in. */
export function UnlinkDialog({ providerId, onClose }: { providerId: string; onClose(): void }) {
  const gateway = useGateway();
  const { state, busy, save } = useSave();
  // Counted once, at opening. After one of two methods is unlinked a fresh count would give 1, and
  // the text would speak of anonymizing an account that still has a sign-in.
  const [isOnlyOne] = useState(checkAuthProvider(gateway).length === 1);
  const [isSure, setSure] = useState(false);

  async function proceed() {
    if (isOnlyOne && !isSure) return setSure(true);
    await save(() => unlinkProvider(gateway, providerId));
    // Takes the warning away after the try. Should the only sign-in still be there, a further try
    // has to be confirmed again.
    setSure(false);
  }

  return (
    <SmallDialog
      open
      title="Sign-in Method"
      onClose={onClose}
      onSubmit={proceed}
      actions={
        state.status === 'saved' ? (
          <Button onClick={onClose}>Close</Button>
        ) : (
          <LossButtons yes="Yes! Unlink Account" no="NO! DO NOT UNLINK ACCOUNT!" busy={busy} onNo={onClose} />
        )
      }
    >
      <Typography sx={{ fontWeight: 700 }}>
        {isOnlyOne ? 'Unlink & anonymize' : 'Unlink'} to delete account from: {providerId}
      </Typography>
      {isSure && (
        <Typography role="alert" color="error" sx={{ marginTop: 1 }}>
          Okay! You can unlink and delete your account now
          <br />
          Your account will be converted to an anonymous account
        </Typography>
      )}
      <SaveStatus state={state} savedText="Sign-in method unlinked!" />
    </SmallDialog>
  );
}

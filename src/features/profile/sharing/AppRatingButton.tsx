import Button from '@mui/material/Button';
import { useEffect, useState } from 'react';
import { serverTimestamp, update } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useSave } from '@/core/data/useSave';
import { attempt, attemptOnPhone } from '@/core/platform/attempt';
import { prepareRating } from '@/core/platform/phone/prepareRating';

/** Opens the store's rating. Shows only on a phone that has the plugin for it. */
export function AppRatingButton() {
  const gateway = useGateway();
  const { uid } = useSessionUser();
  const { busy, save } = useSave();
  const [plugin, setPlugin] = useState<{ prompt: Awaited<ReturnType<typeof prepareRating>> }>();

  useEffect(() => {
    void attemptOnPhone('prepare the rating', async () => setPlugin({ prompt: await prepareRating() }));
  }, []);
  if (!plugin) return null;

  const rate = () =>
    attempt('ask for a rating', async () => {
      const { negativeFeedback } = await plugin.prompt();
      if (negativeFeedback)
        await update(gateway.user(uid), { ratedApp: true, ratedAppDate: serverTimestamp() });
    });
  return (
    <Button variant="contained" loading={busy} onClick={() => save(rate)}>
      App Store
    </Button>
  );
}

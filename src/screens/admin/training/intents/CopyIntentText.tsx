/*
 * Offers two buttons that run copyIntentText for one intent, and reports how many intents were
 * updated. They differ only in the overwrite flag, and share one deed for progress and result.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import type { WithId } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { IntentRecord } from '@/core/data/records/training';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { useDeed } from '@/screens/admin/frames/record/useDeed';
import { ButtonBar } from '../ButtonBar';
import { copyIntentText } from './intentWrites';

export function CopyIntentText({ intent }: { intent: WithId<IntentRecord> }) {
  const gateway = useGateway();
  const { run, busy, statusLine } = useDeed();
  // Makes a click handler rather than copying: copy(false) is called while rendering, and the
  // write starts only with the click. The count in the message is what copyIntentText returns, so
  // it appears after the work is done.
  const copy = (overwrite: boolean) =>
    oncePerTap(() => run(async () => `Updated ${await copyIntentText(gateway, intent, overwrite)} intents.`));

  return (
    <Box sx={{ marginBlock: 2 }}>
      <ButtonBar>
        <Button variant="outlined" color="secondary" onClick={copy(false)}>
          Copy IntentText Blank
        </Button>
        <Button variant="outlined" color="secondary" onClick={copy(true)}>
          Copy IntentText Overwrite
        </Button>
      </ButtonBar>
      {busy && <Typography sx={{ marginTop: 1 }}>Start copying Intent Text and Program...</Typography>}
      {statusLine}
    </Box>
  );
}

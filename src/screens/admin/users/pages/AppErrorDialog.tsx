/*
 * Shows a single log entry in a side dialog and lets staff delete it. The entry comes in whole as
 * a prop, so nothing is read here; the gateway serves the deletion alone. Once the deletion is
 * done, the dialog closes itself through the host's onClose.
 */
import Typography from '@mui/material/Typography';
import { documentIn, remove, type WithId } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { AppErrorRecord } from '@/core/data/records/appError';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { SettingsCard } from '@/core/widgets/settings/SettingsCard';
import { cellText } from '@/screens/admin/frames/list/cellText';
import { shortDate } from '@/screens/admin/frames/list/columns';
import { DeedButton } from '@/screens/admin/frames/record/DeedButton';
import { RecordHeading } from '@/screens/admin/frames/record/RecordCards';
import type { DialogState } from '@/screens/admin/frames/record/RecordDialog';

/** One entry of the log, as it was when its row was clicked. Anybody may have written it, so all is shown as text. */
export function AppErrorDialog({ error, open, onClose }: DialogState & { error: WithId<AppErrorRecord> }) {
  const gateway = useGateway();
  // The order of the keys is the order on screen. Details can have any shape and are therefore
  // printed as JSON, so an entry without them shows a pair of quotes.
  const lines = {
    Date: shortDate(error.createdAt),
    Source: cellText(error.source),
    'Original UserId': cellText(error.userId),
    Info: cellText(error.dataPoint1) || '-',
    Error: cellText(error.errorMessage) || '-',
    Details: JSON.stringify(error.dataPoint2 ?? ''),
  };
  // An entry whose id has a single character gets no button. The key gives each entry a button of
  // its own, so the state of one deletion is not carried over to the next entry.
  const deleteButton = error.id.length > 1 && (
    <DeedButton
      key={error.id}
      color="error"
      deed={() => remove(documentIn(gateway.appErrors(), error.id))}
      onDone={onClose}
    >
      Delete
    </DeedButton>
  );

  return (
    <SideDialog open={open} onClose={onClose} title="Modify Content" actions={deleteButton}>
      <RecordHeading heading="Content" id={error.id} />
      <SettingsCard>
        {Object.entries(lines).map(([label, text]) => (
          <Typography key={label} sx={{ paddingBlock: 0.5 }}>
            <b>{label}: </b>
            {text}
          </Typography>
        ))}
      </SettingsCard>
    </SideDialog>
  );
}

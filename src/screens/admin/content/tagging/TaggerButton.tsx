/*
 * Shows the state of an item's AI tagging and starts it. The button and the waiting text take the
 * same `tagging` object, so a run started by one can show in the other.
 */
import Box from '@mui/material/Box';
import CircularProgress from '@mui/material/CircularProgress';
import Typography from '@mui/material/Typography';
import type { ContentRecord } from '@/core/data/records/content';
import { DeedButton } from '@/screens/admin/frames/record/DeedButton';
import type { Tagging } from './useTagging';

interface Props {
  id: string;
  item: ContentRecord;
  tagging: Tagging;
}

/** Red until there has been a run. */
export function TaggerButton({
  id,
  item,
  tagging,
  label = 'Generate labels and questions by AI',
}: Props & { label?: string }) {
  // The record's mark or a start known to `tagging` is enough, so the red can go before the record
  // says `analyzed`.
  const hasRun = item.analyzed === true || tagging.wasStarted(id);
  return (
    <Box sx={{ marginBlock: 1.5 }}>
      <DeedButton
        color={hasRun ? 'inherit' : 'error'}
        sx={hasRun ? { backgroundColor: 'action.selected' } : undefined}
        deed={() => tagging.start(id, true)}
      >
        {label}
      </DeedButton>
    </Box>
  );
}

/**
 * The element stays in place while it is empty, because screen readers announce a text that
 * appears inside an existing status region.
 */
export function WaitingText({ id, item, tagging }: Props) {
  return (
    <Typography role="status" sx={{ color: 'errorText' }}>
      {tagging.isWaiting(id, item) && 'Please wait 2 minutes until data is generated!'}
    </Typography>
  );
}

export function TaggerSpinner() {
  return (
    <CircularProgress
      aria-label="AI analyzed!"
      title="AI analyzed!"
      color="error"
      size={18}
      sx={{ flex: 'none' }}
    />
  );
}

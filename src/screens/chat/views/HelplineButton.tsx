import OpenInNewIcon from '@mui/icons-material/OpenInNew';
import Button from '@mui/material/Button';
import { openExternal } from '@/core/platform/openExternal';
import { pointsToHelp } from '@/features/conversation/distress';
import { useChatState } from '../screen/ChatContext';
import { endedUnheard, missedNow } from '../session/chatView';

/** Whom the coach has pointed to help, or could not hear, need not copy the address. */
export function HelplineButton() {
  const isOffered = useChatState(
    (state) => state.messages.some(pointsToHelp) || missedNow(state) || endedUnheard(state),
  );
  if (!isOffered) return null;
  return (
    <Button
      variant="contained"
      color="secondary"
      endIcon={<OpenInNewIcon />}
      onClick={() => openExternal('https://findahelpline.com')}
    >
      Find a helpline
    </Button>
  );
}

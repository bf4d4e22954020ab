import OpenInNewIcon from '@mui/icons-material/OpenInNew';
import Button from '@mui/material/Button';
import { openExternal } from '@/core/platform/openExternal';
import { pointsToHelp } from '@/features/conversation/distress';
import { useChatState } from '../screen/ChatContext';

/** Whom the coach has pointed to help need not copy the address from its words. */
export function HelplineButton() {
  const isPointedToHelp = useChatState(({ messages }) => messages.some(pointsToHelp));
  if (!isPointedToHelp) return null;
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

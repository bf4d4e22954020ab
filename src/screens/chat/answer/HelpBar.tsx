import OpenInNewIcon from '@mui/icons-material/OpenInNew';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import { openExternal } from '@/core/platform/openExternal';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { isInDanger, namesHelp } from '@/features/conversation/distress';
import { useChat, useChatState } from '../screen/ChatContext';
import { useConnectionTrouble } from '../screen/useConnectionTrouble';
import { endedUnheard, hasEnded, missedNow } from '../session/chatView';
import { sendAnswer } from '../turns/sendAnswer';

/**
 * Always in sight once the coach has named help, or could not hear. Whoever was in danger ends that here, by a button that
 * no line of the coach has to bring.
 */
export function HelpBar() {
  const chat = useChat();
  const isOffered = useChatState(
    (state) => state.messages.some(namesHelp) || Boolean(missedNow(state)) || endedUnheard(state),
  );
  const isDangerous = useChatState(({ messages, dialogue }) => isInDanger(messages) && !hasEnded(dialogue));
  const takesAnswer = useChatState((state) => state.takesAnswer);
  const isOffline = Boolean(useConnectionTrouble());
  if (!isOffered) return null;

  return (
    <Box
      role="group"
      aria-label="Help"
      sx={{
        display: 'flex',
        flexWrap: 'wrap',
        justifyContent: 'center',
        gap: 1,
        padding: 1,
        borderTop: 1,
        borderColor: 'hairline',
      }}
    >
      <Button
        variant={isDangerous ? 'contained' : 'text'}
        color="secondary"
        endIcon={<OpenInNewIcon />}
        onClick={() => openExternal('https://findahelpline.com')}
      >
        Find a helpline
      </Button>
      {isDangerous && (
        <Button
          variant="outlined"
          color="secondary"
          disabled={!takesAnswer || isOffline}
          onClick={oncePerTap(() => sendAnswer(chat, 'I am safe'))}
        >
          I am safe
        </Button>
      )}
    </Box>
  );
}

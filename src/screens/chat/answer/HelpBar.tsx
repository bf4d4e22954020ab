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

const bar = {
  display: 'flex',
  flexWrap: 'wrap',
  justifyContent: 'center',
  gap: 1,
  padding: 1,
  borderTop: 1,
  borderColor: 'hairline',
};

/** Stays in sight from the first time that the coach names help, and whenever it could not hear. */
export function HelpBar() {
  const isInDangerNow = useChatState(({ messages }) => isInDanger(messages));
  const isUnheard = useChatState((state) => missedNow(state) || endedUnheard(state));
  const isNamed = useChatState(({ messages }) => messages.some(namesHelp));
  const hasEndedNow = useChatState(({ dialogue }) => hasEnded(dialogue));
  if (!isNamed && !isUnheard) return null;

  return (
    <Box role="group" aria-label="Help" sx={bar}>
      <Button
        {...(isInDangerNow || isUnheard
          ? { variant: 'contained', color: 'secondary' }
          : { variant: 'outlined' })}
        endIcon={<OpenInNewIcon />}
        onClick={() => openExternal('https://findahelpline.com')}
      >
        Find a helpline
      </Button>
      {isInDangerNow && !hasEndedNow && <SafeButton />}
    </Box>
  );
}

/** Nothing else ends the danger, so it needs no line of the coach that offers it. */
function SafeButton() {
  const chat = useChat();
  const takesAnswer = useChatState((state) => state.takesAnswer);
  const isOffline = Boolean(useConnectionTrouble());
  return (
    <Button
      variant="outlined"
      color="secondary"
      disabled={!takesAnswer || isOffline}
      onClick={oncePerTap(() => sendAnswer(chat, 'I am safe'))}
    >
      I am safe
    </Button>
  );
}

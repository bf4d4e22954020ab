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
import { AnswerButton } from './AnswerButton';

const bar = {
  display: 'flex',
  flexWrap: 'wrap',
  justifyContent: 'center',
  gap: 1,
  padding: 1,
  borderTop: 1,
  borderColor: 'hairline',
  // Both fit into one line of a small phone.
  '& > button': { paddingInline: { xs: 1.25, sm: 2.5 } },
};

/** Stays in sight from the first time that the coach names help, and whenever it could not hear. */
export function HelpBar() {
  const chat = useChat();
  const isInDangerNow = useChatState(({ messages }) => isInDanger(messages));
  const isUnheard = useChatState((state) => missedNow(state) || endedUnheard(state));
  const isNamed = useChatState(({ messages }) => messages.some(namesHelp));
  const hasEndedNow = useChatState(({ dialogue }) => hasEnded(dialogue));
  const takesAnswer = useChatState((state) => state.takesAnswer);
  const isOffline = Boolean(useConnectionTrouble());
  if (!isNamed && !isUnheard) return null;

  // The agent knows both by their words. Only the one ends the danger, and the other always brings the whole help.
  const answer = isInDangerNow ? 'I am safe' : 'I need help now';
  // Nobody is to wait for a coach who can't hear.
  const answerButton = !isUnheard && !isOffline && !hasEndedNow && (
    <AnswerButton disabled={!takesAnswer} onTap={() => sendAnswer(chat, answer)}>
      {answer}
    </AnswerButton>
  );
  return (
    <Box role="group" aria-label="Help" sx={bar}>
      {/* On different sides, or whoever taps for help once more would say that she is safe. */}
      {!isInDangerNow && answerButton}
      <Button
        {...(isInDangerNow || isUnheard
          ? { variant: 'contained', color: 'secondary' }
          : { variant: 'outlined' })}
        endIcon={<OpenInNewIcon />}
        onClick={oncePerTap(() => openExternal('https://findahelpline.com'))}
      >
        Find a helpline
      </Button>
      {isInDangerNow && answerButton}
    </Box>
  );
}

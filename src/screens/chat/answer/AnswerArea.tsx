/*
 * Draws the bar below the conversation and chooses its content from the chat's state. An ended
 * chat offers rating and the way home; a running one has the input field or the progress, next to
 * the speed and options buttons. Each button decides by itself whether it is offered, and acts on
 * the chat shared through the context.
 */
import FastIcon from '@mui/icons-material/FastForwardRounded';
import ProgressIcon from '@mui/icons-material/InsightsRounded';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { useNavigate } from 'react-router';
import { ROUTES } from '@/core/routes';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { isInDistress } from '@/features/conversation/distress';
import { OptionsButton } from '../options/OptionsButton';
import { useChat, useChatState } from '../screen/ChatContext';
import { useConnectionTrouble } from '../screen/useConnectionTrouble';
import { chatView, getChatResultScore, isCoachTyping, showsAtOnce } from '../session/chatView';
import { leaveForHome } from '../session/leaving';
import { hurry } from '../session/pace';
import { ChatInputField } from './ChatInputField';

/** The bars have one height, so the conversation stays put when one replaces another. */
const bar = {
  position: 'relative',
  display: 'flex',
  alignItems: 'center',
  gap: 1,
  boxSizing: 'content-box',
  minHeight: 52,
  padding: '10px 12px calc(10px + env(safe-area-inset-bottom))',
  backgroundColor: 'backTertiary',
  color: 'barText',
  borderTop: 1,
  borderColor: 'hairline',
  // Level with the field's last line, also below a phone's large microphone.
  '& > button': { alignSelf: 'end', marginBottom: '6px' },
};

export function AnswerArea() {
  const view = useChatState(chatView);
  const takesAnswer = useChatState((state) => state.takesAnswer);
  const trouble = useConnectionTrouble();

  function content() {
    // Comes before the check for trouble, so the way home remains when the connection fails after
    // the end.
    if (view === 'ended')
      return (
        <>
          <RateButton />
          <HomeButton />
        </>
      );
    // Just the content goes; the box around it stays and holds its height, so the conversation
    // does not jump.
    if (trouble || view === 'loading') return null;
    return (
      <>
        {takesAnswer ? <ChatInputField /> : <Progress />}
        <FastButton />
        <OptionsButton />
      </>
    );
  }

  return <Box sx={[bar, ({ palette }) => ({ '--focus-ring': palette.barText })]}>{content()}</Box>;
}

function RateButton() {
  const chat = useChat();
  // Not offered once the dialogue is in its feedback phase, nor when the messages show distress. A
  // dialogue that is not there yet does not prevent it.
  const isOffered = useChatState(
    ({ dialogue, messages }) => dialogue?.phase !== 'feedback' && !isInDistress(messages),
  );
  if (!isOffered) return null;
  return (
    <Button
      variant="outlined"
      color="inherit"
      onClick={() => chat.setState({ dialog: { name: 'feedback' } })}
    >
      Rate this chat
    </Button>
  );
}

function HomeButton() {
  const chat = useChat();
  const navigate = useNavigate();

  function goHome() {
    // The chat is dealt with before the route changes, while this screen is still the current one.
    leaveForHome(chat);
    navigate(ROUTES.HOME);
  }

  return (
    <Button onClick={oncePerTap(goHome)} sx={{ marginLeft: 'auto', minWidth: 120 }}>
      Home
    </Button>
  );
}

function Progress() {
  // A score of 4.2 shows as 42%. Another round counts as 0, which hides the figure and leaves the
  // icon alone.
  const score = useChatState((state) => (state.isAnotherRound ? 0 : getChatResultScore(state.dialogue)));
  return (
    <Typography
      sx={{ display: 'flex', alignItems: 'center', gap: 1, flex: 1, paddingLeft: 1, fontWeight: 700 }}
    >
      <ProgressIcon titleAccess="Reflection progress" sx={{ color: 'barAccent' }} />
      {score > 0 && `${Math.round(10 * score)}%`}
    </Typography>
  );
}

function FastButton() {
  const chat = useChat();
  // There is something to speed up just while the coach is typing, and not when the messages are
  // shown at once anyway.
  const isOffered = useChatState((state) => isCoachTyping(state) && !showsAtOnce(state));
  if (!isOffered) return null;
  return (
    <Button
      variant="outlined"
      color="inherit"
      endIcon={<FastIcon />}
      onClick={() => hurry(chat)}
      sx={{ flex: 'none' }}
    >
      Fast
    </Button>
  );
}

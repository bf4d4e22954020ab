/*
 * Fills the panel while a session is being opened or closed, with a progress display and, if there
 * is trouble, its text. A slow opening also gets a placeholder message from the coach. With
 * trouble and a dialogue at hand, that dialogue's results are shown below.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { useConnection } from '@/core/platform/connection/useConnection';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { MessageBlocks } from '@/features/conversation/messages/MessageBlocks';
import { SessionResultsCard } from '@/features/results/SessionResultsCard';
import { useTicks } from '../answer/useTicks';
import { useChatState } from '../screen/ChatContext';
import { hasEnded } from '../session/chatView';

const SLOW_OPENING_MS = 6000;
/**
 * Kept outside the component, so each render passes the same array.
 */
const PLACEHOLDER = [{ uid: 'preload_message', isCoach: true, text: ["Let's get started!"] }];

export function LoadingView({ trouble }: { trouble: string | undefined }) {
  // An ended dialogue alone is not enough: while another round is opening, the text is 'getting
  // ready' and not 'thinking'.
  const isEnded = useChatState(({ dialogue, opening }) => hasEnded(dialogue) && !opening);
  const dialogue = useChatState((state) => state.dialogue);
  // An empty list counts only once it is confirmed, so stored messages still on their way do not
  // bring up the placeholder.
  const isEmpty = useChatState(
    ({ messages, messagesConfirmed }) => messagesConfirmed && messages.length === 0,
  );
  const isOpeningSlow = useTicks(SLOW_OPENING_MS, isEmpty) > 0;
  const { speed } = useConnection();

  return (
    <>
      {isOpeningSlow && <MessageBlocks messages={PLACEHOLDER} showAvatar />}
      {/* The second click of a double click on "Chat More" lands here, and would select the page. */}
      <Box sx={{ minHeight: 200, marginBlock: '50px', userSelect: 'none' }}>
        <LoadingProgress
          type="LoadingPageAnimated"
          loadingText={isEnded ? 'thinking' : 'getting ready'}
          firebaseConnectionSpeed={speed}
          allowRefresh
        />
        {trouble && (
          <Typography role="alert" color="error" align="center">
            {trouble}
          </Typography>
        )}
      </Box>
      {trouble && dialogue && <SessionResultsCard dialogue={dialogue} showSentiments={false} />}
    </>
  );
}

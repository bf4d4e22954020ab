/*
 * Chooses what the chat panel shows from the result of chatView, the connection trouble and
 * whether the chat needs care. Loading returns early and takes the trouble text along; otherwise
 * the intro, rating, conversation or end view appears, with a header above the middle two and a
 * notice or a quote below. One speech object is obtained here and handed to whichever of these
 * four views is shown.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { useSpeech } from '@/features/conversation/speech/useSpeech';
import { useChatState } from '../screen/ChatContext';
import { useConnectionTrouble } from '../screen/useConnectionTrouble';
import { chatView, needsCare } from '../session/chatView';
import { MentorHeader } from '../tips/MentorHeader';
import { useTipsAfterReply } from '../tips/useTipsAfterReply';
import { ConversationView } from './ConversationView';
import { EndView } from './EndView';
import { IntroView } from './IntroView';
import { LoadingView } from './LoadingView';
import { RatingView } from './RatingView';
import { TopicBanner } from './TopicBanner';
import { WaitingQuote } from './WaitingQuote';

/** The view that the session's state calls for. Without a connection what was said stays readable. */
export function CoachPanel() {
  const view = useChatState(chatView);
  const trouble = useConnectionTrouble();
  const speech = useSpeech();
  const isMentorTab = useChatState(({ tab }) => tab === 'Mentor');
  const isDelicate = useChatState(needsCare);
  useTipsAfterReply();
  // The hooks all stand above this return, because React needs them in the same order on each
  // render.
  if (view === 'loading') return <LoadingView trouble={trouble} />;

  const isOnline = !trouble;
  return (
    <>
      {(view === 'rating' || view === 'conversation') &&
        !isDelicate &&
        (isMentorTab ? <MentorHeader /> : <TopicBanner />)}
      {view === 'intro' && <IntroView speech={speech} isOnline={isOnline} />}
      {view === 'rating' && <RatingView speech={speech} isOnline={isOnline} />}
      {view === 'conversation' && <ConversationView speech={speech} isOnline={isOnline} />}
      {trouble ? <TroubleNotice trouble={trouble} /> : view !== 'ended' && !isDelicate && <WaitingQuote />}
      {view === 'ended' && <EndView speech={speech} />}
    </>
  );
}

/**
 * Trouble is tested before the view, so this notice takes the place of the waiting quote and also
 * appears above an ended session.
 */
function TroubleNotice({ trouble }: { trouble: string }) {
  return (
    <Box sx={{ marginTop: 2 }}>
      <Typography role="alert" color="error" align="center">
        {trouble}
      </Typography>
      <LoadingProgress allowRefresh />
    </Box>
  );
}

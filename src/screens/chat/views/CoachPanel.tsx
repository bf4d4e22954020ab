import { isInDistress } from '@/features/conversation/distress';
import { useSpeech } from '@/features/conversation/speech/useSpeech';
import { useChatState } from '../screen/ChatContext';
import { useConnectionTrouble } from '../screen/useConnectionTrouble';
import { chatView } from '../session/chatView';
import { MentorHeader } from '../tips/MentorHeader';
import { useTipsAfterReply } from '../tips/useTipsAfterReply';
import { ConversationView } from './ConversationView';
import { EndView } from './EndView';
import { IntroView } from './IntroView';
import { LoadingView } from './LoadingView';
import { RatingView } from './RatingView';
import { TopicBanner } from './TopicBanner';
import { TroubleNotice } from './TroubleNotice';
import { WaitingQuote } from './WaitingQuote';

/** The view that the session's state calls for. Without a connection what was said stays readable. */
export function CoachPanel() {
  const view = useChatState(chatView);
  const trouble = useConnectionTrouble();
  const speech = useSpeech();
  const isMentorTab = useChatState(({ tab }) => tab === 'Mentor');
  const isDistressed = useChatState(({ messages }) => isInDistress(messages.slice(-1)));
  useTipsAfterReply();
  if (view === 'loading') return <LoadingView trouble={trouble} />;

  const isOnline = !trouble;
  return (
    <>
      {(view === 'rating' || view === 'conversation') &&
        !isDistressed &&
        (isMentorTab ? <MentorHeader /> : <TopicBanner />)}
      {view === 'intro' && <IntroView speech={speech} isOnline={isOnline} />}
      {view === 'rating' && <RatingView speech={speech} isOnline={isOnline} />}
      {view === 'conversation' && <ConversationView speech={speech} isOnline={isOnline} />}
      {trouble ? <TroubleNotice trouble={trouble} /> : view !== 'ended' && <WaitingQuote />}
      {view === 'ended' && <EndView speech={speech} />}
    </>
  );
}

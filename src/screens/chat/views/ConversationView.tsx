import Box from '@mui/material/Box';
import { useMemo, useState } from 'react';
import type { ContentItem } from '@/features/content/ContentItem';
import { isInDistress } from '@/features/conversation/distress';
import { TypingIndicator } from '@/features/conversation/messages/TypingIndicator';
import { ExampleAnswers } from '../answer/ExampleAnswers';
import { wantsMentoring } from '../answer/offers';
import { QuickActions } from '../answer/QuickActions';
import { Conversation } from '../messages/Conversation';
import { useChat, useChatState } from '../screen/ChatContext';
import type { Chat } from '../session/Chat';
import { awaitsReply, awaitsStages, isQuestionOpen } from '../session/chatView';
import { submitInspiration } from '../session/pace';
import { MentorTips } from '../tips/MentorTips';
import { useHurryOutOfSight } from '../tips/useHurryOutOfSight';
import type { ChatMessage } from '../transcript/ChatMessage';
import { changeQuestion } from '../turns/answers';
import { HelplineButton } from './HelplineButton';
import { useCoachTyping } from './useCoachTyping';
import type { ViewProps } from './ViewProps';

const MISSED_REPLY: ChatMessage = {
  uid: 'error',
  isCoach: true,
  text: ['Sorry, the connection was bad and I missed what you said...'],
  utteranceClass: ['inform'],
};

/** The running session. */
export function ConversationView({ speech, isOnline }: ViewProps) {
  const chat = useChat();
  const stored = useChatState((state) => state.messages);
  const missedReply = useChatState((state) => state.missedReply);
  const messages = useMemo(() => (missedReply ? [...stored, MISSED_REPLY] : stored), [stored, missedReply]);
  const dialogue = useChatState((state) => state.dialogue);
  const isDistressed = useChatState((state) => isInDistress(state.messages.slice(-1)));
  // Tips would be out of place.
  const isMentoring = useChatState(({ user }) => wantsMentoring(user)) && !isDistressed;
  const isMentorTab = useChatState(({ tab }) => tab === 'Mentor') && !isDistressed;
  const mayChangeQuestion = useChatState((state) => state.changeQuestionAvailable > 0);
  const isWaiting = useChatState(awaitsReply);
  const areStagesDue = useChatState(awaitsStages);
  const isOpen = useChatState(isQuestionOpen);
  const recommended = useChatState(({ tips }) => tips?.recommended);
  const typing = useCoachTyping(messages.at(-1));
  const conversation = useHurryOutOfSight();
  const [isHistoryOpen, setHistoryOpen] = useState(false);

  return (
    <>
      <div ref={conversation}>
        <Conversation
          messages={messages}
          dialogue={dialogue}
          awaitsStages={areStagesDue}
          speech={speech}
          {...typing}
          recommendations={isMentoring ? recommended : undefined}
          autoHideHistory={!isHistoryOpen}
          expandedState={setHistoryOpen}
          // The notice of a missed reply is not stored, so it can be neither rated nor changed.
          allowFeedback={!missedReply}
          allowInteraction={isMentoring && !missedReply}
          showExtraTips={isMentoring || isMentorTab}
          switchHandler={mayChangeQuestion ? () => changeQuestion(chat) : undefined}
          itemsSubmit={(items) => takeSentenceTips(chat, items)}
          contentOpened={() => chat.setState({ hesitating: true })}
          messageSubmit={(text) => submitInspiration(chat, text)}
        />
        {isWaiting && <TypingIndicator />}
      </div>
      {isDistressed && (
        <Box>
          <HelplineButton />
        </Box>
      )}
      {isOpen && isOnline && (
        <>
          <ExampleAnswers />
          {!isDistressed && <QuickActions />}
        </>
      )}
      {isMentorTab && !isWaiting && (
        <MentorTips>{isOpen && isOnline && <QuickActions label="Next steps" />}</MentorTips>
      )}
    </>
  );
}

/** Several tips that were found for a sentence of the coach become those of the question in play. */
function takeSentenceTips(chat: Chat, found: ContentItem[]) {
  const { tips } = chat.getState();
  if (tips && found.length > 1) chat.setState({ tips: { ...tips, found } });
}

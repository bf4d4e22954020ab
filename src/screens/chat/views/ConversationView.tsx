/*
 * Renders the transcript, a typing indicator and the ways to answer. State flows in through
 * selectors, and what the person does in the transcript goes back through the chat object, as a
 * state change or a call such as submitInspiration. Example answers and quick actions need an open
 * question and a working connection. A delicate chat gets neither quick actions nor mentor tips.
 */
import { useMemo, useState } from 'react';
import type { ContentItem } from '@/features/content/ContentItem';
import { TypingIndicator } from '@/features/conversation/messages/TypingIndicator';
import { ExampleAnswers } from '../answer/ExampleAnswers';
import { wantsMentoring } from '../answer/offers';
import { QuickActions } from '../answer/QuickActions';
import { Conversation } from '../messages/Conversation';
import { useChat, useChatState } from '../screen/ChatContext';
import type { Chat } from '../session/Chat';
import { awaitsReply, awaitsStages, isQuestionOpen, missedNow, needsCare } from '../session/chatView';
import { submitInspiration } from '../session/pace';
import { MentorTips } from '../tips/MentorTips';
import { useHurryOutOfSight } from '../tips/useHurryOutOfSight';
import { changeQuestion } from '../turns/answers';
import { NOTICES } from './notices';
import { useCoachTyping } from './useCoachTyping';
import type { ViewProps } from './ViewProps';

/** The running session. */
export function ConversationView({ speech, isOnline }: ViewProps) {
  const chat = useChat();
  const stored = useChatState((state) => state.messages);
  const missed = useChatState(missedNow);
  // The notice is appended to a new array for display and does not enter the state. The memo keeps
  // the array the same between renders until the stored messages or the missed flag change.
  const messages = useMemo(() => (missed ? [...stored, NOTICES.unheard] : stored), [stored, missed]);
  const firstUnheard = useChatState((state) => state.firstUnheard);
  const dialogue = useChatState((state) => state.dialogue);
  const isDelicate = useChatState(needsCare);
  const isMentoring = useChatState(({ user }) => wantsMentoring(user)) && !isDelicate;
  const isMentorTab = useChatState(({ tab }) => tab === 'Mentor') && !isDelicate;
  const mayChangeQuestion = useChatState((state) => state.changeQuestionAvailable > 0);
  const isWaiting = useChatState(awaitsReply);
  const areStagesDue = useChatState(awaitsStages);
  const isOpen = useChatState(isQuestionOpen);
  const recommended = useChatState(({ tips }) => tips?.recommended);
  // Uses the list as displayed, so after a missed reply the typing follows the notice and not the
  // last stored message.
  const typing = useCoachTyping(messages.at(-1));
  const conversation = useHurryOutOfSight();
  // Conversation reports through expandedState, and an opened history then switches
  // autoHideHistory off so that it is not folded away again.
  const [isHistoryOpen, setHistoryOpen] = useState(false);

  return (
    <>
      <div ref={conversation}>
        <Conversation
          messages={messages}
          unfoldedFrom={firstUnheard}
          dialogue={dialogue}
          awaitsStages={areStagesDue}
          speech={speech}
          {...typing}
          recommendations={isMentoring ? recommended : undefined}
          autoHideHistory={!isHistoryOpen}
          expandedState={setHistoryOpen}
          // A notice is not stored, so it can be neither rated nor changed.
          allowFeedback={!missed}
          allowInteraction={isMentoring && !missed}
          showExtraTips={isMentoring || isMentorTab}
          switchHandler={mayChangeQuestion ? () => changeQuestion(chat) : undefined}
          itemsSubmit={(items) => takeSentenceTips(chat, items)}
          contentOpened={() => chat.setState({ hesitating: true })}
          messageSubmit={(text) => submitInspiration(chat, text)}
        />
        {isWaiting && <TypingIndicator />}
      </div>
      {isOpen && isOnline && (
        <>
          <ExampleAnswers />
          {!isDelicate && <QuickActions />}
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
  // One item or none changes nothing, while three items replace found and leave recommended and
  // the other fields of tips as they were. Without tips in the state the items are dropped.
  const { tips } = chat.getState();
  if (tips && found.length > 1) chat.setState({ tips: { ...tips, found } });
}

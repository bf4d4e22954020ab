/*
 * Draws a question that is rated with a face or a slider, in up to three steps: a greeting, the
 * messages, then the input. Where a greeting is due, a typing indicator holds the place of the
 * messages until the greeting has been noted as shown on the chat and a pause has passed. Where
 * none is due, the messages come at once and carry the avatar themselves. The input needs an open
 * question and a connection.
 */
import Typography from '@mui/material/Typography';
import { useEffect, useState } from 'react';
import { chatsOf } from '@/core/data/user/counters';
import { MessageBlocks } from '@/features/conversation/messages/MessageBlocks';
import { TypingIndicator } from '@/features/conversation/messages/TypingIndicator';
import { ExampleAnswers } from '../answer/ExampleAnswers';
import { MoodFaces } from '../answer/MoodFaces';
import { exampleAnswers } from '../answer/offers';
import { RatingSlider } from '../answer/RatingSlider';
import { useChat, useChatState } from '../screen/ChatContext';
import { awaitsFirstAnswer, isQuestionOpen, showsAtOnce } from '../session/chatView';
import { noteGreetingShown } from '../session/pace';
import { ratingScaleOf } from '../transcript/ratingScaleOf';
import { useCoachTyping } from './useCoachTyping';
import { useGreeting } from './useGreeting';
import type { ViewProps } from './ViewProps';

/**
 * Milliseconds between the greeting being shown and the first message after it. The short pause
 * applies when the state shows everything at once or the user has muted the audio.
 */
const PAUSE_AFTER_GREETING_MS = { spoken: 4000, silent: 100 };

/** A question that is answered with a face or a slider, as a session's first one is. */
export function RatingView({ speech, isOnline }: ViewProps) {
  const chat = useChat();
  const messages = useChatState((state) => state.messages);
  const greeting = useGreeting();
  // Once this is false, the greeting disappears and the messages no longer wait for the pause.
  const greets = useChatState(
    (state) =>
      state.greeting !== 'skipped' && awaitsFirstAnswer(state) && state.user.dialogueStatus !== 'open',
  );
  const isGreetingOver = useGreetingOver();
  const isOpen = useChatState(isQuestionOpen);
  // These handlers belong to the last message. The greeting takes only the finish-now flag from
  // them and reports its own end, so it is not noted as the question's.
  const typing = useCoachTyping(messages.at(-1));

  return (
    <>
      {greets && (
        <MessageBlocks
          messages={greeting}
          showAvatar
          typingBotFinishTypingNow={typing.typingBotFinishTypingNow}
          typingDoneHandler={() => noteGreetingShown(chat)}
        />
      )}
      {!greets || isGreetingOver ? (
        <MessageBlocks messages={messages} showAvatar={!greets} speech={speech} {...typing} />
      ) : (
        <TypingIndicator />
      )}
      {isOpen && isOnline && <RatingInput />}
    </>
  );
}

/**
 * Turns true one pause after the greeting has stopped being due.
 */
function useGreetingOver() {
  const isShown = useChatState(({ greeting }) => greeting !== 'due');
  const isSilent = useChatState((state) => showsAtOnce(state) || state.user.muteAudio);
  // Starts as true when the greeting was shown before this view was mounted, so coming back to the
  // view does not bring the pause again.
  const [isOver, setOver] = useState(isShown);
  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => setOver(true), PAUSE_AFTER_GREETING_MS[isSilent ? 'silent' : 'spoken']);
    // Clears the timer on unmount, and also when the silence setting changes midway; the pause
    // then starts anew with the other length.
    return () => clearTimeout(timer);
  }, [isShown, isSilent]);
  return isOver;
}

function RatingInput() {
  const question = useChatState(({ messages }) => messages.at(-1));
  const user = useChatState((state) => state.user);
  // A question without a scale of its own is answered with the faces.
  const scale = ratingScaleOf(question) ?? 'mood';
  // Example answers can only take the place of a slider, never of the faces.
  if (scale !== 'mood' && exampleAnswers(question, user).length > 0) return <ExampleAnswers />;

  // The hint is for users with a chat count of 0 or 1. The slider is keyed by the question, so the
  // next question gets a fresh one and not the last position.
  return (
    <>
      {chatsOf(user) < 2 && (
        <Typography color="info" align="center" sx={{ marginTop: 2 }}>
          {scale === 'mood'
            ? 'Choose an emoji to express your mood!'
            : 'Move the slider to express your mood!'}
        </Typography>
      )}
      {scale === 'mood' ? <MoodFaces /> : <RatingSlider key={question?.uid} scale={scale} />}
    </>
  );
}

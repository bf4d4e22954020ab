/*
 * Opens with a greeting and then offers the ways into a chat. When the greeting has been typed,
 * noteGreetingShown is told; the choices appear once the greeting state is no longer 'due' and the
 * connection holds. The reminder of the last chat needs only the greeting, so it also shows
 * offline. Each choice is handed to a function that acts on the chat.
 */
import HistoryIcon from '@mui/icons-material/HistoryRounded';
import ButtonBase from '@mui/material/ButtonBase';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { shorten } from '@/core/widgets/text/shorten';
import { MessageBlocks } from '@/features/conversation/messages/MessageBlocks';
import { TopicButtons } from '@/features/plan/topics/TopicButtons';
import { AnswerButton } from '../answer/AnswerButton';
import { ButtonRow } from '../answer/ButtonRow';
import { useChat, useChatState } from '../screen/ChatContext';
import { TabIcon } from '../screen/TabIcon';
import { showsAtOnce } from '../session/chatView';
import { chooseMentor, chooseSmallTalk, confirmTopic, openTopics } from '../session/choices';
import { noteGreetingShown } from '../session/pace';
import { useGreeting } from './useGreeting';
import type { ViewProps } from './ViewProps';

const LONGEST_TITLE = 65;

/** The greeting, and the choice of what to talk about. */
export function IntroView({ speech, isOnline }: ViewProps) {
  const chat = useChat();
  const greeting = useGreeting();
  const isGreeted = useChatState((state) => state.greeting !== 'due');
  const atOnce = useChatState(showsAtOnce);

  return (
    <>
      <MessageBlocks
        messages={greeting}
        showAvatar
        speech={speech}
        typingBotFinishTypingNow={atOnce}
        typingDoneHandler={() => noteGreetingShown(chat)}
      />
      {isGreeted && <LastTime />}
      {isGreeted && isOnline && (
        <>
          <TopicButtons
            onSubmit={(changed, module) => confirmTopic(chat, changed ? module : undefined)}
            onOther={() => openTopics(chat, 'I want to change my coaching modules')}
          />
          <ButtonRow label="Other ways to chat">
            <AnswerButton quiet icon={<TabIcon tab="Mentor" />} onTap={() => chooseMentor(chat)}>
              I need Answers
            </AnswerButton>
            <AnswerButton quiet icon={<TabIcon tab="Coach" />} onTap={() => chooseSmallTalk(chat)}>
              Small Talk
            </AnswerButton>
          </ButtonRow>
        </>
      )}
    </>
  );
}

function LastTime() {
  // Without a dialogue or a last title this is an empty string, which the length test below drops.
  const title = useChatState(({ dialogue }) => dialogue?.lastTitle ?? '');
  const [isWhole, setWhole] = useState(false);
  // A title of 10 characters shows nothing, one of 11 shows the line.
  if (title.length <= 10) return null;

  // If shorten returns the title unchanged, both strings are equal and the line is a plain
  // paragraph. A cut title becomes a button; tapping it shows the whole title, which again makes
  // the strings equal and the line a paragraph. Nothing sets it back until the component is
  // mounted anew.
  const shown = isWhole ? title : shorten(title, LONGEST_TITLE);
  return (
    <Typography
      component={shown === title ? 'p' : ButtonBase}
      onClick={() => setWhole(true)}
      color="textSecondary"
      sx={{ display: 'flex', alignItems: 'start', justifyContent: 'start', gap: 1, textAlign: 'left' }}
    >
      <HistoryIcon fontSize="small" />
      Last time we talked about:&nbsp;{shown}
    </Typography>
  );
}

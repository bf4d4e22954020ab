/*
 * Shows the quick actions for the latest message and carries out the one that is tapped.
 * `quickActions` decides from the message, the tab and the user which names are offered and in
 * what order, and `ACTIONS` holds the icon and the deed for each name. `EasyWriteButton` is placed
 * after them, whatever is offered.
 */
import TellIcon from '@mui/icons-material/LightbulbOutlined';
import SkipIcon from '@mui/icons-material/SkipNextRounded';
import type { ReactNode } from 'react';
import { EasyWriteButton } from '../inspiration/EasyWriteButton';
import { useChat, useChatState } from '../screen/ChatContext';
import { TabIcon } from '../screen/TabIcon';
import type { Chat } from '../session/Chat';
import { submitInspiration } from '../session/pace';
import { sendAnswerInTab, skipQuestion } from '../turns/answers';
import { sendAnswer } from '../turns/sendAnswer';
import { AnswerButton } from './AnswerButton';
import { ButtonRow } from './ButtonRow';
import { type QuickAction, quickActions } from './offers';

/**
 * Each key is also the text on its button, while the words sent may differ: 'Tell me' sends 'Tell
 * me!'. As a `Record` it must have an entry for every `QuickAction`, or it does not compile. 'How
 * can I ' ends in a space, so that the person can type straight on.
 */
const ACTIONS: Record<QuickAction, { icon?: ReactNode; act(chat: Chat): unknown }> = {
  'How can I ...?': { act: (chat) => submitInspiration(chat, 'How can I ') },
  'Guide me': { icon: <TabIcon tab="Mentor" />, act: (chat) => sendAnswerInTab(chat, 'Mentor', 'Guide me!') },
  'Tell me': { icon: <TellIcon />, act: (chat) => sendAnswer(chat, 'Tell me!') },
  'Continue coaching': {
    icon: <TabIcon tab="Coach" />,
    act: (chat) => sendAnswerInTab(chat, 'Coach', 'Next!'),
  },
  Skip: { icon: <SkipIcon />, act: skipQuestion },
};

export function QuickActions({ label = 'Quick actions' }: { label?: string }) {
  const chat = useChat();
  const question = useChatState(({ messages }) => messages.at(-1));
  const tab = useChatState((state) => state.tab);
  const user = useChatState((state) => state.user);

  return (
    <ButtonRow label={label}>
      {quickActions(question, tab, user).map((action) => (
        <AnswerButton key={action} quiet icon={ACTIONS[action].icon} onTap={() => ACTIONS[action].act(chat)}>
          {action}
        </AnswerButton>
      ))}
      <EasyWriteButton />
    </ButtonRow>
  );
}

import type { Changes } from '@/core/data/gateway/database';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import { getUserRole } from '@/core/data/user/lifeStages';
import { isInDanger } from '@/features/conversation/distress';
import { noteExchange, resetAgent, tellAgent } from '../session/agentLine';
import type { Chat, Dialogue } from '../session/Chat';
import { passTurn, takeAnswerSoon } from '../session/pace';
import { until } from '../session/until';
import { addMessage, timezoneOf, write, writeTurn } from '../turns/chatWrites';
import { mentorNeed } from '../turns/mentorNeed';
import { noteFailing } from './followDialogue';

const FIRST_RETRY_MS = 1500;
const LONGEST_RETRY_MS = 30_000;

interface Options {
  /** Small talk rather than coaching. */
  isOpenChat?: boolean;
  /** What else changes on the dialogue with the request. */
  changes?: Changes<DialogueRecord>;
}

/** Begins a session on the dialogue, and keeps trying until the agent has opened it. It replaces none in which somebody is in danger. */
export async function requestSession(
  chat: Chat,
  { isOpenChat = false, changes }: Options = {},
): Promise<void> {
  const { dialogue, user, opening, messages } = chat.getState();
  if (!dialogue || opening || (dialogue.phase === 'running' && isInDanger(messages))) return;
  const round = chat.getState().round + 1;
  passTurn(chat);
  chat.setState({ round, opening: true, hurried: false, plusOne: true });
  write(chat, (writes) => {
    if (isOpenChat) writes.update(chat.gateway.user(user.uid), { dialogueStatus: 'open' });
    writes.update(chat.gateway.dialogue(dialogue.id), {
      ...changes,
      phase: 'session_requested',
      timezone: timezoneOf(chat),
      userRoleFilter: getUserRole(user),
    });
  });

  for (
    let pause = FIRST_RETRY_MS;
    chat.getState().round === round;
    pause = Math.min(2 * pause, LONGEST_RETRY_MS)
  ) {
    if (await noteExchange(dialogue.id, fetchOpening(chat, dialogue, isOpenChat))) break;
    noteFailing(chat, 'opening', true);
    await chat.lifetime.pause('opening', pause);
  }
  noteFailing(chat, 'opening', false);
}

/** Tells whether it needs no further try. A failed opening is not stored: it would stand in for the first question. */
async function fetchOpening(chat: Chat, dialogue: Dialogue, isOpenChat: boolean) {
  const { round } = chat.getState();
  const kind = dialogue.dialogueType === 'priming' ? 'priming' : 'reflection';
  await resetAgent(chat.gateway, dialogue);
  const reply = await tellAgent(chat.gateway, dialogue, { message: `/request_${kind}_session` });
  if (chat.getState().round !== round) return true;
  if (reply.failed || reply.text.length === 0) return false;

  const { text, utteranceClass, buttons, intents, explanation } = reply;
  if (!isOpenChat) chat.setState(mentorNeed(intents));
  let messageId = '';
  const isKept = await writeTurn(chat, (writes) => {
    messageId = addMessage(chat, writes, dialogue, { isCoach: true, text, utteranceClass, buttons });
    writes.update(chat.gateway.dialogue(dialogue.id), { currentExplanation: explanation });
  });
  if (isKept) void showOnceListed(chat, messageId);
  return isKept;
}

/** Until the opening is listed, the last message is that of the round before. */
async function showOnceListed(chat: Chat, messageId: string) {
  await until(chat, ({ messages }) => messages.findLast(({ uid }) => uid === messageId));
  chat.setState({ opening: false });
  takeAnswerSoon(chat);
}

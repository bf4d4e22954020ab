/** The person's choices of what kind of chat to have. */
import { stripValueVariant } from '@/core/data/catalogue/lookups';
import { logAnalyticsEvent } from '@/core/platform/analytics';
import { SMALL_TALK_WISH } from '@/features/conversation/smallTalkWish';
import { noteChoice } from '@/features/diary/noteChoice';
import { findDialogue } from '../opening/findDialogue';
import { requestContinue } from '../opening/requestContinue';
import { requestSession } from '../opening/requestSession';
import type { Chat, Tab } from './Chat';

/** Notes in the journal what the person asked the chat for. */
function recordWish(
  { gateway, getState }: Chat,
  question: string,
  answer: string,
  utteranceClass = 'utter_ask_help',
): void {
  noteChoice(gateway, getState().user, { question, answer, utteranceClass });
}

export async function chooseMentor(chat: Chat): Promise<void> {
  if (chat.getState().way === 'mentor') return;
  chat.setState({ way: 'mentor', tab: 'Mentor', isAnotherRound: true, greeting: 'skipped' });
  recordWish(chat, 'What do you need right now?', 'I need a mentor');
  await requestContinue(chat, true);
}

export async function chooseSmallTalk(chat: Chat): Promise<void> {
  if (chat.getState().opening) return;
  chat.setState({ way: 'guided', tab: 'Coach', greeting: 'skipped' });
  recordWish(chat, 'What do you need right now?', SMALL_TALK_WISH);
  await requestSession(chat, { isOpenChat: true });
}

/** `wish` is what the journal notes as the person's words. */
export function openTopics(chat: Chat, wish: string): void {
  chat.setState({ dialog: { name: 'topics' }, hurried: true });
  recordWish(chat, 'Are you fine with your current module?', wish);
}

/** Name and life stage are changed in the dialog of the topics too. */
export function openProfile(chat: Chat, wish: string, question: string, utteranceClass?: string): void {
  chat.setState({ dialog: { name: 'topics', profileFirst: true }, hurried: true });
  recordWish(chat, question, wish, utteranceClass);
}

/** The person has confirmed a module. Another one than before starts the session anew. */
export async function confirmTopic(chat: Chat, other?: { value: string; category?: string }): Promise<void> {
  chat.setState({ way: 'guided', greeting: 'skipped', dialog: undefined });
  if (!other) return;
  const module = stripValueVariant(other.value);
  const changes = {
    currentCategory: other.category,
    currentLeadershipQuality: module,
    todaysLeadershipQuality: module,
  };
  await requestSession(chat, { changes });
}

/** Results may stay open until the next morning, and then the morning's chat begins. */
export async function startAnotherRound(chat: Chat): Promise<void> {
  const { dialogue, opening } = chat.getState();
  if (opening) return;
  chat.setState({ way: undefined, tab: 'Coach', isAnotherRound: true, greeting: 'due', opening: true });
  if ((await findDialogue(chat)) !== dialogue?.id) return chat.setState({ givesWay: true });
  chat.setState({ opening: false });
  return requestSession(chat);
}

/** Turning to the coach in a dialogue that has had no coaching yet begins it. */
export async function selectTab(chat: Chat, tab: Tab): Promise<void> {
  chat.setState({ tab, hurried: true });
  if (tab === 'Mentor') {
    chat.setState({ hesitating: false });
    return logAnalyticsEvent('screen_view', 'PageRoutineTips');
  }
  const { dialogue, coachTabRequested, opening } = chat.getState();
  if (!dialogue || dialogue.dialogueStage?.mindset || coachTabRequested || opening) return;
  chat.setState({ way: 'guided', coachTabRequested: true });
  await requestSession(chat);
}

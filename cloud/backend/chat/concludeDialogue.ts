import { loadMessages, loadParser } from '@cloud/agents/knowledge';
import type { Parser } from '@cloud/agents/parser/createParser';
import { wordsOf } from '@cloud/agents/parser/words';
import type { Plain } from '@cloud/core/Reader';
import { wallClock } from '@cloud/core/wallClock';
import dayjs from 'dayjs';
import { stripValueVariant } from '@/core/data/catalogue/lookups';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import type { FollowUpRecord } from '@/core/data/records/followUp';
import type { JournalArchiveRecord } from '@/core/data/records/journal';
import type { UserRecord } from '@/core/data/records/user';
import { asText } from '@/core/data/storedText';
import { dateTimeText } from '@/core/platform/dates';
import { isInDistress } from '@/features/conversation/distress';
import { journalDates, journalWeekOf } from '@/features/diary/journalDates';
import { isOpen } from '@/features/goals/Goal';
import type { Backend } from '../Backend';
import type { WriteDuty } from '../Duty';
import { goalClassOf } from '../goals/classifyGoal';
import { type Exchange, exchangesOf, isInChat, isPromise } from './exchanges';
import { journalTimeOf } from './journalTimeOf';
import { recognisedIntent } from './recognisedIntent';
import { selectTips } from './selectTips';
import { joinSentiments, sentimentsOf } from './sentiments';
import { summarize } from './summarize';

const MINDSET_DAYS = 30;

interface Session {
  dialogue: Plain<DialogueRecord>;
  dialogueId: string;
  user: Plain<UserRecord>;
  /** Diary statements are left out: they are in the journal already, and some are about goals that exist. */
  answers: Exchange[];
}

/**
 * Works out the results of an ended session. A dialogue can end again after "Chat More": then the results are
 * renewed, while it is counted, and each goal and journal entry is added, only once.
 */
export const concludeDialogue: WriteDuty = {
  on: 'write',
  path: 'dialogues/{dialogueId}/postprocess/dialogueEnded',
  run(backend, { params: { dialogueId = '' }, after }) {
    const dialoguePath = `dialogues/${dialogueId}`;
    const dialogue = backend.get<DialogueRecord>(dialoguePath);
    if (!after || !dialogue || dialogue.dialogueType === 'SUPPORT') return;
    const { userId } = dialogue;
    const user = backend.get<UserRecord>(`users/${userId}`);
    if (!user) return;

    const parse = loadParser(backend);
    const messages = loadMessages(backend, { userId, dialogueId });
    const exchanges = exchangesOf(messages, parse);
    const answers = exchanges.filter(({ message }) => isInChat(message));
    const session = { dialogue, dialogueId, user, answers };
    addGoals(backend, session, parse);
    addToJournal(backend, session);
    renewMindset(backend, session);

    const results = summarize(exchanges);
    // The next greeting quotes the title. It must not lead back to a dark hour, nor pass it over for an older chat.
    const wasInDistress = isInDistress(messages.map(({ data }) => data));
    if (wasInDistress) results.title = '';
    if (results.title || wasInDistress) backend.update(`users/${userId}`, { lastTitle: results.title });
    if (!dialogue.postprocessed) {
      backend.update(`users/${userId}`, { dialogueCounter: (Number(user.dialogueCounter) || 0) + 1 });
    }
    const contentSelection = selectTips(backend, dialogue, answers);
    const contentSummary = contentSelection.map((tip) => tip.explanation?.[0] ?? tip.title ?? '');
    backend.update(dialoguePath, { ...results, contentSelection, contentSummary, postprocessed: true });
  },
};

function addGoals(backend: Backend, { dialogue, user, answers }: Session, parse: Parser) {
  const module = dialogue.currentLeadershipQuality || user.currentLeadershipQuality;
  const today = wallClock(backend.now(), user.timezone);
  const goals = backend.query<FollowUpRecord>('usersFollowUps', {
    where: [['userId', '==', dialogue.userId]],
  });
  const made = new Set<string>();
  for (const { message, answer, reading, question, questionClass } of answers.filter(isPromise)) {
    const promise = plainWords(answer);
    if (message.data.addFollowUp === false) continue;
    // The mark is on the message, so that a goal which the person deletes does not come back.
    backend.update(message.path, { addFollowUp: false });
    if (made.has(promise)) continue;
    made.add(promise);

    // Promised before, or taken from a tip in this chat, which made a goal of it at once.
    const open = goals.find(({ data }) => isOpen(data) && plainWords(asText(data.intention)) === promise);
    if (open) {
      const { createdAt, createdAtInit = createdAt } = open.data;
      backend.update(open.path, { createdAt: backend.now(), createdAtInit });
      continue;
    }
    const goal: Plain<FollowUpRecord> = {
      userId: dialogue.userId,
      createdAt: backend.now(),
      date: dateTimeText(today),
      day: dayjs(today).format('ddd'),
      message: answer,
      intention: answer,
      question,
      questionTitle: question,
      bot_utter: questionClass,
      messageId: message.id,
      leadership_category: dialogue.currentCategory || user.currentCategory || '',
      leadership_quality: module ? [stripValueVariant(module)] : [],
      intentSet: true,
      intentClass: goalClassOf(reading),
      intentUser: recognisedIntent(answer, reading),
      intentCoach: recognisedIntent(question, parse(question)),
    };
    backend.set(`usersFollowUps/${backend.newId()}`, { ...goal });
  }
}

const plainWords = (text: string) => wordsOf(text).join(' ');

function addToJournal(backend: Backend, { dialogue, dialogueId, user, answers }: Session) {
  const { userId } = dialogue;
  const windowStart = journalTimeOf({ ...dialogue, createdAt: dialogue.createdAt ?? backend.now() }, user);
  const path = `insightsWords/${userId}/archive/${journalWeekOf(windowStart)}`;
  const entries = backend.get<JournalArchiveRecord>(path)?.messages ?? [];
  const dates = journalDates(windowStart);
  const added = answers
    .filter(({ answer }) => answer.length > 2)
    .filter(({ message }) => !entries.some(({ messageId }) => messageId === message.id))
    .map(({ message, answer, question, questionClass }) => ({
      ...dates,
      userId,
      dialogueId,
      messageId: message.id,
      message: answer,
      bot_utter: questionClass,
      question,
      questionTitle: question,
    }));
  if (added.length > 0) backend.update(path, { category: 'weeklyJournal', messages: [...entries, ...added] });
}

/** The month's mindset is worked out anew each time, so a dialogue that ends again counts only once. */
function renewMindset(backend: Backend, { dialogue: { userId }, dialogueId, answers }: Session) {
  const sentiments = sentimentsOf(answers.map(({ reading }) => reading));
  backend.update(`dialogues/${dialogueId}`, { sentiments });

  const since = dayjs(backend.now()).subtract(MINDSET_DAYS, 'day').toDate();
  const recent = backend.query<DialogueRecord>('dialogues', {
    where: [
      ['userId', '==', userId],
      ['createdAt', '>=', since],
    ],
  });
  const latest = joinSentiments(
    recent.map(({ id, data }) => (id === dialogueId ? sentiments : data.sentiments)),
  );
  backend.update(`insights/${userId}`, { 'sentiments.latest': latest });
}

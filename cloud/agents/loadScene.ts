import type { Plain, Reader } from '@cloud/core/Reader';
import { shortened } from '@cloud/core/shortened';
import { wallClock } from '@cloud/core/wallClock';
import type { DialogueRecord, SessionKind } from '@/core/data/records/dialogue';
import type { FollowUpRecord } from '@/core/data/records/followUp';
import type { UserRecord } from '@/core/data/records/user';
import { asText } from '@/core/data/storedText';
import { readUser } from '@/core/data/user/readPerson';
import { isDelicate, isInDanger, isInDistress } from '@/features/conversation/distress';
import { SMALL_TALK_WISH } from '@/features/conversation/smallTalkWish';
import { isOpen } from '@/features/goals/Goal';
import { readConcern } from './concern/readConcern';
import type { Scene } from './conversation/Scene';
import {
  classesOf,
  isChatReply,
  loadLines,
  loadMessages,
  loadModule,
  loadParser,
  loadTips,
  type Message,
  sentencesOf,
} from './knowledge';
import { commandOf } from './parser/readAnswer';
import { OPENING_CLASSES } from './questionClasses';

/** Two weeks of two sessions a day. */
const REMEMBERED_MESSAGES = 420;
const QUOTED_LENGTH = 80;
const PROMISED_LATELY_MS = 36 * 60 * 60 * 1000;

/**
 * The scene of a person's turn, and the coach's stored messages of the dialogue that it belongs to. Who is not the
 * agent of one kind of session takes the dialogue's. `answer` is the id of the message that is replied to.
 */
export function loadScene(
  reader: Reader,
  agent: SessionKind | undefined,
  userId: string,
  now: Date,
  answer = '',
) {
  const record = reader.get<UserRecord>(`users/${userId}`) ?? {};
  // Coaches write into it too, so it may hold anything.
  const user = readUser(record) as Plain<UserRecord>;
  const dialogueId = user.currentDialogue;
  const stored = dialogueId ? reader.get<DialogueRecord>(`dialogues/${dialogueId}`) : undefined;
  const dialogue = stored?.userId === userId ? stored : undefined;
  const kind = agent ?? (dialogue?.dialogueType === 'reflection' ? 'reflection' : 'priming');
  const module = loadModule(reader, user);
  const messages = loadMessages(reader, { userId }, REMEMBERED_MESSAGES);
  const lately = messages.filter(isChatReply);
  const replies = lately.filter(({ data }) => data.dialogueId === dialogueId);
  const [lastReply] = replies.slice(-1);
  const ended = record[`${kind}SessionFinishedAt`];
  const lastEnd = ended instanceof Date ? ended : new Date(0);
  const choice = messages.findLast(
    ({ data }) => data.dialogueId === dialogueId && data.message && data.createdAt > lastEnd,
  );

  const criedUnheard = saidUnheard(messages.filter(({ id }) => id !== answer));
  const scene: Scene = {
    kind,
    lines: loadLines(reader),
    tips: loadTips(reader, user, dialogue?.userRoleFilter),
    parse: loadParser(reader),
    random: Math.random,
    time: wallClock(now, user.timezone),
    firstName: user.username?.split(/[@/ ]/)[0],
    lifeStage: dialogue?.userRoleFilter,
    finishedChats: user.dialogueCounter ?? 0,
    program: user.currentCategory,
    moduleKeys: module.keys,
    moduleName: module.record?.text,
    goalSuggestions: module.record?.goalSuggestions ?? [],
    // Not by the status "open": it may be left from an earlier day or from the mentor, and the first answer ends it.
    isInDanger: isInDanger(messages.map(({ data }) => data)) || criedUnheard,
    criedUnheard,
    isInConfidence: !!lastReply && isDelicate(classesOf(lastReply)),
    isSmallTalk: choice?.data.message === SMALL_TALK_WISH,
    isLaterRound: dialogue?.dialogueEnded === true,
    saidInDialogue: replies.flatMap(sentencesOf),
    classesInDialogue: replies.flatMap(classesOf),
    saidLately: lately.flatMap(sentencesOf),
    promise:
      kind === 'reflection' && !dialogue?.dialogueEnded
        ? loadPromise(reader, userId, messages, sinceLastEvening(lastEnd, now))
        : undefined,
  };
  return { scene, replies };
}

/** Whether the person has spoken of danger since the coach's last reply to her: it may have been out of reach. */
function saidUnheard(messages: Message[]) {
  const isReply = (message: Message) =>
    isChatReply(message) && classesOf(message).some((name) => !OPENING_CLASSES.includes(name));
  return messages
    .slice(messages.findLastIndex(isReply) + 1)
    .flatMap((message) => (message.data.isCoach ? [] : sentencesOf(message).join(' ')))
    .some((text) => commandOf(text) === 'needHelp' || readConcern(text) === 'danger');
}

/** The last evening chat's own promise was for today, and became a goal a moment after it. */
const sinceLastEvening = (lastEvening: Date, now: Date) =>
  new Date(Math.max(lastEvening.getTime() - 60_000, now.getTime() - PROMISED_LATELY_MS));

/** The newest promise since then. After danger or a loss nobody is asked how it went. */
function loadPromise(reader: Reader, userId: string, messages: Message[], since: Date) {
  if (isInDistress(messages.filter(({ data }) => data.createdAt >= since).map(({ data }) => data)))
    return undefined;
  const [goal] = reader
    .query<FollowUpRecord>('usersFollowUps', {
      where: [
        ['userId', '==', userId],
        ['createdAt', '>=', since],
      ],
      orderBy: ['createdAt', 'desc'],
    })
    .filter(({ data }) => data.messageId && isOpen(data));
  return goal && shortened(asText(goal.data.intention).replace(/[.!\s]+$/, ''), QUOTED_LENGTH);
}

import type { DialogueRecord, SessionKind } from '@/core/data/records/dialogue';
import type { UserRecord } from '@/core/data/records/user';
import type { Scene } from './conversation/Scene';
import {
  classesOf,
  isChatReply,
  loadLines,
  loadMessages,
  loadModule,
  loadParser,
  loadTips,
  type Reader,
  sentencesOf,
} from './knowledge';
import { OPENING_CLASSES } from './questionClasses';
import { wallClock } from './wallClock';

/** About four sessions. */
const REMEMBERED_MESSAGES = 60;

/** The scene of a person's turn, and the coach's stored messages of the dialogue that it belongs to. */
export function loadScene(reader: Reader, kind: SessionKind, userId: string, now: Date) {
  const user = reader.get<UserRecord>(`users/${userId}`) ?? {};
  const dialogueId = user.currentDialogue;
  const stored = dialogueId ? reader.get<DialogueRecord>(`dialogues/${dialogueId}`) : undefined;
  const dialogue = stored?.userId === userId ? stored : undefined;
  const module = loadModule(reader, user);
  const lately = loadMessages(reader, { userId }, REMEMBERED_MESSAGES).filter(isChatReply);
  const replies = lately.filter(({ data }) => data.dialogueId === dialogueId);

  const openings = replies.flatMap(classesOf).filter((name) => OPENING_CLASSES.includes(name));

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
    // Choosing small talk asks for a second opening. The status alone may be left from an earlier day, or come
    // from the mentor's open chat, which marks its dialogue as continued.
    isSmallTalk: user.dialogueStatus === 'open' && openings.length > 1 && dialogue?.extend !== 'running',
    isLaterRound: dialogue?.dialogueEnded === true,
    saidInDialogue: replies.flatMap(sentencesOf),
    saidLately: lately.flatMap(sentencesOf),
  };
  return { scene, replies };
}

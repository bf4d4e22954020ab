import { loadMessages, loadParser } from '@cloud/agents/knowledge';
import { exchangesOf } from '@cloud/backend/chat/exchanges';
import { followDialogue } from '@cloud/backend/chat/followDialogue';
import { summarize } from '@cloud/backend/chat/summarize';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import type { Document } from '../Document';
import { daysAgo } from '../daysAgo';
import { createReplay, type Replay } from '../past/createReplay';
import { CROWD, type Visitor } from './crowd';
import { type Exchange, LAST_CHATS, type LastChat } from './lastChats';

const DAYS_A_MESSAGE = 30 / (24 * 60 * 60);
const TIPS_KEPT = 3;

/** All its times count back from the present, so it is worked out once. */
let documents: Document[] | undefined;

/** The crowd, and the last chats of those among it who were seen most recently. */
export function crowdDocuments(standing: Document[]): Document[] {
  if (documents) return documents;
  const replay = createReplay(standing, [followDialogue]);
  for (const { uid, user } of CROWD) replay.write(`users/${uid}`, user);

  const chatters = CROWD.filter(({ user }) => user.dialogueCounter).sort((a, b) => a.lastSeen - b.lastSeen);
  for (const [index, visitor] of chatters.entries()) {
    const chat = LAST_CHATS[index];
    if (chat) holdChat(replay, visitor, chat, index % 3 === 2 ? 'reflection' : 'priming');
  }
  documents = replay.documents().filter(([path]) => /^(users|dialogues|messages)\//.test(path));
  return documents;
}

function holdChat(replay: Replay, visitor: Visitor, { said, ...outcome }: LastChat, dialogueType: string) {
  const { uid, user, lastSeen } = visitor;
  const { backend } = replay;
  const place = { userId: uid, dialogueId: `${uid}-chat` };
  const path = `dialogues/${place.dialogueId}`;
  replay.write(path, {
    userId: uid,
    coachId: 'agent',
    dialogueType,
    createdAt: daysAgo(lastSeen),
    channel: user.mobileDevice ? 'mobile' : 'browser',
    timezone: user.timezone,
    currentCategory: user.currentCategory,
    currentLeadershipQuality: user.currentLeadershipQuality,
    xpStart: user.engagementCounter,
  });
  if (outcome.timezone) replay.write(`users/${uid}`, { timezone: outcome.timezone });

  if (said) {
    const messages = said.flatMap(messagesOf);
    for (const [index, message] of messages.entries()) {
      // Only the last reply starts the duty, which catches up on all answers at once.
      const write = index === messages.length - 1 ? replay.write : backend.set;
      const createdAt = daysAgo(lastSeen - (index + 1) * DAYS_A_MESSAGE);
      write(`messages/${place.dialogueId}-${index}`, {
        ...place,
        messageFilter: 'bot',
        createdAt,
        ...message,
      });
    }
    const tips = (backend.get<DialogueRecord>(path)?.contentSelection ?? []).slice(0, TIPS_KEPT);
    replay.write(path, {
      // The fields that staff see; whole tips would make the demo data much larger.
      contentSelection: tips.map(({ contentId, title, overlap_length, leadership_category }) => ({
        contentId,
        title,
        overlap_length,
        leadership_category,
      })),
      ...(outcome.postprocessed && summarize(exchangesOf(loadMessages(backend, place), loadParser(backend)))),
    });
  }
  replay.write(path, outcome);
}

const messagesOf = ([utteranceClass, question, answer]: Exchange) => [
  { isCoach: true, text: [question], utteranceClass: [utteranceClass] },
  ...(answer ? [{ isCoach: false, text: [answer] }] : []),
];

import { concludeDialogue } from '@cloud/backend/chat/concludeDialogue';
import { followDialogue } from '@cloud/backend/chat/followDialogue';
import { classifyGoal } from '@cloud/backend/goals/classifyGoal';
import { renewWeeklyMoods } from '@cloud/backend/goals/renewWeeklyMoods';
import { dayText } from '@/core/platform/dates';
import type { Document } from '../Document';
import { DEMO_PEOPLE } from '../people';
import { accountOf } from '../users/clients';
import { CLARA } from './clara';
import { AISHA, GUSTAV, KARI } from './clients';
import { createReplay } from './createReplay';
import { JONAS } from './jonas';
import { MAYA } from './maya';
import { replayChat } from './replayChat';
import { replayGoals } from './replayGoals';
import { SAM } from './sam';

/** None of them has a chat yesterday evening: until four in the morning that would be the present one. */
const PASTS = [
  { uid: DEMO_PEOPLE.user.uid, past: MAYA },
  { uid: DEMO_PEOPLE.sixChats.uid, past: SAM },
  { uid: DEMO_PEOPLE.coachee.uid, past: JONAS },
  { uid: DEMO_PEOPLE.coach.uid, past: CLARA },
  { uid: accountOf({ name: 'Aisha Rahman' }).uid, past: AISHA },
  { uid: accountOf({ name: 'Gustav Holm' }).uid, past: GUSTAV },
  { uid: accountOf({ name: 'Kari Nilsen' }).uid, past: KARI },
];

/** Whatever these derive from a chat or a goal, the demo people have. */
const DUTIES = [followDialogue, concludeDialogue, renewWeeklyMoods, classifyGoal];

/** A replay takes a moment, and every test asks for the same day. */
const byDay = new Map<string, Document[]>();

/** The chats, goals, journals and moods that the demo people have left behind before the day of `now`. */
export function pastDocuments(standing: Document[], now: Date): Document[] {
  const documents = byDay.get(dayText(now)) ?? replayAll(standing, now);
  byDay.set(dayText(now), documents);
  return documents;
}

function replayAll(standing: Document[], now: Date) {
  const replay = createReplay(standing, DUTIES);
  for (const { uid, past } of PASTS) {
    replay.write(`users/${uid}`, { dialogueCounter: 0 });
    for (const chat of past.chats) replayChat(replay, uid, chat, now);
    replayGoals(replay, uid, past, now);
  }
  // Staff have long dealt with the training data of these chats.
  return replay.documents().filter(([path]) => !path.startsWith('agent_trainingdata/'));
}

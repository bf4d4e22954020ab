import { COMMITMENT_CLASS } from '@cloud/agents/questionClasses';
import type { PlainFields } from '@cloud/backend/Backend';
import dayjs from 'dayjs';
import { findByValue } from '@/core/data/catalogue/lookups';
import type { SessionKind } from '@/core/data/records/dialogue';
import { MODULES } from '../catalogue/catalogue';
import type { Replay } from './createReplay';
import type { PastChat } from './Past';

type Line = [utteranceClass: string, text: string];

const USUAL_MINUTE = { priming: 7 * 60 + 45, reflection: 20 * 60 + 30 };
const SECONDS_A_MESSAGE = 35;

/** The opening, then a question for each answer of a `PastChat`. */
const QUESTIONS: Record<SessionKind, [Line, Line, Line, Line]> = {
  priming: [
    ['utter_ask_energy_level', 'How is your energy this morning?'],
    ['utter_ask_mindset', 'What is on your mind as the day begins?'],
    ['utter_ask_activity', 'What would help you with that?'],
    [COMMITMENT_CLASS, 'What will you do about it?'],
  ],
  reflection: [
    ['utter_ask_satisfaction_level', 'How satisfied are you with your day?'],
    ['utter_ask_awareness', 'What stands out when you look back on today?'],
    ['utter_ask_highlight', 'What made a difference?'],
    [COMMITMENT_CLASS, 'What do you resolve to do next?'],
  ],
};
const GOODBYE: Line = ['utter_goodbye', 'Thank you for taking the time. Talk soon!'];

/** Writes what the app writes in the course of a chat. All else follows from the duties. */
export function replayChat(replay: Replay, userId: string, chat: PastChat, now: Date) {
  const [daysAgo, kind, module, measurement, answers] = chat;
  let time = dayjs(now).subtract(daysAgo, 'day').startOf('day').add(USUAL_MINUTE[kind], 'minute');
  const dialogueId = replay.backend.newId();
  const path = `dialogues/${dialogueId}`;

  function say(said: object, write: (path: string, fields: PlainFields) => void = replay.backend.set) {
    time = time.add(SECONDS_A_MESSAGE, 'second');
    replay.setTime(time.toDate());
    const message = { userId, dialogueId, createdAt: time.toDate(), messageFilter: 'bot', ...said };
    write(`messages/${replay.backend.newId()}`, message);
  }
  const ofCoach = ([name, text]: Line) => ({ isCoach: true, text: [text], utteranceClass: [name] });

  replay.write(path, {
    userId,
    coachId: 'agent',
    createdAt: time.toDate(),
    dialogueType: kind,
    phase: 'running',
    channel: 'mobile',
    currentCategory: findByValue(MODULES, module)?.category,
    currentLeadershipQuality: module,
  });
  const [opening, ...questions] = QUESTIONS[kind];
  say(ofCoach(opening));
  replay.write(path, { measurement });
  for (const [index, question] of questions.slice(0, answers.length).entries()) {
    say(ofCoach(question));
    say({ isCoach: false, text: [answers[index]] });
  }
  // Only the last reply starts the duties. They catch up on all answers at once, in a fraction of the time.
  say(ofCoach(GOODBYE), replay.write);

  const ending = { phase: 'session_ended', dialogueEnded: true };
  replay.write(path, ending);
  replay.write(`${path}/postprocess/dialogueEnded`, ending);
  replay.write(`users/${userId}`, { [`${kind}SessionFinishedAt`]: time.toDate() });
}

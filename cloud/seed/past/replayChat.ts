import { COMMITMENT_CLASS } from '@cloud/agents/questionClasses';
import dayjs from 'dayjs';
import { findByValue } from '@/core/data/catalogue/lookups';
import type { SessionKind } from '@/core/data/records/dialogue';
import { MODULES } from '../catalogue/catalogue';
import type { Replay } from './createReplay';
import type { PastChat } from './Past';
import { storeChat } from './storeChat';

type Line = [utteranceClass: string, text: string];

const USUAL_MINUTE = { priming: 7 * 60 + 45, reflection: 20 * 60 + 30 };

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
  const day = dayjs(now).subtract(daysAgo, 'day').startOf('day');
  const { say, rate, end } = storeChat(replay, {
    userId,
    dialogueId: replay.backend.newId(),
    kind,
    startedAt: day.add(USUAL_MINUTE[kind], 'minute').toDate(),
    currentCategory: findByValue(MODULES, module)?.category,
    currentLeadershipQuality: module,
  });
  const ofCoach = ([name, text]: Line) => ({ isCoach: true, text: [text], utteranceClass: [name] });
  const quietly = replay.backend.set;

  const [opening, ...questions] = QUESTIONS[kind];
  say(ofCoach(opening), quietly);
  rate(measurement);
  for (const [index, question] of questions.slice(0, answers.length).entries()) {
    say(ofCoach(question), quietly);
    say({ isCoach: false, text: [answers[index] ?? ''] }, quietly);
  }
  // Only the last reply starts the duties. They catch up on all answers at once, in a fraction of the time.
  say(ofCoach(GOODBYE));
  end();
}

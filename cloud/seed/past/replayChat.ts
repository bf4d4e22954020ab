import dayjs from 'dayjs';
import { findByValue } from '@/core/data/catalogue/lookups';
import type { SessionKind } from '@/core/data/records/dialogue';
import { goodbyeOf, lineSaying, type QuotedLine } from '../bot/quotedLines';
import { MODULES } from '../catalogue/catalogue';
import type { Replay } from './createReplay';
import type { PastChat } from './Past';
import { storeChat } from './storeChat';

const USUAL_MINUTE = { priming: 7 * 60 + 45, reflection: 20 * 60 + 30 };

/** The opening, then a question for each answer of a `PastChat`. */
const QUESTIONS: Record<SessionKind, [opening: QuotedLine, ...questions: QuotedLine[]]> = {
  priming: [
    lineSaying('How is your energy right now?'),
    lineSaying('What is on your mind as you start the day?'),
    lineSaying('Who or what could help you with that?'),
    lineSaying('Let us make it a promise to yourself. What will you do?'),
  ],
  reflection: [
    lineSaying('How satisfied are you with today?'),
    lineSaying('Which moment of today has stayed with you?'),
    lineSaying('What does that teach you for next time?'),
    lineSaying('Which small promise will you make to tomorrow’s you?'),
  ],
};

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
  const ofCoach = ([name, text]: QuotedLine) => ({ isCoach: true, text: [text], utteranceClass: [name] });
  const quietly = replay.backend.set;

  const [opening, ...questions] = QUESTIONS[kind];
  say(ofCoach(opening), quietly);
  rate(measurement);
  for (const [index, question] of questions.slice(0, answers.length).entries()) {
    say(ofCoach(question), quietly);
    say({ isCoach: false, text: [answers[index] ?? ''] }, quietly);
  }
  // Only the last reply starts the duties. They catch up on all answers at once, in a fraction of the time.
  say(ofCoach(goodbyeOf(kind)));
  end();
}

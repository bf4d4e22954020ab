/*
 * Limits the text of a vision and stores it through `changeProfile`, together with a question and
 * answer for the diary. The callback adds a history entry and a measurement to the writes it is
 * handed. `saveVision` doesn't call `fitVision`, so the caller has to pass a text that is cut
 * already.
 */
import { firstCharacters } from '@/core/data/cutText';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { documentIn, serverTimestamp } from '@/core/data/gateway/database';
import type { SessionUser } from '@/core/data/records/user';
import { writeMeasurement } from '@/core/data/user/writeMeasurement';
import { logAnalyticsEvent } from '@/core/platform/analytics';
import { changeProfile } from '../changeProfile';

export const SHORTEST_VISION = 11;
export const LONGEST_VISION = 160;

/** A text that is too long ends in dots. */
export function fitVision(text: string): string {
  // Spreading counts code points, so an emoji of two UTF-16 units counts once. A longer text
  // becomes 156 characters plus three dots, 159 in all, and a second pass leaves it unchanged.
  return [...text].length > LONGEST_VISION ? `${firstCharacters(text, LONGEST_VISION - 4)}...` : text;
}

/** Besides the record, every vision goes into the history of choices, and the day's last into the measurements. */
export async function saveVision(gateway: FirebaseGateway, user: SessionUser, vision: string): Promise<void> {
  const { uid, currentLeadershipQuality } = user;

  await changeProfile(gateway, user, {
    fields: { achievementGoal: vision, hasOwnVision: true },
    statement: {
      question: 'What is your current north star goal?',
      answer: vision,
      utteranceClass: 'utter_ask_expectations',
    },
    alongside(writes) {
      // No id is given, so a vision adds an entry instead of replacing an earlier one.
      writes.set(documentIn(gateway.userCollection(uid, 'topics')), {
        achievementGoal: vision,
        currentLeadershipQuality,
        createdAt: serverTimestamp(),
        origin: 'goalchangedialogue',
      });
      writeMeasurement(gateway, writes, {
        category: 'goals',
        question: 'New personal vision:',
        comment: vision,
        key: 'achievementGoal',
        userId: uid,
      });
    },
  });
  // Comes after the await, so a change that fails is not counted and its error reaches the caller.
  logAnalyticsEvent('goal_completion', 'GoalChangeVision');
}

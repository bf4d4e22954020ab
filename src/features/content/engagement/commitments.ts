/*
 * Turns the text of an intention into a goal of the person. The exported functions differ in their
 * message and in whether they look for an earlier goal; both end in commit, which tells the diary
 * and then writes points, own record, votes, user and goal in one batch.
 */
import {
  arrayUnion,
  batch,
  documentIn,
  getAll,
  increment,
  limit,
  query,
  serverTimestamp,
  type WithId,
  where,
} from '@/core/data/gateway/database';
import type { FollowUpRecord } from '@/core/data/records/followUp';
import { engagementFields } from '@/core/data/user/addEngagement';
import { actOn, type Reading, tellDiary, timed, writeOwnRecord } from './Reading';

/**
 * Strictly more than 15, spaces included: a text of 15 characters is refused, one of 16 passes.
 */
export const isLongEnoughToCommit = (text: string) => text.length > 15;

/** Makes a goal of an action. */
export const addAction = (reading: Reading, text: string) =>
  commit(reading, text, `I want to apply ${reading.item.title}`);

/** Brings back the goal with this text, whichever item it came from, or makes it anew. Needs a connection. */
export async function addExistingAction(reading: Reading, text: string) {
  const { gateway, user, item } = reading;
  // The text has to match exactly. Without a match goal is undefined, and commit makes a new one.
  const [goal] = await getAll(
    query(
      gateway.journeyFollowUps(),
      where('userId', '==', user.uid),
      where('intention', '==', text),
      limit(1),
    ),
  );
  await commit(reading, text, `I want to improve ${item.title}`, goal);
}

function commit(reading: Reading, intention: string, message: string, goal?: WithId<FollowUpRecord>) {
  const { gateway, user, item } = reading;
  tellDiary(reading, {
    answer: `${message}. ${intention}`,
    question: item.title,
    utteranceClass: 'utter_ask_resources_goal',
    contentId: item.id,
    category: 'activities',
  });
  // Computed once, because the same fields serve the points and a new goal, and their date also
  // stamps the archive entry of a revived one.
  const points = engagementFields(actOn(reading, { points: 2, message, intention, contentId: item.id }));
  const active = { important: true, intentionApproved: true };
  return batch(gateway, (writes) => {
    writes.set(documentIn(gateway.insightsEngagement()), points);
    writeOwnRecord(reading, writes, timed({ actions: arrayUnion(intention), bookmark: true }));
    writes.update(gateway.content(item.id), { contentVotes: increment(2) });
    writes.update(gateway.user(user.uid), { ctaText: intention, contentBookmarked: arrayUnion(item.id) });
    if (goal) {
      // An update keeps the goal's other fields. createdAt moves to now while createdAtInit holds
      // the first time: a goal made on Monday and revived on Wednesday and Friday still has Monday
      // there.
      writes.update(gateway.journeyFollowUpAction(goal.id), {
        ...active,
        createdAt: serverTimestamp(),
        createdAtInit: goal.createdAtInit ?? goal.createdAt,
        hide: false,
        failed: false,
        activityArchive: arrayUnion({ date: points.date, message }),
      });
    } else {
      // Later keys win over the spread points. An empty subtitle falls back to the standard
      // question too, not just a missing one.
      writes.set(documentIn(gateway.journeyFollowUps()), {
        ...points,
        ...active,
        message,
        question: item.subtitle || 'What is your follow up?',
        questionTitle: item.title,
      });
    }
  });
}

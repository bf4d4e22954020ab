/*
 * Writes what a person does with a content: opening, reading, answering, voting and bookmarking. A
 * deed that changes the engagement record gathers its writes in one batch, so that the record, the
 * lists on the user and the votes change together or not at all. Diary statements and dialogue
 * marks run beside that batch in the background, and their outcome does not hold it up.
 */
import { stripValueVariant } from '@/core/data/catalogue/lookups';
import {
  arrayRemove,
  arrayUnion,
  batch,
  type Changes,
  increment,
  update,
  type Writes,
} from '@/core/data/gateway/database';
import { inBackground } from '@/core/data/inBackground';
import { answerField } from '@/core/data/records/contentEngagement';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import { countsAsFilled } from '@/core/data/storedText';
import { writeEngagement } from '@/core/data/user/addEngagement';
import { actOn, type Reading, tellDiary, timed, writeOwnRecord, writePoints } from './Reading';

const MOST_RECOMMENDATIONS = 4;

export const recordOpening = (reading: Reading) =>
  batch(reading.gateway, (writes) => {
    writeOwnRecord(reading, writes, timed({ opened: true }));
    writeEngagement(reading.gateway, writes, actOn(reading, { message: `Opened: ${reading.item.title}` }));
  });

export function recordReading(reading: Reading) {
  const { id, title = '' } = reading.item;
  tellDiary(reading, { answer: `I want to learn more about ${title}` });
  // arrayUnion compares whole objects, so reading the same item twice adds one entry as long as
  // its title is unchanged.
  markDialogue(reading, { contentRead: arrayUnion({ id, title }) });
  return batch(reading.gateway, (writes) => {
    writeOwnRecord(reading, writes, timed({ read: true }));
    writeEngagement(reading.gateway, writes, actOn(reading, { message: `Read: ${title}` }));
  });
}

export const noteOpeningInDialogue = (reading: Reading) =>
  markDialogue(reading, { contentOpened: arrayUnion(reading.item.id) });

/** Outside any batch: the dialogue may have been deleted. */
function markDialogue({ gateway, user: { currentDialogue } }: Reading, marks: Changes<DialogueRecord>) {
  // A person without a current dialogue has nothing to mark, and the call ends without a write.
  if (countsAsFilled(currentDialogue))
    inBackground(gateway, update(gateway.dialogue(currentDialogue), marks), 'markDialogue');
}

export const saveAnswer = (reading: Reading, index: number, answer: string) =>
  batch(reading.gateway, (writes) =>
    writeOwnRecord(reading, writes, timed({ [answerField(index)]: answer })),
  );

/** `ownComment`, here and below, is the person's comment on the item: the points quote it. */
export function upvoteContent(reading: Reading, ownComment = '') {
  const { gateway, user, item } = reading;
  tellDiary(reading, { answer: `I am interested in ${item.title}` });
  return batch(gateway, (writes) => {
    writeOwnRecord(reading, writes, timed({ vote: 'up', type: 'vote' }));
    // Adding to one list and removing from the other in the same update keeps an item from being
    // both liked and unliked.
    writes.update(gateway.user(user.uid), {
      contentLiked: arrayUnion(item.id),
      contentUnliked: arrayRemove(item.id),
    });
    score(reading, writes, 1, ownComment);
  });
}

export function downvoteContent(reading: Reading, ownComment = '') {
  const { gateway, user, item } = reading;
  return batch(gateway, (writes) => {
    // Not wrapped in timed, so a downvote leaves the record's createdAt as it was, unlike an
    // upvote.
    writeOwnRecord(reading, writes, { vote: 'down', type: 'vote', origin: 'resources' });
    writes.update(gateway.user(user.uid), {
      contentUnliked: arrayUnion(item.id),
      contentLiked: arrayRemove(item.id),
    });
    score(reading, writes, -1, ownComment);
  });
}

export function devoteContent(reading: Reading) {
  const { gateway, user, item } = reading;
  return batch(gateway, (writes) => {
    // The record is merged, so leaving vote out would keep the old value; an empty text overwrites
    // it. No score follows, and contentVotes stays as it is.
    writeOwnRecord(reading, writes, { vote: '', type: 'vote', origin: 'resources' });
    writes.update(gateway.user(user.uid), {
      contentLiked: arrayRemove(item.id),
      contentUnliked: arrayRemove(item.id),
    });
  });
}

export function bookmarkContent(reading: Reading, ownComment = '') {
  const { gateway, user, item } = reading;
  tellDiary(reading, { answer: `I want to improve in ${item.title}` });
  return batch(gateway, (writes) => {
    writeOwnRecord(reading, writes, timed({ bookmark: true }));
    writes.update(gateway.user(user.uid), { ctaText: item.title, contentBookmarked: arrayUnion(item.id) });
    // A bookmark weighs three votes. Together with the upvote that the dialog adds, the content
    // gains 3 + 1 = 4, in two batches.
    score(reading, writes, 3, ownComment);
  });
}

export function unbookmarkContent(reading: Reading) {
  const { gateway, user, item } = reading;
  return batch(gateway, (writes) => {
    // Only the bookmark is cleared: the vote in the record and the content's votes remain, and
    // bookmarking again adds its three votes anew.
    writeOwnRecord(reading, writes, { bookmark: false, origin: 'resources' });
    writes.update(gateway.user(user.uid), { contentBookmarked: arrayRemove(item.id) });
  });
}

/** Votes for the content, and a point for the person. */
function score(reading: Reading, writes: Writes, votes: number, message: string) {
  const { id, leadershipQualitySearchTerm: foundBy = '' } = reading.item;
  // An update: a merge would revive a deleted item.
  writes.update(reading.gateway.content(id), { contentVotes: increment(votes) });
  // The points carry the module by which the item was found, with its variant stripped, in place
  // of the item's own modules that actOn would fill in.
  writePoints(reading, writes, { message, leadership_quality: [stripValueVariant(foundBy)] });
}

/** Keeps the last few items that were opened from a preview. */
export async function rememberRecommendation({ gateway, user, item }: Reading) {
  // Oldest first. With a, b, c and d kept, opening e writes b, c, d, e; with fewer than four, e is
  // simply added. An item already kept changes nothing, not even its place.
  const { contentRecommendations: kept = [] } = user;
  if (kept.includes(item.id)) return;
  await update(gateway.user(user.uid), {
    contentRecommendations:
      kept.length < MOST_RECOMMENDATIONS ? arrayUnion(item.id) : [...kept.slice(1), item.id],
  });
}

import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { documentIn, type Fields, serverTimestamp, type Writes } from '@/core/data/gateway/database';
import { inBackground } from '@/core/data/inBackground';
import type { ContentEngagementRecord } from '@/core/data/records/contentEngagement';
import type { Person } from '@/core/data/records/user';
import { unlessRefused } from '@/core/data/unlessRefused';
import { type Act, engagementFields } from '@/core/data/user/addEngagement';
import { addDiaryStatement, type DiaryStatement } from '@/features/diary/addDiaryStatement';
import type { ContentItem } from '../ContentItem';

/** A person before a content: what every deed of the library starts from. */
export interface Reading {
  gateway: FirebaseGateway;
  user: Person;
  item: ContentItem;
}

type Own = Partial<Fields<ContentEngagementRecord>>;

export function writeOwnRecord({ gateway, user, item }: Reading, writes: Writes, fields: Own) {
  writes.merge(gateway.contentBookmark(item.id, user.uid), {
    ...fields,
    contentId: item.id,
    userId: user.uid,
  });
}

/** The fields of a write that moves the record's time. */
export const timed = (fields: Own): Own => ({ ...fields, origin: 'resources', createdAt: serverTimestamp() });

/** An act on the content, filed under its program and modules. */
export const actOn = ({ user, item }: Reading, act: Omit<Act, 'userId' | 'type'> & Partial<Act>): Act => ({
  userId: user.uid,
  type: 'content',
  origin: 'resources',
  leadership_category: item.leadership_category,
  leadership_quality: item.leadership_quality,
  ...act,
});

/** The points of a vote, a bookmark or a comment. They name their content, and carry no `date`. */
export function writePoints(reading: Reading, writes: Writes, act: Parameters<typeof actOn>[1]) {
  const { gateway, item } = reading;
  const fields = engagementFields(actOn(reading, { ...act, contentId: item.id, contentTitle: item.title }));
  writes.set(documentIn(gateway.insightsEngagement()), { ...fields, date: undefined });
}

/** Outside any batch: it has to find the current dialogue first. */
export function tellDiary({ gateway, user, item }: Reading, statement: DiaryStatement) {
  const told = addDiaryStatement(gateway, user, {
    question: `What are your thoughts on: ${item.title}`,
    utteranceClass: 'utter_ask_awareness',
    category: 'content',
    ...statement,
  });
  inBackground(gateway, told, 'addDiaryStatement');
}

/** Lets a deed show as done at once. `what` names it to the person, should it be refused. */
export const carryOut = ({ gateway }: Reading, write: Promise<unknown>, what: string, undo?: () => void) =>
  unlessRefused(gateway, write, `content ${what}`, { what, undo });

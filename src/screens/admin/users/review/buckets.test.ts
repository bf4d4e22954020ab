/*
 * Pins how dialogues are sorted into buckets. The first table of cases checks one dialogue against
 * both views, the next tests check whole reviews with their order, total and oldest date, and the
 * last one checks the demo data against the buckets. Records pass through readDialogue first, so
 * its handling of odd stored values is tested along with the sorting.
 */
import { demoData } from '@cloud/seed/demoData';
import { timestampAt } from '@testing/timestampAt';
import { expect, test } from 'vitest';
import { readDialogue } from '../readRecords';
import {
  failedBucket,
  failedReview,
  type Review,
  type ReviewFilters,
  recentBucket,
  recentReview,
} from './buckets';

const NO_FILTERS: ReviewFilters = { program: 'default', module: 'default', level: 'default' };
/**
 * An empty object is enough for a stage to count as reached, since just a missing or null one does
 * not.
 */
const running = (...stages: string[]) => ({
  phase: 'running',
  dialogueStage: Object.fromEntries(stages.map((stage) => [stage, {}])),
});
/** Named a, b, c …, newest first. */
const dialogues = (...records: object[]) =>
  records.map((record, index) =>
    readDialogue({ ...record, id: 'abcdefg'[index], createdAt: timestampAt(100 - index) }),
  );
/**
 * Leaves out empty buckets but keeps the order of the tabs, so the expectations check that order
 * too. Rows a and b under "ended" read "ended=a,b".
 */
const filled = ({ buckets }: Review) =>
  [...buckets].flatMap(([tab, rows]) => (rows.length > 0 ? `${tab}=${rows.map(({ id }) => id)}` : []));

// biome-ignore format: one line a case
test.each<[object, string, string]>([
  [{ channel: 'alexa', connectionError: true }, 'alexa', 'alexa'],
  [{ connectionError: true, phase: 'session_ended' }, 'connectionError', 'connectionError'],
  [{ phase: 'created', xpStart: 9, postprocessed: true }, 'onboarding', 'followUp'],
  [{ phase: 'created', postprocessed: true, dialogueEnded: true }, 'followUp', 'followUp'],
  [{ phase: 'created', xpStart: 10 }, 'other', 'other'],
  [{ phase: 'created', lastIntentUser: 'request_change_topics', postprocessed: true }, 'followUp', 'topic'],
  [{ phase: 'session_ended_earlier', dialogueEnded: true, dialogueStage: { awareness: {} } }, 'extended', 'extended'],
  [{ phase: 'session_ended_earlier', dialogueEnded: true }, 'endedEarlier', 'endedEarlier'],
  [{ phase: 'ended' }, 'ended', 'ended'],
  [{ phase: 'session_ended' }, 'ended', 'ended'],
  [{ phase: 'session_requested', dialogueEnded: true }, 'ended', 'sessionRequestedFirst'],
  [{ phase: 'session_requested', xpStart: 20 }, 'sessionRequestedFirst', 'sessionRequestedFirst'],
  [{ phase: 'session_requested', xpStart: 30 }, 'sessionRequested', 'sessionRequestedFirst'],
  [{ phase: 'session_requested', xpStart: 31 }, 'sessionRequested', 'sessionRequested'],
  [running('mindset', 'end'), 'runningEnd', 'runningMindset'],
  [running('awareness', 'activities', 'insights'), 'runningInsights', 'running'],
  [running('awareness', 'activities'), 'runningActivities', 'running'],
  [{ ...running('mindset', 'awareness'), timezone: 'Europe/Berlin' }, 'runningAwareness', 'runningNonNative'],
  [{ ...running('mindset'), timezone: 'Europe/London' }, 'runningMindset', 'runningMindset'],
  [{ ...running(), timezone: '' }, 'running', 'runningMindset'],
  [{ phase: 'created', xpStart: '5', connectionError: 'no', dialogueStage: 'end' }, 'other', 'other'],
])('%j is "%s" among the recent and "%s" among the failed', (stored, recent, failed) => {
  const dialogue = readDialogue(stored);
  // The views part on purpose: 30 points with a requested session is "sessionRequested" among the
  // recent, where the threshold is above 20, but "sessionRequestedFirst" among the failed, where
  // it is above 30. The last case holds values of the wrong type; kept as they are, '5' would pass
  // as fewer than 10 points and 'no' as a connection error.
  expect([recentBucket(dialogue), failedBucket(dialogue)]).toEqual([recent, failed]);
});

// biome-ignore format: one line a case
test.each<[Partial<ReviewFilters>, string[], number]>([
  [{}, ['ended=a,b,c', 'followUp=d', 'other=e'], 5],
  [{ program: 'priority' }, ['ended=a,b,c', 'other=e'], 4],
  [{ level: 'pro' }, ['ended=a'], 1],
  [{ level: 'advanced' }, ['ended=a,b'], 2],
  [{ level: 'beginner' }, ['ended=c'], 1],
  [{ level: 'native' }, ['ended=b'], 1],
])('the recent view under %j', (filters, tabs, total) => {
  const review = recentReview(
    dialogues(
      { phase: 'ended', xpStart: 200 },
      { phase: 'ended', xpStart: 40, timezone: 'Europe/Dublin' },
      { phase: 'ended', xpStart: 39 },
      { phase: 'created', postprocessed: true, xpStart: 500 },
      {},
      { dialogueType: 'SUPPORT' },
    ),
    { ...NO_FILTERS, ...filters },
  );
  // The follow-up d has 500 points but is missing under "pro", because any filter drops
  // follow-ups. The program itself is not compared here, it just counts as a filter. Dialogue e
  // has no points and so is neither advanced nor beginner.
  expect(filled(review)).toEqual(tabs);
  // The date is that of e, at 100 - 4 = 96 seconds, even when the filter keeps a alone. The older
  // f does not count, as SUPPORT dialogues go first.
  expect(review).toMatchObject({ total, since: new Date(96_000) });
});

test('the failed view lists a dialogue under each reason, counts it once, and leaves out what has ended', () => {
  // Dialogue a repeats a reason and must be listed once under it. "constructor" would hit an
  // inherited property if the buckets were a plain object. The reason of c is unusable, so it
  // falls back to where the chat stopped, and e is dropped despite its reason because it has
  // ended.
  const review = failedReview(
    dialogues(
      { phase: 'running', teamAnalysisFailure: ['constructor', 'C: User annoyed', 'C: User annoyed'] },
      { phase: 'running', teamAnalysisFailure: 'C: User annoyed' },
      { phase: 'running', teamAnalysisFailure: [{}] },
      { dialogueType: 'SUPPORT', phase: 'created' },
      { phase: 'session_ended', teamAnalysisFailure: ['A: Chat too long'] },
    ),
  );
  // The fullest bucket leads. The others hold one row each and keep the order in which they were
  // created, with "other" there from the start.
  expect(filled(review)).toEqual(['C: User annoyed=a,b', 'other=d', 'constructor=a', 'runningMindset=c']);
  // Four dialogues fill five places, as a stands under two reasons. The date still comes from e,
  // which is not listed.
  expect(review).toMatchObject({ total: 4, since: new Date(96_000) });
});

test('the chats of the demo fill every bucket that can be filled', () => {
  // Takes the dialogue documents themselves and not what is stored below them.
  const stored = Object.entries(demoData('').documents ?? {}).filter(([path]) =>
    /^dialogues\/[^/]+$/.test(path),
  );
  const all = stored.map(([, fields]) => readDialogue(fields));
  const empty = [...recentReview(all, NO_FILTERS).buckets].filter(([, rows]) => rows.length === 0);
  // No row of the recent table leads to this bucket, so it stays empty whatever the demo holds. A
  // new bucket needs a demo chat to pass here.
  expect(empty.map(([tab]) => tab)).toEqual(['runningNonNative']);
  // These two exist in the failed table alone, so the recent view cannot vouch for them.
  expect([...failedReview(all).buckets.keys()]).toEqual(
    expect.arrayContaining(['topic', 'runningNonNative']),
  );
});

/** How far each chat got. The two views sort by tables that look alike, but differ in order and thresholds. */
import type { StageName } from '@/core/data/records/dialogue';
import { NATIVE_TIME_ZONES } from '@/core/platform/timezone';
import type { Dialogue } from '../readRecords';

/** The tabs of the recent view. "runningNonNative" is filled in the failed view alone. */
// biome-ignore format: from the best ending to the worst
const DIALOGUE_REVIEW_BUCKETS = [
  'ended', 'extended', 'endedEarlier',
  'runningEnd', 'runningInsights', 'runningActivities', 'runningAwareness', 'runningMindset',
  'sessionRequested', 'sessionRequestedFirst', 'onboarding', 'running', 'followUp', 'other',
  'runningNonNative', 'connectionError', 'alexa',
] as const;

type Bucket = (typeof DIALOGUE_REVIEW_BUCKETS)[number] | 'topic';
/** The first row that holds decides. */
type BucketTable = [Bucket, (dialogue: Dialogue) => unknown][];

/** Unknown points are neither above nor below any threshold. */
const xp = ({ xpStart = Number.NaN }: Dialogue) => xpStart;
const reached = (dialogue: Dialogue, stage: StageName) =>
  (dialogue.dialogueStage?.[stage] ?? undefined) !== undefined;
const runsAt = (stage: StageName) => (dialogue: Dialogue) =>
  dialogue.phase === 'running' && reached(dialogue, stage);
const hasEnded = ({ phase, dialogueEnded }: Dialogue) =>
  phase === 'ended' || phase === 'session_ended' || dialogueEnded;
const isNative = ({ timezone = '' }: Dialogue) => NATIVE_TIME_ZONES.includes(timezone);

const RECENT: BucketTable = [
  ['alexa', (chat) => chat.channel === 'alexa'],
  ['connectionError', (chat) => chat.connectionError],
  ['onboarding', (chat) => chat.phase === 'created' && xp(chat) < 10],
  ['extended', (chat) => chat.phase === 'session_ended_earlier' && reached(chat, 'awareness')],
  ['endedEarlier', (chat) => chat.phase === 'session_ended_earlier'],
  ['followUp', (chat) => chat.phase === 'created' && chat.postprocessed],
  ['ended', hasEnded],
  ['runningEnd', runsAt('end')],
  ['runningInsights', runsAt('insights')],
  ['runningActivities', runsAt('activities')],
  ['runningAwareness', runsAt('awareness')],
  ['runningMindset', runsAt('mindset')],
  ['sessionRequested', (chat) => chat.phase === 'session_requested' && xp(chat) > 20],
  ['sessionRequestedFirst', (chat) => chat.phase === 'session_requested'],
  ['running', (chat) => chat.phase === 'running'],
];

const FAILED: BucketTable = [
  ['alexa', (chat) => chat.channel === 'alexa'],
  ['connectionError', (chat) => chat.connectionError],
  ['topic', (chat) => chat.phase === 'created' && chat.lastIntentUser === 'request_change_topics'],
  ['sessionRequested', (chat) => chat.phase === 'session_requested' && xp(chat) > 30],
  ['sessionRequestedFirst', (chat) => chat.phase === 'session_requested'],
  ['extended', (chat) => chat.phase === 'session_ended_earlier' && reached(chat, 'awareness')],
  ['endedEarlier', (chat) => chat.phase === 'session_ended_earlier'],
  ['followUp', (chat) => chat.phase === 'created' && chat.postprocessed],
  ['ended', hasEnded],
  ['runningNonNative', (chat) => chat.phase === 'running' && chat.timezone && !isNative(chat)],
  ['runningMindset', (chat) => chat.phase === 'running' && !reached(chat, 'awareness')],
  ['running', (chat) => chat.phase === 'running'],
];

const bucketBy =
  (table: BucketTable) =>
  (dialogue: Dialogue): Bucket =>
    table.find(([, holds]) => holds(dialogue))?.[0] ?? 'other';

export const recentBucket = bucketBy(RECENT);
export const failedBucket = bucketBy(FAILED);

/** A level is picked out on the device, so a rare one has more dialogues read. */
export const DIALOGUE_LEVEL_FILTERS = {
  default: { text: 'All', read: 100, keeps: () => true },
  pro: { text: 'Pro Users', read: 2000, keeps: (chat: Dialogue) => xp(chat) >= 200 },
  advanced: { text: 'Advanced Users', read: 300, keeps: (chat: Dialogue) => xp(chat) >= 40 },
  beginner: { text: 'Beginner', read: 300, keeps: (chat: Dialogue) => xp(chat) < 40 },
  native: { text: 'English Natives', read: 300, keeps: isNative },
};

/** "default" stands for all. */
export interface ReviewFilters {
  program: string;
  module: string;
  level: keyof typeof DIALOGUE_LEVEL_FILTERS;
}

export interface Review {
  /** In the order of the tabs. */
  buckets: Map<string, Dialogue[]>;
  /** Each dialogue once, in however many buckets it stands. */
  total: number;
  /** The oldest that was looked at, whether it was kept or not. */
  since: Date | undefined;
}

export function recentReview(dialogues: Dialogue[], filters: ReviewFilters): Review {
  const chats = dialogues.filter(({ dialogueType }) => dialogueType !== 'SUPPORT');
  const isFiltered = Object.values(filters).some((value) => value !== 'default');
  const kept = chats
    .filter((chat) => !(isFiltered && recentBucket(chat) === 'followUp'))
    .filter(DIALOGUE_LEVEL_FILTERS[filters.level].keeps);

  const buckets = new Map<string, Dialogue[]>(DIALOGUE_REVIEW_BUCKETS.map((bucket) => [bucket, []]));
  for (const chat of kept) buckets.get(recentBucket(chat))?.push(chat);
  return { buckets, total: kept.length, since: oldest(chats) };
}

/** The unfinished ones, under each reason that staff gave them, or else where they stopped. The fullest tab leads. */
export function failedReview(dialogues: Dialogue[]): Review {
  const failed = dialogues.filter((dialogue) => failedBucket(dialogue) !== 'ended');
  const buckets = new Map<string, Dialogue[]>([['other', []]]);
  for (const dialogue of failed) {
    const reasons = new Set(dialogue.teamAnalysisFailure?.filter(Boolean));
    for (const bucket of reasons.size > 0 ? reasons : [failedBucket(dialogue)]) {
      buckets.set(bucket, [...(buckets.get(bucket) ?? []), dialogue]);
    }
  }
  const byCount = [...buckets].sort(([, a], [, b]) => b.length - a.length);
  return { buckets: new Map(byCount), total: failed.length, since: oldest(dialogues) };
}

function oldest(dialogues: Dialogue[]) {
  const times = dialogues.flatMap(({ createdAt }) => createdAt?.seconds ?? []);
  return times.length > 0 ? new Date(Math.min(...times) * 1000) : undefined;
}

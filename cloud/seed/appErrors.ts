import type { Plain } from '@cloud/core/Reader';
import type { AppErrorRecord } from '@/core/data/records/appError';
import { daysAgo } from './daysAgo';
import { DEMO_PEOPLE, type DemoPerson } from './people';

type Entry = Omit<AppErrorRecord, 'userId' | 'createdAt'>;

const agentFailure = (reason: string, message: string): Entry => ({
  source: 'chatAgent',
  errorMessage: `Error: ${reason}.`,
  dataPoint1: 'sendMessage',
  dataPoint2: JSON.stringify({ message }),
});

const brokenScreen = (errorMessage: string): Entry => ({
  source: 'MainLayout',
  errorMessage,
  dataPoint1: 'renderMain',
  dataPoint2: 'Execution',
});

const videoReport = (comment: string): Entry => ({
  source: 'Content Youtube video - A Quiet Hour',
  errorMessage: 'Issue Youtube video',
  dataPoint1: comment,
  dataPoint2: '{}',
});

const OFFLINE = 'Failed to get document because the client is offline.';

const LOG: [days: number, DemoPerson | undefined, Entry][] = [
  [0.2, 'sixChats', agentFailure('The agent did not answer in time', '…')],
  [1, 'user', videoReport('The video stops after ten seconds.')],
  [2, 'coachee', { source: 'writePlan', errorMessage: OFFLINE }],
  [3, 'user', agentFailure('Status 502', '/request_priming_session')],
  [4, 'sixChats', brokenScreen('Failed to fetch dynamically imported module')],
  [6, 'coachee', agentFailure('Failed to fetch', '…')],
  [8, 'coach', { source: 'notifyUser', errorMessage: 'Missing or insufficient permissions.' }],
  [11, 'coachee', videoReport('There are no subtitles.')],
  [15, 'user', { source: 'writePlan', errorMessage: OFFLINE }],
  [22, undefined, brokenScreen('The operation is insecure.')],
  [38, 'creator', brokenScreen('Failed to fetch dynamically imported module')],
  [55, 'coach', agentFailure('Status 503', '/request_reflection_session')],
];

export const APP_ERRORS = LOG.map(
  ([days, person, entry]): Plain<AppErrorRecord> => ({
    ...entry,
    userId: person ? DEMO_PEOPLE[person].uid : 'not available',
    createdAt: daysAgo(days),
  }),
);

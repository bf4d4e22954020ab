/** People without accounts, for the staff's figures: many look in, fewer chat, a handful stay. */
import type { Plain } from '@cloud/core/Reader';
import { seededRandom } from '@cloud/core/seededRandom';
import type { UserRecord } from '@/core/data/records/user';
import { MODULES } from '../catalogue/catalogue';
import { FUTURE_SELVES } from '../catalogue/futureSelves';
import { NORTHLIGHT } from '../catalogue/northlight';
import { daysAgo } from '../daysAgo';

type User = Plain<UserRecord>;

export interface Visitor {
  uid: string;
  /** How many days ago the person was last seen. */
  lastSeen: number;
  user: User;
}

/** `stays` is the chance to take each further step of the funnel. */
const BATCHES = [
  { userBatch: 'wave-1', size: 45, joinedWithin: [60, 100], stays: 0.76 },
  { userBatch: 'wave-2', size: 50, joinedWithin: [25, 60], stays: 0.8 },
  { userBatch: 'wave-3', size: 40, joinedWithin: [2, 25], stays: 0.86 },
  { userBatch: undefined, size: 15, joinedWithin: [2, 90], stays: 0.75 },
] as const;

/** Each step takes the ones before it for granted. */
const STEPS = [
  'signedUp',
  'profiled',
  'onboarded',
  'started',
  'finished',
  'returned',
  'regular',
  'devoted',
] as const;

// A value that stands twice is drawn twice as often.
const FIRST_NAMES = 'Ada Ben Chloe Dev Elif Femi Grace Hugo Isla Jun Kofi Lucia Mateo Nora Omar'.split(' ');
const LAST_NAMES = 'Adler Brooks Costa Diallo Evans Fraser Gupta Holm Ito Jensen'.split(' ');
const LIFE_STAGES =
  'Professional Professional Professional Student Student Executive Available Teenager'.split(' ');
// biome-ignore format: those where English is spoken, then the others
const ZONES = [
  'America/New_York', 'America/New_York', 'America/Chicago', 'America/Los_Angeles', 'Europe/London', 'Australia/Sydney',
  'Europe/Berlin', 'Europe/Madrid', 'Asia/Kolkata', 'America/Sao_Paulo',
];
const PUBLIC_MODULES = MODULES.filter(({ value }) => !NORTHLIGHT.modules.some((own) => own.value === value));

const random = seededRandom(20_240_505);
const between = (least: number, most: number) => least + random() * (most - least);
const pick = <T>(values: readonly T[]) => values[Math.floor(random() * values.length)] as T;

export const CROWD: Visitor[] = BATCHES.flatMap((batch) =>
  Array.from({ length: batch.size }, () => batch),
).map(visitor);

function visitor({ userBatch, joinedWithin, stays }: (typeof BATCHES)[number], index: number): Visitor {
  let steps = 0;
  while (steps < STEPS.length - 1 && random() < stays) steps++;
  const has = (step: (typeof STEPS)[number]) => steps >= STEPS.indexOf(step);

  const joined = between(joinedWithin[0], joinedWithin[1]);
  const shareStayed = has('devoted') ? between(0.7, 0.99) : between(0.05, has('regular') ? 0.6 : 0.2);
  const stayed = has('returned') ? joined * shareStayed : 0.002 * (steps + 1);
  const chats = has('regular')
    ? Math.round(3 + stayed * between(0.1, 0.5))
    : Number(has('finished')) + Number(has('returned'));

  const username = `${FIRST_NAMES[index % FIRST_NAMES.length]} ${LAST_NAMES[Math.floor(index / FIRST_NAMES.length)]}`;
  const module = pick(PUBLIC_MODULES);
  const { value, text } = pick(FUTURE_SELVES);
  const user: User = {
    username,
    email: `${username.toLowerCase().replace(' ', '.')}@example.com`,
    roles: ['default'],
    programs: ['default'],
    userBatch,
    timezone: pick(ZONES),
    currentCategory: module.category,
    currentLeadershipQuality: module.value,
    emailNotifications: pick(['casually', 'casually', 'casually', 'daily', 'weekly', 'never']),
    journeyStartedAt: daysAgo(joined),
    lastEngagement: daysAgo(joined - stayed),
    dialogueCounter: chats,
    ...device(has('started')),
    ...(has('profiled') && { onboardingResponses: [pick(LIFE_STAGES)], achievementSelf: { value, text } }),
    ...(has('onboarded') && { onboardingDone: true, tutorialChecked: random() < 0.4 }),
    ...(has('started') && {
      dialogueStatus: has('finished') ? 'ended' : 'running',
      engagementCounter: 4 + chats * 14,
    }),
    ...(has('devoted') && { ratedApp: random() < 0.3, features: { darkmode: random() < 0.4 } }),
  };
  return { uid: `demo-crowd-${String(index + 1).padStart(3, '0')}`, lastSeen: joined - stayed, user };
}

function device(mayAllowPush: boolean): User {
  const kind = pick(['browser', 'browser', 'installed', 'iOS', 'iOS', 'Android', 'Android']);
  const isAllowed = mayAllowPush && random() < 0.6;
  const token = `demo-push-token-${Math.floor(between(1e8, 1e9))}`;
  if (kind === 'browser') return {};
  if (kind === 'installed') return { mobilePWAToken: token, mobilePWAPushNotificationAllowed: isAllowed };
  return {
    mobileDevice: kind,
    appVersion: pick(['1.8.0', '1.9.2', '1.9.3']),
    // The token is emptied when the app is removed from the phone.
    mobileDeviceToken: random() < 0.15 ? '' : token,
    mobileDevicePushNotificationAllowed: isAllowed,
    mobileNotifications: 'casually',
  };
}

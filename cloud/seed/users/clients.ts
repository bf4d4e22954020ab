import type { Plain } from '@cloud/core/Reader';
import type { ContentEngagementRecord } from '@/core/data/records/contentEngagement';
import type { InvitationRecord } from '@/core/data/records/invitation';
import type { UserRecord } from '@/core/data/records/user';
import { isDeleted } from '@/core/data/user/names';
import { contentId } from '../contents/contentId';
import type { Document } from '../Document';
import { daysAgo } from '../daysAgo';
import { DEMO_PEOPLE, person } from '../people';
import { engagementsOf } from './insights';
import { progressOf } from './progress';
import { HARBOR_LEADS, HARBOR_TEAM, memberOf, NORTHLIGHT_TEAM, type Team } from './teams';
import { peerOf } from './users';

interface Client {
  name: string;
  team: Team;
  /** Days since the last chat. Missing for somebody who has had none. */
  idle?: number;
  points?: Record<string, number>;
  own?: Plain<UserRecord>;
}

const ANONYMOUS: Client['own'] = { roles: ['default'] };
const WITH_PHONE: Client['own'] = {
  mobileDevice: 'Android',
  mobileDeviceToken: 'demo-phone-of-aisha',
  mobileDevicePushNotificationAllowed: true,
  profile: { Role: 'Designer', Office: 'Hamburg' },
};

// They stay in their team's program, and so out of Maya's ranking. Jonas was active after all of them.
// biome-ignore format: one line a client
const CLIENTS: Client[] = [
  { name: 'Aisha Rahman', team: HARBOR_TEAM, idle: 2, points: { feedback: 58, trust: 24, calm: 15 }, own: WITH_PHONE },
  { name: 'Ben Carter', team: HARBOR_TEAM, idle: 21, points: { feedback: 31, focus: 9 } },
  { name: 'Chiara Romano', team: HARBOR_TEAM, idle: 4, points: { feedback: 44, delegation: 30 }, own: { groups: [HARBOR_TEAM.code, HARBOR_LEADS.code] } },
  { name: 'Daniel Osei', team: HARBOR_TEAM, idle: 6, points: { coaching: 36, listening: 12 }, own: { roles: ['OBSERVE', 'REMOTECOACH'] } },
  { name: 'Elif Demir', team: HARBOR_TEAM },
  { name: 'Quiet Heron', team: HARBOR_TEAM, idle: 9, points: { feedback: 20, boundaries: 8 }, own: ANONYMOUS },
  { name: 'Former Member', team: HARBOR_TEAM, own: { email: 'DELETED ACCOUNT' } },
  { name: 'Gustav Holm', team: HARBOR_LEADS, idle: 3, points: { delegation: 72, hard_talks: 33, prioritizing: 18 } },
  { name: 'Hana Sato', team: HARBOR_LEADS, idle: 30, points: { delegation: 26 }, own: { emailNotifications: 'never' } },
  { name: 'Ivan Petrov', team: HARBOR_LEADS },
  { name: 'Julia Santos', team: HARBOR_LEADS, idle: 5, points: { delegation: 41, conflict: 22, recovery: 11 } },
  { name: 'Kari Nilsen', team: NORTHLIGHT_TEAM, idle: 2, points: { bearings: 64, even_keel: 21 } },
  { name: 'Leo Marchetti', team: NORTHLIGHT_TEAM, idle: 18, points: { values: 29, all_hands: 10 } },
  { name: 'Morning Walker', team: NORTHLIGHT_TEAM, idle: 7, points: { values: 17 }, own: ANONYMOUS },
  { name: 'Nadia Farouk', team: NORTHLIGHT_TEAM },
];

const POINTS_PER_CHAT = 9;

export const accountOf = ({ name }: Pick<Client, 'name'>) => {
  const key = name.toLowerCase().replace(/ .*/, '');
  return person(name, `demo-client-${key}`, key);
};

export const CLIENT_ACCOUNTS = CLIENTS.map(accountOf);

function documentsOf(client: Client): Document[] {
  const { name, team, idle, points, own } = client;
  const { uid, email } = accountOf(client);
  const engagements = points && engagementsOf(points);
  const experience = engagements?.total?.points.points ?? 0;
  const before = (days: number) => (idle === undefined ? undefined : daysAgo(idle + days));
  const user = peerOf({
    ...memberOf(team),
    username: name,
    email,
    timezone: team === NORTHLIGHT_TEAM ? 'Europe/Oslo' : 'Europe/Berlin',
    onboardingRequired: false,
    firstSessionDone: idle !== undefined,
    dialogueCounter: Math.ceil(experience / POINTS_PER_CHAT),
    engagementCounter: experience,
    lastEngagement: before(0),
    primingSessionFinishedAt: before(0),
    reflectionSessionFinishedAt: before(1),
    lastEmailNotificationSentAt: before(2),
    ...own,
  });
  const progress = isDeleted(user) ? [] : progressOf(uid, user, engagements && { engagements });
  return [[`users/${uid}`, user], ...progress];
}

const { coach, coachee } = DEMO_PEOPLE;

const invitation = (
  username: string,
  email: string,
  days: number,
  outcome?: object,
): Plain<InvitationRecord> => ({
  creatorId: coach.uid,
  creatorEmail: coach.email,
  creatorUsername: 'Clara Moreau',
  code: HARBOR_TEAM.code,
  username,
  email,
  timezone: 'Europe/Berlin',
  createdAt: daysAgo(Math.max(days, 1)),
  scheduledAt: daysAgo(days),
  ...outcome,
});

const INVITATIONS = [
  invitation('Elif Demir', 'elif@example.com', 8, {
    emailInvitation: true,
    comment: 'Account created and invitation sent.',
  }),
  invitation('Oscar Lind', 'oscar@example.com', -13),
  invitation('Paula Reyes', 'paula@example', 20, { comment: 'This is no valid email address.' }),
];

const ANSWERS: Plain<ContentEngagementRecord> = {
  contentId: contentId('first-hour'),
  userId: coachee.uid,
  origin: 'resources',
  opened: true,
  read: true,
  createdAt: daysAgo(3),
  interactiveQuestionsResponse_0: 'The team chat, and then two meetings that I did not need to be in.',
  interactiveQuestionsResponse_1: 'The feedback for Ben. I have been putting it off for a week.',
};

/** The members of the three teams, the coach's invitations, and answers for her to review. */
export const CLIENT_DOCUMENTS: Document[] = [
  ...CLIENTS.flatMap(documentsOf),
  ...INVITATIONS.map((record, index): Document => [`invitedUsers/demo-${index + 1}`, record]),
  [`contents/${ANSWERS.contentId}/contentsEngagement/${coachee.uid}`, ANSWERS],
];

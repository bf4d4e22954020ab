import type { Timestamp } from './Timestamp';

export type Role = 'default' | 'ADMIN' | 'TEAM' | 'COACHADMIN' | 'REMOTECOACH' | 'COACHEE' | 'OBSERVE';
export type NotificationFrequency =
  'daily' | 'casually' | 'weekly' | 'fixed' | 'inactive' | 'never' | 'suppressed';
export type Weekday = 'mon' | 'tue' | 'wed' | 'thu' | 'fri' | 'sat' | 'sun';

/** An unread notice. Support messages fill in all fields but `contentId`. */
export interface InAppMessage {
  type?: 'SUPPORT' | 'MESSAGES';
  userId?: string;
  coachId?: string;
  groupId?: string;
  dialogueId?: string;
  contentId?: string;
  /** What is new on that content. */
  group?: 'comment' | 'reply';
}

interface Identity {
  /** Screens show the part before the first "/". */
  username: string;
  email: string;
  /** Only in records that a sign-in created; screens take the uid from the session. */
  uid: string;
  signInMethod: string;
  /**
   * The address that was proven last, and when. The access rules rest on it. "invited" stands for an address that had no
   * account before its invitation, until its holder comes.
   */
  emailProof: { email?: string; provenAt?: Timestamp; invited?: boolean };
  /** Somebody else may have used the account before, and its owner has not said yet whether she knows its teams and brands. */
  teamsUnconfirmed: boolean;
  /** In milliseconds, as the sign-in service tells it: the change after which the push tokens were looked through. */
  passwordChangedAt: number;
  journeyStartedAt: Timestamp;
  anonymousSignup: boolean;
  /** Only in old records. The app moves it to the device and deletes it. */
  anonymousPassword: string;
  roles: Role[];
  /** The sign-up code that the account joined with. */
  code: string;
  /** The code of the branding set that this person sees. */
  programCode: string;
  /** Editions whose programs the person may use; "default" is the public catalogue. */
  programs: string[];
  adminPrograms: string[];
  adminIntents: string[];
  /** Set in the console. With "default" or "default_all" the question wizard does not ask for a module first. */
  adminContent: string[];
  /** Values that count as a creator's own although they don't begin with her edition's code. Set in the console. */
  adminValues: string[];
  /** Team codes. May hold the marker "$$EXTEND", which is no team. */
  groups: string[];
  /** The teams that this person coaches. The access rules rest on it. */
  ownedGroups: string[];
  groupCompetitionId: string;
  /** Staff list people by it. */
  userBatch: string;
  /** Only in old records: the edition to whose staff the person is shown, and how the person came. */
  program: string;
  channel: string;
  hidePublicContent: boolean;
  /** The coaches of the person's teams may read the chats. */
  coachAccess: boolean;
  /** Rich text written by staff. */
  news: string;
  programLogo: string;
  /** Facts about the person, by their name. Set in the console. */
  profile: Record<string, string>;
  demoMode: boolean;
  linkedAccounts: { alexa?: { skillId?: string; status?: string }[] };
}

export interface FutureSelf {
  text?: string;
  value?: string;
  group?: string[];
  icon?: string;
  explanationShort?: string;
  definition?: string;
}

interface Plan {
  /** The value of the current program. */
  currentCategory: string;
  /** The value of the main module, possibly dotted. */
  currentLeadershipQuality: string;
  todaysLeadershipQuality: string;
  additionalLeadershipQuality1: string;
  additionalLeadershipQuality2: string;
  additionalLeadershipQuality3: string;
  additionalLeadershipQuality4: string;
  additionalLeadershipQuality5: string;
  additionalLeadershipQuality6: string;
  /** The vision statement. */
  achievementGoal: string;
  /** The person or a coach has put the vision into words. The app no longer proposes others. */
  hasOwnVision: boolean;
  achievementSelf: FutureSelf;
  ctaText: string;
  /** Life stages, beside the other answers of the welcome chat. */
  onboardingResponses: string[];
  onboardingDone: boolean;
  /** Written by the coach and team sign-up, read by nobody: it is not `onboardingDone`. */
  onBoardingDone: boolean;
  onboardingRequired: boolean;
  firstSessionDone: boolean;
  tutorialChecked: boolean;
  homeStatus: string;
}

interface Progress {
  currentDialogue: string;
  phase: 'priming' | 'reflection';
  dialogueStatus: 'open' | 'running' | 'feedback' | 'ended';
  /** Times of day, as "04:00". The evening window may run past midnight. */
  primingFrom: string;
  primingUntil: string;
  reflectionFrom: string;
  reflectionUntil: string;
  primingSessionStartedAt: Timestamp;
  reflectionSessionStartedAt: Timestamp;
  primingSessionFinishedAt: Timestamp;
  reflectionSessionFinishedAt: Timestamp;
  lastEngagement: Timestamp;
  lastTitle: string;
  /** Finished chats. */
  dialogueCounter: number;
  /** Experience points. */
  engagementCounter: number;
  timezone: string;
  timezoneProblem: { timezone?: string; error?: string; error2?: string };
  muteAudio: boolean;
  currentAssessment: string;
  userAssessment: Record<string, number>;
  userAssessmentUpdatedAt: Timestamp;
  features: Features;
  contentBookmarked: string[];
  contentLiked: string[];
  contentUnliked: string[];
  contentRecommendations: string[];
  contentLastNotification: string;
  ratedApp: boolean;
  ratedAppDate: Timestamp;
}

export interface Features {
  darkmode?: boolean;
  voiceId?: string;
  fastmode?: boolean;
  mentormode?: boolean;
  gamification?: boolean;
  questioning?: boolean;
  onboardFutureSelf?: boolean;
  /** The home screen shows the daily challenges and the coaching agenda. */
  showChallenges?: boolean;
}

interface Notifications {
  emailNotifications: NotificationFrequency;
  mobileNotifications: NotificationFrequency;
  /** False asks the back end to build the reminders of that channel anew. */
  emailNotificationsInitiated: boolean;
  mobileNotificationsInitiated: boolean;
  primingDay: Weekday;
  reflectionDay: Weekday;
  /** Empty for "at my usual check-in time". */
  emailPrimingReminderTime: string;
  emailReflectionReminderTime: string;
  lastEmailSettingAt: Timestamp;
  /** Of the last reminder mail. Kept by the back end. */
  lastEmailNotificationSentAt: Timestamp;
  newMessages: InAppMessage[];
  mobileDeviceInfo: { model?: string; platform?: string; version?: string; manufacturer?: string };
  appVersion: string;
  mobileDevice: string;
  mobileDeviceToken: string;
  mobileDevicePushNotificationAllowed: boolean;
  /** "NOPUSHPWAACCESS" after a refusal. */
  mobilePWAToken: string;
  mobilePWAPushNotificationAllowed: boolean;
}

/** users/{uid}. Any field may be missing. */
export type UserRecord = Partial<Identity & Plan & Progress & Notifications>;

/** Anybody's record with its id: the signed-in person's, or that of a coach's client. */
export type Person = UserRecord & { uid: string };

/** The signed-in person: the record, laid over what the sign-in service knows of the account. */
export interface SessionUser extends UserRecord {
  uid: string;
  roles: Role[];
  emailVerified: boolean;
  providerData: { providerId: string; email: string | null }[];
  /** True once the record has been merged in. */
  onSnapshotListener: boolean;
}

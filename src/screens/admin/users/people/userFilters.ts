/*
 * Holds the choices of the three user filters and decides whether a person passes them. The keys
 * of the option lists give `UserFilters` its types, and the two tables of tests are typed by the
 * same keys, so a new choice won't compile without its test. `passesFilters` then requires life
 * stage, region and device all at once.
 */
import type { UserRecord } from '@/core/data/records/user';
import { isPushEnabled } from '@/core/platform/push/isPushEnabled';
import { NATIVE_TIME_ZONES } from '@/core/platform/timezone';

/**
 * Apart from `default`, the keys are compared with the stored answers and must match them exactly;
 * the labels are free, as 'Pro' shows.
 */
export const LIFE_STAGE_FILTERS = {
  default: 'All',
  Executive: 'Executive',
  Professional: 'Pro',
  Available: 'Available',
  Student: 'Student',
  Teenager: 'Teenager',
};

export const REGION_FILTERS = {
  default: 'All',
  'target-english': 'English Target',
  english: 'English Natives All',
  'non-english': 'Non-English All',
  'active-only': 'Active User',
};

export const DEVICE_FILTERS = {
  default: 'All',
  tutorial: 'Tutorial Seen',
  notification: 'Notification On',
  browser: 'Browser',
  android: 'Android',
  ios: 'iOS',
  pwm: 'PWM',
};

export interface UserFilters {
  lifeStage: keyof typeof LIFE_STAGE_FILTERS;
  region: keyof typeof REGION_FILTERS;
  device: keyof typeof DEVICE_FILTERS;
}

export const NO_FILTERS: UserFilters = { lifeStage: 'default', region: 'default', device: 'default' };

/**
 * May return any value; `passesFilters` reduces it to a boolean by truthiness.
 */
type Test = (user: UserRecord) => unknown;

const TARGET_STAGES = ['Executive', 'Professional', 'Available', 'Student'];
const everybody: Test = () => true;
/**
 * A missing time zone is looked up as '' and isn't native.
 */
const isNative: Test = ({ timezone = '' }) => NATIVE_TIME_ZONES.includes(timezone);

/**
 * 'non-english' asks for a time zone first, so a person without one is in neither language group.
 * The two English regions share a test and differ only in the life stages.
 */
const IN_REGION: Record<UserFilters['region'], Test> = {
  default: everybody,
  'target-english': isNative,
  english: isNative,
  'non-english': (user) => user.timezone && !isNative(user),
  // The query has chosen them.
  'active-only': everybody,
};

const ON_DEVICE: Record<UserFilters['device'], Test> = {
  default: everybody,
  tutorial: (user) => user.tutorialChecked,
  notification: isPushEnabled,
  // Also takes in everyone without a recorded device, whatever their channel.
  browser: (user) => user.channel === 'browser' || !user.mobileDevice,
  android: (user) => user.mobileDevice === 'Android',
  ios: (user) => user.mobileDevice === 'iOS',
  pwm: (user) => user.mobilePWAToken,
};

/** "English Target" brings its own life stages, whichever one is chosen. */
export function passesFilters(user: UserRecord, { lifeStage, region, device }: UserFilters): boolean {
  // Any of the answers may match, not just the last one, which is what the role counts go by.
  const isAt = (stage: string) => stage === 'default' || user.onboardingResponses?.includes(stage);
  const stages = region === 'target-english' ? TARGET_STAGES : [lifeStage];
  return Boolean(stages.some(isAt) && IN_REGION[region](user) && ON_DEVICE[device](user));
}

/** An empty fragment would stand in every address, so it matches none. */
export const isTestAccount = ({ email }: UserRecord, fragments: readonly string[]): boolean =>
  fragments.every((fragment) => fragment && email?.includes(fragment));

import type { UserRecord } from '../records/user';

/** Where a person's record holds the additional modules, in rank order. */
export const SLOT_FIELDS = ([1, 2, 3, 4, 5, 6] as const).map(
  (n) => `additionalLeadershipQuality${n}` as const,
);

export type PlanFields = Pick<
  UserRecord,
  'currentCategory' | 'currentLeadershipQuality' | (typeof SLOT_FIELDS)[number]
>;

/** The modules in the filled slots. A coach's removal may have left gaps between them. */
export const additionalModules = (user: PlanFields): string[] =>
  SLOT_FIELDS.flatMap((field) => user[field] || []);

/** Old records hold short placeholders in place of today's module. */
export const todaysModule = ({ todaysLeadershipQuality: value = '' }: UserRecord): string | undefined =>
  value.length > 3 ? value : undefined;

/** The main module, then the additional ones. */
export const planModules = (user: PlanFields): string[] =>
  [user.currentLeadershipQuality, ...additionalModules(user)].flatMap((value) => value || []);

import type { UserRecord } from '../records/user';

/** The screens can do nothing for somebody without a role or without a main module. */
export const isUsableRecord = ({ roles, currentLeadershipQuality }: UserRecord): boolean =>
  Boolean(roles?.length && currentLeadershipQuality);

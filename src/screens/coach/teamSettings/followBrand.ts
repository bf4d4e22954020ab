import { refreshDefaultSet } from '@/core/data/brand/brandStore';
import type { GroupRecord } from '@/core/data/records/group';

/** The running app takes on a brand as it is edited. */
export function followBrand(team: GroupRecord): void {
  if (team.partnerProgram) refreshDefaultSet(team);
}

/** For a card whose stored change is to show at once. */
export const SHOWS_AT_ONCE = { updateState: (_: unknown, team: GroupRecord) => followBrand(team) };

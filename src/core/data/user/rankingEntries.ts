/*
 * Derives the rows that others see on the ranking boards from a person's record. `boardsOf` picks
 * the boards, and `rankingEntries` builds one shared entry and copies it onto each of them, so
 * name, points and staff mark agree between the boards.
 */
import { firstCharacters } from '../cutText';
import type { RankingKind, RankingRecord } from '../records/ranking';
import type { UserRecord } from '../records/user';
import { isCoach, isStaff } from '../session/roles';
import { experienceOf } from './counters';
import { firstName, isDeleted, NO_NAME } from './names';

export const RANKING_KINDS: readonly RankingKind[] = ['program', 'competition'];

const LONGEST_NAME = 40;
const PLACEHOLDER_NAMES = ['DELETED', NO_NAME, 'anonymous'];

type Ranked = Pick<
  UserRecord,
  'email' | 'username' | 'roles' | 'engagementCounter' | 'currentCategory' | 'groupCompetitionId'
>;

/** Where a person is ranked. */
export const boardsOf = ({ currentCategory, groupCompetitionId }: Ranked) => ({
  program: currentCategory || 'clarity',
  competition: groupCompetitionId && groupCompetitionId !== 'default' ? groupCompetitionId : undefined,
});

/** What others may see of a person. A deleted account shows nothing. */
export function rankingEntries(userId: string, user: Ranked): Partial<Record<RankingKind, RankingRecord>> {
  if (isDeleted(user)) return {};
  const { program, competition } = boardsOf(user);
  const word = firstName(user.username);
  // Part of the word is enough: "anonymous42" counts as a placeholder too and is shown without a
  // name.
  const isPlaceholder = PLACEHOLDER_NAMES.some((placeholder) => word.includes(placeholder));
  // A word such as "ana@home" is shown as "ana", so no mail address gets onto a board.
  const entry = {
    userId,
    name: isPlaceholder ? '' : firstCharacters(word.replace(/@.*/s, ''), LONGEST_NAME),
    points: experienceOf(user),
    staff: isStaff(user) || isCoach(user),
  };
  // Without a competition the spread adds nothing, so that key is absent rather than undefined.
  return {
    program: { ...entry, board: program },
    ...(competition && { competition: { ...entry, board: competition } }),
  };
}

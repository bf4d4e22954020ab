export type RankingKind = 'program' | 'competition';

/** users/{uid}/rankings/{kind}: all that others see of a person in a ranking. The person's device keeps it. */
export interface RankingRecord {
  userId: string;
  /** The value of the program, or the id of the competition. */
  board: string;
  /** Empty for somebody without a name of their own. */
  name: string;
  points: number;
  /** Has a role of coaches or staff. */
  staff: boolean;
}

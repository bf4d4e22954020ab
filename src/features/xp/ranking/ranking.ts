import type { RankingRecord } from '@/core/data/records/ranking';
import { cutName } from '@/core/data/user/names';

const PODIUM = 3;

/**
 * The best three of a board whose entries come by falling points, and the own place where it is lower.
 * Staff only fill a podium that would otherwise have gaps.
 */
export function ranking(entries: readonly RankingRecord[], me: { uid: string; points: number }) {
  const others = entries
    .map((entry, index) => ({ ...entry, name: cutName(entry.name) || `User_${index + 1}` }))
    .filter(({ userId }) => userId !== me.uid);
  const rivals = others.filter(({ staff }) => !staff);
  const ahead = rivals.filter(({ points }) => points > me.points).length;

  // The own entry may lag behind the session, or be missing from the part of the board that was read.
  const ranked = [
    ...rivals.slice(0, ahead),
    { userId: me.uid, name: 'Me', points: me.points },
    ...rivals.slice(ahead),
    ...others.filter(({ staff }) => staff),
  ];
  return { podium: ranked.slice(0, PODIUM), ownPlace: ahead >= PODIUM ? ahead + 1 : undefined };
}

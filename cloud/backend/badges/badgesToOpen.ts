import type { Plain } from '@cloud/core/Reader';
import { isDocumentId } from '@/core/data/isDocumentId';
import type { BadgeRecord, UserBadgeRecord } from '@/core/data/records/badge';
import type { Engagements } from '@/core/data/records/insight';
import { chainOf, pointsTowards } from '@/core/data/user/badgeChains';

export type Definition = Plain<BadgeRecord>;
export type OwnBadge = Plain<UserBadgeRecord> & { id: string };

/** Staff may not have finished it. */
const isUsable = (definition: Definition): definition is Definition & { name: string; target: number } =>
  isDocumentId(definition.name) && chainOf(definition) !== '' && typeof definition.target === 'number';

/** The badges to open: the next of each chain that has points and none open. */
export function badgesToOpen(
  definitions: readonly Definition[],
  own: readonly OwnBadge[],
  engagements: Engagements | undefined,
): OwnBadge[] {
  // The name is the id, so opening an earned badge once more would overwrite it.
  const isEarned = ({ name }: Definition) => own.some(({ id, completed }) => completed && id === name);
  const usable = definitions
    .filter(isUsable)
    .filter((definition) => !isEarned(definition))
    .sort((a, b) => a.target - b.target);

  return [...new Set(usable.map(chainOf))].flatMap((chain) => {
    const held = own.filter((badge) => chainOf(badge) === chain);
    if (held.some(({ active, completed }) => active && !completed)) return [];
    const [last] = held
      .filter(({ completed }) => completed)
      .sort((a, b) => (b.target ?? 0) - (a.target ?? 0));
    const next = usable.find((each) => chainOf(each) === chain && each.target > (last?.target ?? 0));
    if (!next || pointsTowards(next, engagements) <= 0) return [];

    const { name, category, family, title, description, iconUrl, target } = next;
    const badge = { name, category, family, title, description, iconUrl, target };
    return { ...badge, id: name, parent: last?.id ?? '', active: true, completed: false };
  });
}

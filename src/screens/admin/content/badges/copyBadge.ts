import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { transaction } from '@/core/data/gateway/database';
import { isDocumentId } from '@/core/data/isDocumentId';
import type { BadgeRecord } from '@/core/data/records/badge';

const SHORTEST_LABEL = 5;

/**
 * Makes the next badge of a chain from what was typed. Its name is its id. It never takes the place of another badge,
 * whose chain would end there for everybody.
 */
export async function copyBadge(
  gateway: FirebaseGateway,
  badge: BadgeRecord,
  label: string,
  typedTarget: string,
) {
  const target = Number(/^\d+/.exec(typedTarget)?.[0]);
  const name = `${label.replace(/_$/, '')}_${target}`;
  if (label.length < SHORTEST_LABEL || !Number.isSafeInteger(target) || target < 1 || !isDocumentId(name)) {
    throw new Error('Original data missing for a copy');
  }

  const [first, ...others] = Array.isArray(badge.requirements) ? badge.requirements : [];
  const requirements = [{ ...first, value: target }, ...others];
  await transaction(gateway, async (step) => {
    if (await step.get(gateway.badge(name))) throw new Error(`There is a badge ${name} already`);
    step.set(gateway.badge(name), { ...badge, name, target, requirements, active: false });
  });
}

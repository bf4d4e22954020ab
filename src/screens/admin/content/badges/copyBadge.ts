import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { isDocumentId } from '@/core/data/isDocumentId';
import type { BadgeRecord } from '@/core/data/records/badge';
import { copyRecord } from '@/screens/admin/frames/record/copyRecord';

const SHORTEST_LABEL = 5;

/** Makes the next badge of a chain from what was typed. Its name is its id, and replaces a badge of that id. */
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
  await copyRecord(gateway.badges(), badge, { name, target, requirements }, name);
}

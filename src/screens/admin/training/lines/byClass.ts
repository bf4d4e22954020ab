import { groupRows } from '@/screens/admin/frames/list/groupRows';
import type { LineFields } from './Line';

/** The active lines lead, the last one foremost. The others follow in their order. */
function activeFirst<L extends LineFields>(lines: L[]): L[] {
  const isActive = (line: L) => line.status === 'active';
  return [...lines.filter(isActive).reverse(), ...lines.filter((line) => !isActive(line))];
}

/** A list for each of the classes, empty or not, and then for each further class among the lines. */
export function byClass<L extends LineFields>(
  lines: readonly L[],
  classes: readonly string[] = [],
  classOf: (line: L) => string | undefined = (line) => line.utterance_class,
): Map<string, L[]> {
  const found = groupRows(lines, classOf);
  return new Map([...classes, ...found.keys()].map((name) => [name, activeFirst(found.get(name) ?? [])]));
}

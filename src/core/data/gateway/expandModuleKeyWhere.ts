import type { WhereFilterOp } from 'firebase/firestore';
import { stripValueVariant, variantOf } from '../catalogue/lookups';

const MOST_KEYS = 13;

/** Records are tagged with a module's base key, its variant or the whole dotted key: a filter asks for all. */
export function expandModuleKeyWhere(operator: WhereFilterOp, value: unknown): [WhereFilterOp, unknown] {
  if (Array.isArray(value)) return [operator, expand(value.map(String))];
  if (operator === 'array-contains' && typeof value === 'string' && value.includes('.')) {
    return ['array-contains-any', expand([value])];
  }
  return [operator, value];
}

function expand(keys: string[]) {
  const dotted = keys.filter((key) => key.includes('.'));
  return [...new Set([...stripValueVariant(keys), ...dotted.map(variantOf), ...dotted])].slice(0, MOST_KEYS);
}

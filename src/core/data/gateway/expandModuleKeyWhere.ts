import type { WhereFilterOp } from 'firebase/firestore';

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
  const bases = keys.map((key) => key.split('.', 1)[0]);
  const variants = dotted.map((key) => key.slice(key.indexOf('.') + 1));
  return [...new Set([...bases, ...variants, ...dotted])].slice(0, MOST_KEYS);
}

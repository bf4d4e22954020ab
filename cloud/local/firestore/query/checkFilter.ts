import { elementsOf } from '../fields/values';
import { RpcError } from '../RpcError';
import type { FieldOperator, Filter } from '../wire';

const MOST_ALTERNATIVES = 30;
const LONGEST_LIST: Partial<Record<FieldOperator, number>> = { IN: 30, ARRAY_CONTAINS_ANY: 30, NOT_IN: 10 };

/** Refuses the filters that are too large for the real service. */
export function checkFilter(filter: Filter): void {
  const count = countAlternatives(filter);
  if (count > MOST_ALTERNATIVES) {
    throw new RpcError(
      'INVALID_ARGUMENT',
      `Too many disjunctions after normalization. Result had ${count} disjunctions which is more than the maximum of ${MOST_ALTERNATIVES}.`,
    );
  }
}

function countAlternatives(filter: Filter): number {
  if ('unaryFilter' in filter) return 1;
  if ('compositeFilter' in filter) {
    const counts = filter.compositeFilter.filters.map(countAlternatives);
    return filter.compositeFilter.op === 'OR'
      ? counts.reduce((sum, count) => sum + count, 0)
      : counts.reduce((product, count) => product * count, 1);
  }
  const { op, value } = filter.fieldFilter;
  const longest = LONGEST_LIST[op];
  if (longest === undefined) return 1;
  const { length } = elementsOf(value);
  if (length === 0 || length > longest) {
    throw new RpcError('INVALID_ARGUMENT', `'${op}' takes 1 to ${longest} comparison values, not ${length}.`);
  }
  return op === 'NOT_IN' ? 1 : length;
}

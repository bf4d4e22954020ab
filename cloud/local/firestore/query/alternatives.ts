import { elementsOf } from '../fields/values';
import type { Filter, UnaryOperator, Value } from '../wire';

export interface Condition {
  field: string;
  operator: '==' | '!=' | '<' | '<=' | '>' | '>=' | 'contains';
  value: Value;
}

const OPERATORS = {
  EQUAL: '==',
  NOT_EQUAL: '!=',
  LESS_THAN: '<',
  LESS_THAN_OR_EQUAL: '<=',
  GREATER_THAN: '>',
  GREATER_THAN_OR_EQUAL: '>=',
  ARRAY_CONTAINS: 'contains',
} as const;

const UNARY: Record<UnaryOperator, Omit<Condition, 'field'>> = {
  IS_NULL: { operator: '==', value: { nullValue: null } },
  IS_NOT_NULL: { operator: '!=', value: { nullValue: null } },
  IS_NAN: { operator: '==', value: { doubleValue: 'NaN' } },
  IS_NOT_NAN: { operator: '!=', value: { doubleValue: 'NaN' } },
};

/**
 * "or", "in" and "array-contains-any" stand for several plain queries, each a list of conditions that all
 * hold. Rules and indexes are judged for each by itself.
 */
export function alternatives(filter: Filter | undefined): Condition[][] {
  if (!filter) return [[]];
  if ('unaryFilter' in filter) {
    const { field, op } = filter.unaryFilter;
    return [[{ field: field.fieldPath, ...UNARY[op] }]];
  }
  if ('compositeFilter' in filter) {
    const parts = filter.compositeFilter.filters.map(alternatives);
    return filter.compositeFilter.op === 'OR' ? parts.flat() : parts.reduce(combine, [[]]);
  }
  const { field, op, value } = filter.fieldFilter;
  const forEachElement = (operator: Condition['operator']) =>
    elementsOf(value).map((element) => ({ field: field.fieldPath, operator, value: element }));
  switch (op) {
    case 'IN':
      return forEachElement('==').map((condition) => [condition]);
    case 'ARRAY_CONTAINS_ANY':
      return forEachElement('contains').map((condition) => [condition]);
    case 'NOT_IN':
      return [forEachElement('!=')];
    default:
      return [[{ field: field.fieldPath, operator: OPERATORS[op], value }]];
  }
}

function combine(left: Condition[][], right: Condition[][]): Condition[][] {
  return left.flatMap((first) => right.map((second) => [...first, ...second]));
}

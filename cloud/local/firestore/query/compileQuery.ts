import { alternatives, type Condition } from '../alternatives';
import { fieldReader, NAME_FIELD } from '../fieldPaths';
import { collectionScope, groupScope } from '../names';
import { RpcError } from '../RpcError';
import type { StoredDocument } from '../StoredDocument';
import { compareValues, elementsOf, equalValues, TYPE_ORDER, typeOrder } from '../values';
import type { Order, StructuredQuery, Value } from '../wire';
import { checkFilter } from './checkFilter';
import { type Column, compareKeys, keyReader } from './sortKeys';

export interface Query {
  scope: string;
  /** A document matches if it meets all conditions of one alternative. */
  alternatives: Condition[][];
  /** Ends with the document's name. */
  order: Column[];
  offset: number;
  /** `Infinity` where none is set. */
  limit: number;
  /** Where a key of `order` lies with regard to the cursors: before (-1), between (0) or after them (1). */
  placeOf(key: Value[]): number;
  /** For a document of the scope. Knows nothing of offset and limit. */
  matches(document: StoredDocument): boolean;
}

export function compileQuery(parent: string, query: StructuredQuery): Query {
  if (query.where) checkFilter(query.where);
  const { collectionId, allDescendants } = query.from[0];
  const choices = alternatives(query.where);
  if (choices.some((conditions) => conditions.filter(isContains).length > 1)) {
    throw new RpcError(
      'INVALID_ARGUMENT',
      "A maximum of 1 'ARRAY_CONTAINS' filter is allowed per disjunction.",
    );
  }
  const tests = choices.map((conditions) => conditions.map(compileCondition));
  const order = fullOrder(query.orderBy ?? [], choices.flat());
  const keyOf = keyReader(order);
  const placeOf = (key: Value[]) => placeBetweenCursors(key, order, query);
  return {
    scope: (allDescendants ? groupScope : collectionScope)(parent, collectionId),
    alternatives: choices,
    order,
    offset: query.offset ?? 0,
    limit: (typeof query.limit === 'object' ? query.limit.value : query.limit) ?? Number.POSITIVE_INFINITY,
    placeOf,
    matches(document) {
      if (allDescendants && !document.name.startsWith(`${parent}/`)) return false;
      if (!tests.some((all) => all.every((test) => test(document)))) return false;
      const key = keyOf(document);
      return key !== undefined && placeOf(key) === 0;
    },
  };
}

const isContains = ({ operator }: Condition) => operator === 'contains';

export const fixesValue = (condition: Condition) => condition.operator === '==' || isContains(condition);

/** After the order asked for come the fields of inequalities, then the name, all in the last direction given. */
function fullOrder(orderBy: Order[], conditions: Condition[]): Column[] {
  const given = orderBy.map(({ field, direction }) => ({
    field: field.fieldPath,
    descending: direction === 'DESCENDING',
  }));
  const ranged = conditions.filter((condition) => !fixesValue(condition) && condition.field !== NAME_FIELD);
  const implied = new Set([...ranged.map(({ field }) => field).sort(), NAME_FIELD]);
  for (const { field } of given) implied.delete(field);
  const descending = given.at(-1)?.descending ?? false;
  return [...given, ...[...implied].map((field) => ({ field, descending }))];
}

function placeBetweenCursors(key: Value[], order: Column[], { startAt, endAt }: StructuredQuery): number {
  const sideOf = ({ values = [], before }: NonNullable<typeof startAt>) =>
    compareKeys(key, values, order) || (before ? 1 : -1);
  if (startAt && sideOf(startAt) < 0) return -1;
  return endAt && sideOf(endAt) > 0 ? 1 : 0;
}

/** A missing field meets no condition, not even "!=". */
function compileCondition(condition: Condition): (document: StoredDocument) => boolean {
  const read = fieldReader(condition.field);
  return (document) => {
    const found = read(document);
    return found !== undefined && meets(found, condition);
  };
}

function meets(found: Value, condition: Condition): boolean {
  const { operator, value } = condition;
  if (operator === '==') return equalValues(found, value);
  if (operator === '!=') return typeOrder(found) !== TYPE_ORDER.null && !equalValues(found, value);
  if (operator === 'contains') return elementsOf(found).some((element) => equalValues(element, value));
  return placeInRange(found, condition) === 0;
}

/** Whether a value lies below (-1), in (0) or above (1) a range. A range holds values of one type only. */
export function placeInRange(found: Value, { operator, value }: Condition): number {
  const otherType = Math.sign(typeOrder(found) - typeOrder(value));
  if (otherType) return otherType;
  const order = compareValues(found, value);
  if (operator === '>') return order > 0 ? 0 : -1;
  if (operator === '>=') return order >= 0 ? 0 : -1;
  if (operator === '<') return order < 0 ? 0 : 1;
  return order <= 0 ? 0 : 1;
}

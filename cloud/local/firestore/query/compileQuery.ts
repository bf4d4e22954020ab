import { NAME_FIELD } from '../fields/fieldPaths';
import { collectionScope, groupScope } from '../names';
import { RpcError } from '../RpcError';
import type { StoredDocument } from '../StoredDocument';
import type { Order, StructuredQuery, Value } from '../wire';
import { alternatives, type Condition } from './alternatives';
import { checkFilter } from './checkFilter';
import { compileFilter } from './compileFilter';
import { type Column, compareKeys, keyReader } from './sortKeys';

export interface Query {
  scope: string;
  /** Whatever matches meets all conditions of one alternative. */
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
  const passes = compileFilter(query.where);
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
      if (!passes(document)) return false;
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

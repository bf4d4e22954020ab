import { NAME_FIELD, parseFieldPath, withField } from '@cloud/local/firestore/fields/fieldPaths';
import { toValue } from '@cloud/local/firestore/fields/plainValues';
import { DEMO_PROJECT } from '@/core/demoProject';
import { databaseRoot } from '../local/firestore/names';
import type { Fields, Filter, Order, StructuredQuery, Transform, Write } from '../local/firestore/wire';

/** A write whose document is named by its path, since the project differs from server to server. */
export interface PathWrite extends Pick<Write, 'updateMask' | 'updateTransforms' | 'currentDocument'> {
  path: string;
  /** Without fields the document is deleted. */
  fields?: Fields;
}

export type Writing = { kind: 'commit'; writes: PathWrite[] };
export type Operation =
  { kind: 'get'; path: string } | { kind: 'list'; parent: string[]; query: StructuredQuery } | Writing;

const OPERATORS = {
  '==': 'EQUAL',
  '!=': 'NOT_EQUAL',
  '<': 'LESS_THAN',
  '<=': 'LESS_THAN_OR_EQUAL',
  '>': 'GREATER_THAN',
  '>=': 'GREATER_THAN_OR_EQUAL',
  in: 'IN',
  'not-in': 'NOT_IN',
  'array-contains': 'ARRAY_CONTAINS',
  'array-contains-any': 'ARRAY_CONTAINS_ANY',
} as const;

export type Constraint = Filter | Order;

export const where = (fieldPath: string, operator: keyof typeof OPERATORS, value: unknown): Filter => ({
  fieldFilter: { field: { fieldPath }, op: OPERATORS[operator], value: toValue(value) },
});

/** The filter `documentId() in [...]`. */
export function named(...paths: string[]): Filter {
  const values = paths.map((path) => ({ referenceValue: `${databaseRoot(DEMO_PROJECT.projectId)}/${path}` }));
  return { fieldFilter: { field: { fieldPath: NAME_FIELD }, op: 'IN', value: { arrayValue: { values } } } };
}

export const or = (...filters: Filter[]): Filter => ({ compositeFilter: { op: 'OR', filters } });

export const orderBy = (fieldPath: string, direction: 'asc' | 'desc' = 'asc'): Order => ({
  field: { fieldPath },
  direction: direction === 'asc' ? 'ASCENDING' : 'DESCENDING',
});

export function queryOf(from: StructuredQuery['from'][0], constraints: Constraint[]): StructuredQuery {
  const filters = constraints.filter((constraint): constraint is Filter => !('field' in constraint));
  return {
    from: [from],
    where: filters.length > 0 ? { compositeFilter: { op: 'AND', filters } } : undefined,
    orderBy: constraints.filter((constraint) => 'field' in constraint),
  };
}

export const get = (path: string): Operation => ({ kind: 'get', path });

export function list(collectionPath: string, ...constraints: Constraint[]): Operation {
  const parent = collectionPath.split('/');
  const collectionId = parent.pop() ?? '';
  return { kind: 'list', parent, query: queryOf({ collectionId }, constraints) };
}

/** Across all collections of this id. */
export function listGroup(collectionId: string, ...constraints: Constraint[]): Operation {
  return { kind: 'list', parent: [], query: queryOf({ collectionId, allDescendants: true }, constraints) };
}

class Marker {
  constructor(readonly transform: Omit<Transform, 'fieldPath'>) {}
}

export const SERVER_TIME = new Marker({ setToServerValue: 'REQUEST_TIME' });
export const increment = (amount: number) => new Marker({ increment: toValue(amount) });
export const arrayUnion = (...items: unknown[]) =>
  new Marker({ appendMissingElements: { values: items.map(toValue) } });
export const arrayRemove = (...items: unknown[]) =>
  new Marker({ removeAllFromArray: { values: items.map(toValue) } });

/** Keys with dots reach into maps. */
function writeOf(path: string, values: object) {
  let fields: Fields = {};
  const fieldPaths: string[] = [];
  const updateTransforms: Transform[] = [];
  for (const [fieldPath, value] of Object.entries(values)) {
    if (value instanceof Marker) updateTransforms.push({ fieldPath, ...value.transform });
    else {
      fieldPaths.push(fieldPath);
      if (value !== undefined) fields = withField(fields, parseFieldPath(fieldPath), toValue(value));
    }
  }
  return { path, fields, updateTransforms, updateMask: { fieldPaths } };
}

const commit = (...writes: PathWrite[]): Writing => ({ kind: 'commit', writes });

export const set = (path: string, values: object) =>
  commit({ ...writeOf(path, values), updateMask: undefined });
export const merge = (path: string, values: object) => commit(writeOf(path, values));
/** `undefined` deletes a field. */
export const update = (path: string, values: object) =>
  commit({ ...writeOf(path, values), currentDocument: { exists: true } });
export const add = (collectionPath: string, values: object) => set(`${collectionPath}/added`, values);
export const remove = (path: string) => commit({ path });
export const batch = (...parts: Writing[]) => commit(...parts.flatMap((part) => part.writes));

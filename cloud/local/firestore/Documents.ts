import type { Found, Plain, Search } from '@cloud/core/Reader';
import type { PlainFields } from '../../backend/Backend';
import { formatFieldPath, withField } from './fields/fieldPaths';
import { fromFields, toFields, toValue } from './fields/plainValues';
import { idOf } from './names';
import { compileQuery } from './query/compileQuery';
import type { Change, Store } from './store/Store';
import type { Fields, Filter, StructuredQuery, Write } from './wire';

export type PlainWrite =
  | { path: string; set: object }
  /** A key with dots reaches into a map, `undefined` deletes a field. A missing document is created. */
  | { path: string; update: object }
  | { path: string; remove: true };

export interface PlainChange {
  path: string;
  before?: PlainFields;
  after?: PlainFields;
}

/** The way past the rules, in plain values. Paths have the form `users/ana`. */
export interface Documents {
  get<T = PlainFields>(path: string): Plain<T> | undefined;
  /** The documents of a collection, by id. */
  list<T = PlainFields>(collectionPath: string): Found<T>[];
  query<T = PlainFields>(collectionPath: string, search?: Search): Found<T>[];
  /** The documents with this text in their path or anywhere in their fields. */
  pathsWith(text: string): string[];
  isEmpty(): boolean;
  /** All or nothing. */
  commit(writes: PlainWrite[]): void;
  /** Deletes everything. Writes given go into the same commit, so that open pages never see the emptiness. */
  clear(writes?: PlainWrite[]): void;
  /** In all documents at once. Neither text may hold a character that JSON escapes. */
  replaceText(old: string, replacement: string): void;
  /** Tells of each commit before it returns. What the listener writes is saved together with it. */
  onChange(listener: (changes: PlainChange[]) => void): () => void;
}

export function createDocuments(
  store: Store,
  root: string,
  requireIndex: (query: StructuredQuery) => void,
): Documents {
  const nameOf = (path: string) => `${root}/${path}`;
  const pathOf = (name: string) => name.slice(root.length + 1);
  const isOurs = (name: string) => name.startsWith(`${root}/`);
  const toWrites = (writes: PlainWrite[]) => writes.map((write) => toWrite(nameOf(write.path), write));
  const toPlainChange = ({ name, before, after }: Change): PlainChange => ({
    path: pathOf(name),
    before: before && fromFields(before.fields),
    after: after && fromFields(after.fields),
  });

  function query<T>(collectionPath: string, search: Search = {}): Found<T>[] {
    const collection = nameOf(collectionPath);
    const parent = collection.slice(0, collection.lastIndexOf('/'));
    const structured = toStructuredQuery(idOf(collection), search);
    requireIndex(structured);
    return store.run(compileQuery(parent, structured)).map(({ name, fields }) => ({
      id: idOf(name),
      path: pathOf(name),
      data: fromFields(fields) as Plain<T>,
    }));
  }

  return {
    get<T>(path: string) {
      const document = store.get(nameOf(path));
      return document && (fromFields(document.fields) as Plain<T>);
    },
    list: query,
    query,
    pathsWith: (text) =>
      store
        .names()
        .filter((name) => isOurs(name) && (name + JSON.stringify(store.get(name)?.fields)).includes(text))
        .map(pathOf),
    isEmpty: () => !store.names().some(isOurs),
    commit(writes) {
      store.commit(toWrites(writes));
    },
    clear(writes = []) {
      store.commit([...store.names().map((name) => ({ delete: name })), ...toWrites(writes)]);
    },
    replaceText(old, replacement) {
      const writes = store.names().flatMap((name): Write[] => {
        const json = JSON.stringify(store.get(name)?.fields);
        if (!json.includes(old)) return [];
        return [{ update: { name, fields: JSON.parse(json.replaceAll(old, replacement)) } }];
      });
      store.commit(writes);
    },
    onChange: (listener) =>
      store.afterCommit((changes) => {
        const ours = changes.filter(({ name }) => isOurs(name));
        if (ours.length > 0) listener(ours.map(toPlainChange));
      }),
  };
}

function toWrite(name: string, write: PlainWrite): Write {
  if ('remove' in write) return { delete: name };
  if ('set' in write) return { update: { name, fields: toFields(write.set) } };
  let fields: Fields = {};
  for (const [key, value] of Object.entries(write.update)) {
    if (value !== undefined) fields = withField(fields, key.split('.'), toValue(value));
  }
  return { update: { name, fields }, updateMask: { fieldPaths: Object.keys(write.update).map(toFieldPath) } };
}

const toFieldPath = (dotted: string) => formatFieldPath(dotted.split('.'));

const OPERATORS = {
  '==': 'EQUAL',
  '<': 'LESS_THAN',
  '<=': 'LESS_THAN_OR_EQUAL',
  '>': 'GREATER_THAN',
  '>=': 'GREATER_THAN_OR_EQUAL',
  in: 'IN',
  'array-contains': 'ARRAY_CONTAINS',
} as const;

function toStructuredQuery(
  collectionId: string,
  { group, where = [], orderBy, limit }: Search,
): StructuredQuery {
  const filters = where.map(
    ([field, operator, value]): Filter => ({
      fieldFilter: {
        field: { fieldPath: toFieldPath(field) },
        op: OPERATORS[operator],
        value: toValue(value),
      },
    }),
  );
  return {
    from: [{ collectionId, allDescendants: group }],
    where: { compositeFilter: { op: 'AND', filters } },
    orderBy: orderBy && [
      {
        field: { fieldPath: toFieldPath(orderBy[0]) },
        direction: orderBy[1] === 'desc' ? 'DESCENDING' : 'ASCENDING',
      },
    ],
    limit,
  };
}

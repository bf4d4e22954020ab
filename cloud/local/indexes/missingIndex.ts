import { NAME_FIELD } from '../firestore/fields/fieldPaths';
import { alternatives, type Condition } from '../firestore/query/alternatives';
import type { Order, StructuredQuery } from '../firestore/wire';
import type { FieldOverride, Index, IndexField, IndexFile } from './IndexFile';

/** An entry, under the key of the list in firestore.indexes.json to which it has to be added. */
export type MissingIndex = { indexes: Index } | { fieldOverrides: FieldOverride };

/** What one alternative of a query asks of the indexes. */
interface Need extends Omit<Index, 'fields'> {
  /** Fields fixed by "==" or "array-contains". */
  fixed: IndexField[];
  sorted: IndexField[];
}

/** What every field has, unless an override replaces it. */
const AUTOMATIC: FieldOverride['indexes'] = [
  { order: 'ASCENDING', queryScope: 'COLLECTION' },
  { order: 'DESCENDING', queryScope: 'COLLECTION' },
  { arrayConfig: 'CONTAINS', queryScope: 'COLLECTION' },
];

/**
 * The entry without which the real service would refuse the query, or undefined. Google's emulator checks
 * no indexes, so a missing one would otherwise show only after a release.
 */
export function missingIndex(
  { from, where, orderBy = [] }: StructuredQuery,
  file: IndexFile,
): MissingIndex | undefined {
  const [{ collectionId, allDescendants }] = from;
  const needs = alternatives(where).map(
    (conditions): Need => ({
      collectionGroup: collectionId,
      queryScope: allDescendants ? 'COLLECTION_GROUP' : 'COLLECTION',
      fixed: fixedFields(conditions),
      sorted: sortedFields(conditions, orderBy),
    }),
  );
  const unserved = needs.find((need) => !isServed(need, file));
  return unserved && entryFor(unserved, file);
}

function fieldsWith(conditions: Condition[], operators: Condition['operator'][]): string[] {
  const fields = conditions.filter(({ operator }) => operators.includes(operator)).map(({ field }) => field);
  return [...new Set(fields)].filter((field) => field !== NAME_FIELD);
}

function fixedFields(conditions: Condition[]): IndexField[] {
  return [
    ...fieldsWith(conditions, ['==']).map((fieldPath): IndexField => ({ fieldPath, order: 'ASCENDING' })),
    ...fieldsWith(conditions, ['contains']).map(
      (fieldPath): IndexField => ({ fieldPath, arrayConfig: 'CONTAINS' }),
    ),
  ];
}

/** A range orders by its field too, and an equality leaves nothing to order. */
function sortedFields(conditions: Condition[], orderBy: Order[]): IndexField[] {
  const asked = orderBy.map(({ field, direction = 'ASCENDING' }) => ({
    fieldPath: field.fieldPath,
    order: direction,
  }));
  const ranges = fieldsWith(conditions, ['!=', '<', '<=', '>', '>='])
    .filter((fieldPath) => !asked.some((field) => field.fieldPath === fieldPath))
    .sort()
    .map((fieldPath) => ({ fieldPath, order: asked.at(-1)?.order ?? 'ASCENDING' }));
  const equalities = fieldsWith(conditions, ['==']);
  const beforeName = asked.at(-1)?.fieldPath === NAME_FIELD ? -1 : asked.length;
  const sorted = asked.toSpliced(beforeName, 0, ...ranges);
  return withoutImpliedName(sorted.filter(({ fieldPath }) => !equalities.includes(fieldPath)));
}

/** Every index ends with the name, in the direction of its last field. Only another direction is spelled out. */
function withoutImpliedName(fields: IndexField[]): IndexField[] {
  const last = fields.at(-1);
  const isImplied = last?.fieldPath === NAME_FIELD && last.order === (fields.at(-2)?.order ?? last.order);
  return isImplied ? fields.slice(0, -1) : fields;
}

/** The service merges indexes that end in the same order. Together they must hold every fixed field. */
function isServed(need: Need, file: IndexFile): boolean {
  if (need.fixed.length + need.sorted.length === 0) return true;
  const helpful = availableIndexes(need, file)
    .map(withoutImpliedName)
    .filter((fields) => helps(fields, need));
  const covered = helpful.flatMap((fields) => fields.slice(0, fields.length - need.sorted.length));
  return helpful.length > 0 && need.fixed.every((field) => isAmong(field, covered));
}

/** Some of the fixed fields, in any order and direction, and then exactly the sorted ones. */
function helps(fields: IndexField[], { fixed, sorted }: Need): boolean {
  const split = fields.length - sorted.length;
  return (
    split >= 0 &&
    fields.slice(0, split).every((field) => isAmong(field, fixed)) &&
    fields
      .slice(split)
      .every(
        ({ fieldPath, order }, index) =>
          fieldPath === sorted[index]?.fieldPath && order === sorted[index].order,
      )
  );
}

function isAmong({ fieldPath, arrayConfig }: IndexField, fields: IndexField[]): boolean {
  return fields.some((field) => field.fieldPath === fieldPath && field.arrayConfig === arrayConfig);
}

function availableIndexes(
  { collectionGroup, queryScope, fixed, sorted }: Need,
  file: IndexFile,
): IndexField[][] {
  const single = [...fixed, ...sorted].flatMap(({ fieldPath }) =>
    singleFieldIndexes(collectionGroup, fieldPath, file)
      .filter((index) => index.queryScope === queryScope)
      .map(({ order, arrayConfig }) => [{ fieldPath, order, arrayConfig }]),
  );
  const composite = (file.indexes ?? [])
    .filter((index) => index.collectionGroup === collectionGroup && index.queryScope === queryScope)
    .map((index) => index.fields);
  return [...single, ...composite];
}

function singleFieldIndexes(collectionGroup: string, fieldPath: string, { fieldOverrides = [] }: IndexFile) {
  const override = fieldOverrides.find(
    (entry) => entry.collectionGroup === collectionGroup && entry.fieldPath === fieldPath,
  );
  return override?.indexes ?? AUTOMATIC;
}

function entryFor({ collectionGroup, queryScope, fixed, sorted }: Need, file: IndexFile): MissingIndex {
  const fields = [...fixed, ...sorted];
  const [first] = fields;
  if (!first || fields.length > 1) return { indexes: { collectionGroup, queryScope, fields } };
  // An override replaces all that the field had, so that is repeated.
  const { fieldPath, ...kind } = first;
  const indexes = [...singleFieldIndexes(collectionGroup, fieldPath, file), { ...kind, queryScope }];
  return { fieldOverrides: { collectionGroup, fieldPath, indexes } };
}

import * as v from 'valibot';
import { StartupError } from '../StartupError';

const queryScope = v.picklist(['COLLECTION', 'COLLECTION_GROUP']);
const kind = {
  order: v.optional(v.picklist(['ASCENDING', 'DESCENDING'])),
  arrayConfig: v.optional(v.literal('CONTAINS')),
};

const indexSchema = v.object({
  collectionGroup: v.string(),
  queryScope,
  fields: v.array(v.object({ fieldPath: v.string(), ...kind })),
});

const fieldOverrideSchema = v.object({
  collectionGroup: v.string(),
  fieldPath: v.string(),
  indexes: v.array(v.object({ ...kind, queryScope })),
});

const fileSchema = v.object({
  indexes: v.optional(v.array(indexSchema)),
  fieldOverrides: v.optional(v.array(fieldOverrideSchema)),
});

export type Index = v.InferOutput<typeof indexSchema>;
export type IndexField = Index['fields'][number];
export type FieldOverride = v.InferOutput<typeof fieldOverrideSchema>;
export type IndexFile = v.InferOutput<typeof fileSchema>;

export function parseIndexFile(text: string): IndexFile {
  const result = v.safeParse(v.pipe(v.string(), v.parseJson(), fileSchema), text);
  if (result.success) return result.output;
  const [issue] = result.issues;
  const place = v.getDotPath(issue);
  throw new StartupError(
    `firestore.indexes.json has an error${place ? ` at ${place}` : ''}: ${issue.message}.`,
  );
}

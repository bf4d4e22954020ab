// The shapes of `wire.ts`, checked where a message enters. What a well-formed one asks for is judged later.
import * as v from 'valibot';
import { RpcError } from './RpcError';
import { FIELD_OPERATORS, UNARY_OPERATORS } from './wire';

const text = v.optional(v.string());
const flag = v.optional(v.boolean());
const count = v.pipe(v.number(), v.integer(), v.minValue(0));
const listOf = (item: v.GenericSchema) => v.optional(v.array(item));

const Time = v.pipe(
  v.string(),
  v.regex(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(\.\d{1,9})?Z$/),
  v.check((time) => !Number.isNaN(Date.parse(time)), 'No such time'),
);
const Values = v.object({ values: listOf(v.lazy(() => Value)) });
const Fields = v.optional(
  v.record(
    v.string(),
    v.lazy(() => Value),
  ),
);

/** An object with exactly one of these members. */
function oneOf(what: string, members: Record<string, v.GenericSchema>): v.GenericSchema {
  const kinds = new Map(
    Object.entries(members).map(([kind, schema]) => [kind, v.strictObject({ [kind]: schema })]),
  );
  return v.lazy(
    (input) => kinds.get(Object.keys(input ?? {})[0] ?? '') ?? v.never(`Unknown kind of ${what}`),
  );
}

const Value: v.GenericSchema = oneOf('value', {
  nullValue: v.nullable(v.literal('NULL_VALUE')),
  booleanValue: v.boolean(),
  integerValue: v.union([v.pipe(v.string(), v.regex(/^-?\d{1,19}$/)), v.pipe(v.number(), v.integer())]),
  doubleValue: v.union([v.number(), v.picklist(['NaN', 'Infinity', '-Infinity', '-0'])]),
  timestampValue: Time,
  stringValue: v.string(),
  bytesValue: v.string(),
  referenceValue: v.string(),
  geoPointValue: v.object({ latitude: v.optional(v.number()), longitude: v.optional(v.number()) }),
  arrayValue: Values,
  mapValue: v.object({ fields: Fields }),
});

const Field = v.object({ fieldPath: v.string() });
const Filter: v.GenericSchema = oneOf('filter', {
  compositeFilter: v.object({
    op: v.picklist(['AND', 'OR']),
    // An empty "or" has no alternative, and would hide any number of them in its neighbours from `checkFilter`.
    filters: v.pipe(v.array(v.lazy(() => Filter)), v.nonEmpty()),
  }),
  fieldFilter: v.object({ field: Field, op: v.picklist(FIELD_OPERATORS), value: Value }),
  unaryFilter: v.object({ field: Field, op: v.picklist(UNARY_OPERATORS) }),
});
const Cursor = v.optional(v.object({ ...Values.entries, before: flag }));

export const WireQuery = v.object({
  from: v.strictTuple([v.object({ collectionId: v.string(), allDescendants: flag })]),
  where: v.optional(Filter),
  orderBy: listOf(v.object({ field: Field, direction: v.optional(v.picklist(['ASCENDING', 'DESCENDING'])) })),
  startAt: Cursor,
  endAt: Cursor,
  offset: v.optional(count),
  limit: v.optional(v.union([count, v.object({ value: count })])),
});

export const WireWrites = v.array(
  v.object({
    update: v.optional(v.object({ name: v.string(), fields: Fields })),
    delete: text,
    verify: text,
    updateMask: v.optional(v.object({ fieldPaths: listOf(v.string()) })),
    updateTransforms: listOf(
      v.object({
        fieldPath: v.string(),
        setToServerValue: v.optional(v.literal('REQUEST_TIME')),
        increment: v.optional(Value),
        minimum: v.optional(Value),
        maximum: v.optional(Value),
        appendMissingElements: v.optional(Values),
        removeAllFromArray: v.optional(Values),
      }),
    ),
    currentDocument: v.optional(v.object({ exists: flag, updateTime: v.optional(Time) })),
  }),
);

const Summed = v.optional(v.object({ field: Field }));

export const WireCall = v.object({
  documents: listOf(v.string()),
  structuredAggregationQuery: v.optional(
    v.object({ aggregations: v.array(v.object({ alias: v.string(), sum: Summed, avg: Summed })) }),
  ),
});

export const WireListenRequest = v.object({
  addTarget: v.optional(
    v.object({
      targetId: v.number(),
      documents: v.optional(v.object({ documents: v.array(v.string()) })),
      query: v.optional(v.object({ parent: v.string() })),
    }),
  ),
  removeTarget: v.optional(v.number()),
});

export function checkWire(schema: v.GenericSchema, message: unknown): void {
  const problem = problemOf(schema, message);
  if (problem) throw new RpcError('INVALID_ARGUMENT', problem);
}

function problemOf(schema: v.GenericSchema, message: unknown) {
  try {
    const [issue] = v.safeParse(schema, message, { abortEarly: true }).issues ?? [];
    return issue && `Malformed request at "${v.getDotPath(issue) ?? ''}": ${issue.message}.`;
  } catch (error) {
    if (error instanceof RangeError) return 'The request is nested too deeply.';
    throw error;
  }
}

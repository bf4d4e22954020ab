// The messages of the database's protocol in their JSON form. Empty lists and maps may be left out.

/** Exactly one member is set. */
export interface Value {
  nullValue?: null | 'NULL_VALUE';
  booleanValue?: boolean;
  integerValue?: string | number;
  /** A text for "NaN", "Infinity", "-Infinity" and "-0". */
  doubleValue?: number | string;
  timestampValue?: string;
  stringValue?: string;
  bytesValue?: string;
  referenceValue?: string;
  geoPointValue?: { latitude?: number; longitude?: number };
  arrayValue?: { values?: Value[] };
  mapValue?: { fields?: Fields };
}

export type Fields = Record<string, Value>;

interface FieldReference {
  fieldPath: string;
}

export const FIELD_OPERATORS = [
  'EQUAL',
  'NOT_EQUAL',
  'LESS_THAN',
  'LESS_THAN_OR_EQUAL',
  'GREATER_THAN',
  'GREATER_THAN_OR_EQUAL',
  'IN',
  'NOT_IN',
  'ARRAY_CONTAINS',
  'ARRAY_CONTAINS_ANY',
] as const;
export type FieldOperator = (typeof FIELD_OPERATORS)[number];

export const UNARY_OPERATORS = ['IS_NULL', 'IS_NOT_NULL', 'IS_NAN', 'IS_NOT_NAN'] as const;
export type UnaryOperator = (typeof UNARY_OPERATORS)[number];

export type Filter =
  | { compositeFilter: { op: 'AND' | 'OR'; filters: Filter[] } }
  | { fieldFilter: { field: FieldReference; op: FieldOperator; value: Value } }
  | { unaryFilter: { field: FieldReference; op: UnaryOperator } };

export interface Order {
  field: FieldReference;
  direction?: 'ASCENDING' | 'DESCENDING';
}

interface Cursor {
  values?: Value[];
  /** The position lies just before the given values, else just after them. */
  before?: boolean;
}

export interface StructuredQuery {
  from: [{ collectionId: string; allDescendants?: boolean }];
  where?: Filter;
  orderBy?: Order[];
  startAt?: Cursor;
  endAt?: Cursor;
  offset?: number;
  limit?: number | { value: number };
}

export interface Aggregation {
  alias: string;
  count?: object;
  sum?: { field: FieldReference };
  avg?: { field: FieldReference };
}

export interface Transform {
  fieldPath: string;
  setToServerValue?: 'REQUEST_TIME';
  increment?: Value;
  minimum?: Value;
  maximum?: Value;
  appendMissingElements?: { values?: Value[] };
  removeAllFromArray?: { values?: Value[] };
}

/** One of `update`, `delete` and `verify` is set. */
export interface Write {
  update?: { name: string; fields?: Fields };
  delete?: string;
  verify?: string;
  updateMask?: { fieldPaths?: string[] };
  updateTransforms?: Transform[];
  currentDocument?: { exists?: boolean; updateTime?: string };
}

export interface WriteResult {
  updateTime?: string;
  transformResults?: Value[];
}

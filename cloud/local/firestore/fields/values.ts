// Stored values: their order across all types, and their arithmetic.
import { RpcError } from '../RpcError';
import type { Fields, Value } from '../wire';

export const TYPE_ORDER = {
  null: 0,
  boolean: 1,
  number: 2,
  timestamp: 3,
  string: 4,
  bytes: 5,
  reference: 6,
  geoPoint: 7,
  array: 8,
  map: 9,
};

export function typeOrder(value: Value): number {
  if (value.stringValue !== undefined) return TYPE_ORDER.string;
  if (value.integerValue !== undefined || value.doubleValue !== undefined) return TYPE_ORDER.number;
  if (value.referenceValue !== undefined) return TYPE_ORDER.reference;
  if (value.timestampValue !== undefined) return TYPE_ORDER.timestamp;
  if (value.booleanValue !== undefined) return TYPE_ORDER.boolean;
  if (value.nullValue !== undefined) return TYPE_ORDER.null;
  if (value.arrayValue) return TYPE_ORDER.array;
  if (value.mapValue) return TYPE_ORDER.map;
  if (value.bytesValue !== undefined) return TYPE_ORDER.bytes;
  if (value.geoPointValue) return TYPE_ORDER.geoPoint;
  throw new RpcError('INVALID_ARGUMENT', `Unknown kind of value: ${JSON.stringify(value)}`);
}

export const numberOf = (value: Value) => Number(value.integerValue ?? value.doubleValue);

export const elementsOf = (value: Value | undefined) => value?.arrayValue?.values ?? [];

export const equalValues = (a: Value, b: Value) => compareValues(a, b) === 0;

export function compareValues(a: Value, b: Value): number {
  const type = typeOrder(a);
  const otherType = typeOrder(b);
  if (type !== otherType) return type - otherType;
  switch (type) {
    case TYPE_ORDER.null:
      return 0;
    case TYPE_ORDER.boolean:
      return Number(a.booleanValue) - Number(b.booleanValue);
    case TYPE_ORDER.number:
      return compareNumbers(numberOf(a), numberOf(b));
    case TYPE_ORDER.timestamp:
      return compareTimes(a.timestampValue, b.timestampValue);
    case TYPE_ORDER.string:
      return compareTexts(a.stringValue, b.stringValue);
    case TYPE_ORDER.bytes:
      return Buffer.from(a.bytesValue ?? '', 'base64').compare(Buffer.from(b.bytesValue ?? '', 'base64'));
    case TYPE_ORDER.reference:
      return compareNames(a.referenceValue, b.referenceValue);
    case TYPE_ORDER.geoPoint:
      return (
        compareNumbers(a.geoPointValue?.latitude, b.geoPointValue?.latitude) ||
        compareNumbers(a.geoPointValue?.longitude, b.geoPointValue?.longitude)
      );
    case TYPE_ORDER.array:
      return compareLists(elementsOf(a), elementsOf(b));
    default:
      return compareLists(flatten(a.mapValue?.fields), flatten(b.mapValue?.fields));
  }
}

/** NaN comes before every number. */
function compareNumbers(a = 0, b = 0): number {
  if (a < b) return -1;
  if (a > b) return 1;
  return Number(Number.isNaN(b)) - Number(Number.isNaN(a));
}

/** Times come with 0 to 9 digits after the second. */
function compareTimes(a = '', b = ''): number {
  if (a.length === b.length) return compareTexts(a, b);
  const padded = (time: string) => time.slice(0, 19) + time.slice(20, -1).padEnd(9, '0');
  return compareTexts(padded(a), padded(b));
}

const SLASH = 0x2f;
const isSurrogate = (unit: number) => (unit & 0xf800) === 0xd800;

/** By code point, which differs from JavaScript's own order; `lowest` is a character that precedes all others. */
function compareTexts(a = '', b = '', lowest = -1): number {
  if (a === b) return 0;
  const shared = Math.min(a.length, b.length);
  for (let index = 0; index < shared; index++) {
    const left = a.charCodeAt(index);
    const right = b.charCodeAt(index);
    if (left === right) continue;
    if (left === lowest) return -1;
    if (right === lowest) return 1;
    return Number(isSurrogate(left)) - Number(isSurrogate(right)) || left - right;
  }
  return a.length - b.length;
}

/** Document names compare segment by segment. */
const compareNames = (a = '', b = '') => compareTexts(a, b, SLASH);

function compareLists(a: Value[], b: Value[]): number {
  for (const [index, left] of a.entries()) {
    const right = b[index];
    if (!right) break;
    const order = compareValues(left, right);
    if (order) return order;
  }
  return a.length - b.length;
}

/** Maps compare as the list key, value, key, value … with their keys in order. */
function flatten(fields: Fields = {}): Value[] {
  return Object.entries(fields)
    .sort(([a], [b]) => compareTexts(a, b))
    .flatMap(([key, value]) => [{ stringValue: key }, value]);
}

export const isNumber = (value: Value | undefined): value is Value =>
  value !== undefined && typeOrder(value) === TYPE_ORDER.number;

/** JSON has no NaN and no infinity, so these travel as texts. */
export const doubleValue = (number: number): Value => ({
  doubleValue: Number.isFinite(number) ? number : String(number),
});

const LARGEST_INTEGER = 2n ** 63n - 1n;
const SMALLEST_INTEGER = -(2n ** 63n);

/** Two integers give an integer, which stops at the ends of its range. */
export function addNumbers(a: Value, b: Value): Value {
  if (a.integerValue === undefined || b.integerValue === undefined)
    return doubleValue(numberOf(a) + numberOf(b));
  const sum = BigInt(a.integerValue) + BigInt(b.integerValue);
  if (sum > LARGEST_INTEGER) return { integerValue: String(LARGEST_INTEGER) };
  return { integerValue: String(sum < SMALLEST_INTEGER ? SMALLEST_INTEGER : sum) };
}

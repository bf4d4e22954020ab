// Between stored values and plain JavaScript, where a time is a `Date`.
import { RpcError } from '../RpcError';
import type { Fields, Value } from '../wire';
import { doubleValue, elementsOf, isNumber, numberOf } from './values';

export function toValue(plain: unknown): Value {
  if (plain === null) return { nullValue: null };
  if (typeof plain === 'string') return { stringValue: plain };
  if (typeof plain === 'boolean') return { booleanValue: plain };
  if (typeof plain === 'number') {
    return Number.isSafeInteger(plain) ? { integerValue: String(plain) } : doubleValue(plain);
  }
  if (plain instanceof Date) return { timestampValue: plain.toISOString() };
  if (plain instanceof Uint8Array) return { bytesValue: Buffer.from(plain).toString('base64') };
  if (Array.isArray(plain)) return { arrayValue: { values: plain.map(toValue) } };
  if (typeof plain === 'object') return { mapValue: { fields: toFields(plain) } };
  throw new RpcError('INVALID_ARGUMENT', `A value of the type ${typeof plain} can't be stored.`);
}

/** Undefined fields are dropped, as in the app. */
export function toFields(plain: object): Fields {
  const defined = Object.entries(plain).filter(([, value]) => value !== undefined);
  return Object.fromEntries(defined.map(([key, value]) => [key, toValue(value)]));
}

function fromValue(value: Value): unknown {
  if (value.timestampValue !== undefined) return new Date(value.timestampValue);
  if (value.bytesValue !== undefined) return Buffer.from(value.bytesValue, 'base64');
  if (value.arrayValue) return elementsOf(value).map(fromValue);
  if (value.mapValue) return fromFields(value.mapValue.fields);
  if (value.geoPointValue) return { ...value.geoPointValue };
  const simple = value.stringValue ?? value.booleanValue ?? value.referenceValue ?? null;
  return isNumber(value) ? numberOf(value) : simple;
}

export function fromFields(fields: Fields = {}): Record<string, unknown> {
  return Object.fromEntries(Object.entries(fields).map(([key, value]) => [key, fromValue(value)]));
}

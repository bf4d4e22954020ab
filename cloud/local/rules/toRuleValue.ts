import { parseTime } from '../firestore/fields/times';
import type { StoredDocument } from '../firestore/StoredDocument';
import type { Fields, Value } from '../firestore/wire';
import { LatLng, Path, type RuleMap, type RuleValue, Timestamp } from './evaluation/values';

export function fromStored(value: Value): RuleValue {
  if (value.integerValue !== undefined) return BigInt(value.integerValue);
  if (value.doubleValue !== undefined) return Number(value.doubleValue);
  if (value.timestampValue !== undefined) return fromMicroseconds(parseTime(value.timestampValue));
  if (value.bytesValue !== undefined) return Buffer.from(value.bytesValue, 'base64');
  if (value.referenceValue !== undefined) return fromName(value.referenceValue);
  if (value.geoPointValue)
    return new LatLng(value.geoPointValue.latitude ?? 0, value.geoPointValue.longitude ?? 0);
  if (value.arrayValue) return (value.arrayValue.values ?? []).map(fromStored);
  if (value.mapValue) return fromFields(value.mapValue.fields);
  return value.stringValue ?? value.booleanValue ?? null;
}

function fromFields(fields: Fields = {}): RuleMap {
  return new Map(Object.entries(fields).map(([key, value]) => [key, fromStored(value)]));
}

/** Stored documents never change in place, so each is converted once. */
const resources = new WeakMap<StoredDocument, RuleMap>();

/** A document as `resource` and `get()` show it. */
export function fromDocument(document: StoredDocument): RuleMap {
  const converted = resources.get(document);
  if (converted) return converted;
  const resource = new Map<string, RuleValue>([
    ['data', fromFields(document.fields)],
    ['id', document.name.slice(document.name.lastIndexOf('/') + 1)],
    ['__name__', fromName(document.name)],
  ]);
  resources.set(document, resource);
  return resource;
}

/** Names begin with "projects/P/databases", but rules speak of "/databases". */
export function fromName(name: string): Path {
  return new Path(name.split('/').slice(2));
}

export function fromMicroseconds(microseconds: number): Timestamp {
  return new Timestamp(BigInt(microseconds) * 1000n);
}

export function fromJson(json: unknown): RuleValue {
  if (typeof json === 'number') return Number.isInteger(json) ? BigInt(json) : json;
  if (typeof json === 'string' || typeof json === 'boolean') return json;
  if (Array.isArray(json)) return json.map(fromJson);
  if (!json) return null;
  return new Map(Object.entries(json).map(([key, value]) => [key, fromJson(value)]));
}

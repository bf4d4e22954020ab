import type { Comparison } from '../syntax/tree';
import { fail } from './RulesError';

/** An int is a bigint and a float a number, so that 5 / 2 is 2 and 5 / 2.0 is 2.5. */
export interface ValueTypes {
  null: null;
  bool: boolean;
  int: bigint;
  float: number;
  string: string;
  bytes: Buffer;
  list: RuleValue[];
  map: RuleMap;
  set: ValueSet;
  path: Path;
  timestamp: Timestamp;
  duration: Duration;
  latlng: LatLng;
  difference: MapDifference;
  partialMap: PartialMap;
  filteredField: FilteredField;
}

export type RuleValue = Scalar | Tagged | RuleValue[] | Map<string, RuleValue>;
export type RuleMap = Map<string, RuleValue>;
type Scalar = null | boolean | bigint | number | string | Buffer;
type Tagged = ValueSet | Path | Timestamp | Duration | LatLng | MapDifference | PartialMap | FilteredField;

export class Path {
  readonly type = 'path';
  constructor(readonly segments: string[]) {}
}

export class Timestamp {
  readonly type = 'timestamp';
  constructor(readonly nanos: bigint) {}
}

export class Duration {
  readonly type = 'duration';
  constructor(readonly nanos: bigint) {}
}

export class LatLng {
  readonly type = 'latlng';
  constructor(
    readonly latitude: number,
    readonly longitude: number,
  ) {}
}

export class ValueSet {
  readonly type = 'set';
  readonly items: RuleValue[] = [];

  constructor(items: RuleValue[]) {
    for (const item of items) if (!this.has(item)) this.items.push(item);
  }

  has(wanted: RuleValue): boolean {
    return this.items.some((item) => equal(item, wanted));
  }
}

/** What `map.diff()` returns. */
export class MapDifference {
  readonly type = 'difference';
  constructor(readonly keys: Record<'added' | 'removed' | 'changed' | 'unchanged', string[]>) {}
}

/** A map of which a query fixes some fields. That a key is not among them proves nothing. */
export class PartialMap {
  readonly type = 'partialMap';
  constructor(readonly known: RuleMap = new Map()) {}
}

/** A field of which a query fixes no value, but a range or an element. It can only say "proved". */
export interface FilteredField {
  readonly type: 'filteredField';
  /** Does `field OPERATOR other` hold for every value that the query lets through? */
  proves(operator: Comparison, other: RuleValue): boolean;
  provesElement(item: RuleValue): boolean;
}

export function typeOf(value: RuleValue): keyof ValueTypes {
  if (value === null) return 'null';
  if (typeof value === 'boolean') return 'bool';
  if (typeof value === 'bigint') return 'int';
  if (typeof value === 'number') return 'float';
  if (typeof value === 'string') return 'string';
  if (Array.isArray(value)) return 'list';
  if (value instanceof Map) return 'map';
  return Buffer.isBuffer(value) ? 'bytes' : value.type;
}

export function isType<Type extends keyof ValueTypes>(
  value: RuleValue,
  type: Type,
): value is ValueTypes[Type] {
  return typeOf(value) === type;
}

export function expectType<Type extends keyof ValueTypes>(value: RuleValue, type: Type): ValueTypes[Type] {
  return isType(value, type) ? value : fail(`expected ${type}, found ${typeOf(value)}`);
}

export function isNumber(value: RuleValue): value is bigint | number {
  return typeof value === 'bigint' || typeof value === 'number';
}

export function leftOpen(): never {
  return fail('the filters of the query leave this open');
}

/** The operator `==`, for which 1 equals 1.0. */
export function equal(a: RuleValue, b: RuleValue): boolean {
  return isNumber(a) && isNumber(b) ? order(a, b) === 0 : identical(a, b);
}

/** Equality inside lists and maps, where 1 and 1.0 differ. */
export function identical(a: RuleValue, b: RuleValue): boolean {
  if (isType(a, 'filteredField') || isType(b, 'filteredField')) leftOpen();
  if (a instanceof PartialMap || b instanceof PartialMap) return isAnyMap(a) && isAnyMap(b) && leftOpen();
  if (Array.isArray(a) && Array.isArray(b)) {
    return a.length === b.length && a.every((item, index) => identicalIfPresent(item, b[index]));
  }
  if (a instanceof Map && b instanceof Map) {
    return a.size === b.size && [...a].every(([key, item]) => identicalIfPresent(item, b.get(key)));
  }
  if (a instanceof ValueSet && b instanceof ValueSet) {
    return a.items.length === b.items.length && a.items.every((item) => b.has(item));
  }
  if (a instanceof Path && b instanceof Path) return a.segments.join('/') === b.segments.join('/');
  if (a instanceof LatLng && b instanceof LatLng)
    return a.latitude === b.latitude && a.longitude === b.longitude;
  if (a instanceof Timestamp || a instanceof Duration || Buffer.isBuffer(a)) {
    return typeOf(a) === typeOf(b) && order(a, b) === 0;
  }
  return a === b;
}

function identicalIfPresent(a: RuleValue, b: RuleValue | undefined): boolean {
  return b !== undefined && identical(a, b);
}

export function isAnyMap(value: RuleValue): value is RuleMap | PartialMap {
  return value instanceof Map || value instanceof PartialMap;
}

export function listHas(list: RuleValue[], wanted: RuleValue): boolean {
  return list.some((item) => identical(item, wanted));
}

/** -1, 0 or 1, and NaN beside NaN. Only values of one ordered type can be compared. */
export function order(a: RuleValue, b: RuleValue): number {
  const comparable = typeOf(a) === typeOf(b) || (isNumber(a) && isNumber(b));
  if (!comparable) fail(`cannot compare ${typeOf(a)} with ${typeOf(b)}`);
  const [left, right] = [sortKey(a), sortKey(b)];
  if (left < right) return -1;
  if (left > right) return 1;
  return left >= right ? 0 : Number.NaN;
}

function sortKey(value: RuleValue): bigint | number | string {
  if (isNumber(value) || typeof value === 'string') return value;
  if (value instanceof Timestamp || value instanceof Duration) return value.nanos;
  return Buffer.isBuffer(value) ? value.toString('latin1') : fail(`${typeOf(value)} has no order`);
}

import type { Arithmetic, Comparison } from '../syntax/tree';
import { fail } from './RulesError';
import {
  Duration,
  equal,
  expectType,
  isAnyMap,
  isNumber,
  isType,
  leftOpen,
  listHas,
  order,
  PartialMap,
  Path,
  type RuleValue,
  Timestamp,
  typeOf,
  ValueSet,
} from './values';

const COMPARISONS: Record<Comparison, (a: RuleValue, b: RuleValue) => boolean> = {
  '==': equal,
  '!=': (a, b) => !equal(a, b),
  '<': (a, b) => order(a, b) < 0,
  '<=': (a, b) => order(a, b) <= 0,
  '>': (a, b) => order(a, b) > 0,
  '>=': (a, b) => order(a, b) >= 0,
};

/** a < b is b > a. */
const MIRRORED: Record<Comparison, Comparison> = {
  '==': '==',
  '!=': '!=',
  '<': '>',
  '<=': '>=',
  '>': '<',
  '>=': '<=',
};

const INT_ARITHMETIC: Record<Arithmetic, (a: bigint, b: bigint) => bigint> = {
  '+': (a, b) => a + b,
  '-': (a, b) => a - b,
  '*': (a, b) => a * b,
  '/': (a, b) => (b === 0n ? fail('division by zero') : a / b),
  '%': (a, b) => (b === 0n ? fail('division by zero') : a % b),
};

const FLOAT_ARITHMETIC: Record<Arithmetic, (a: number, b: number) => number> = {
  '+': (a, b) => a + b,
  '-': (a, b) => a - b,
  '*': (a, b) => a * b,
  '/': (a, b) => a / b,
  '%': (a, b) => a % b,
};

const TIME_RESULTS: Record<string, typeof Timestamp | typeof Duration> = {
  'timestamp + duration': Timestamp,
  'duration + timestamp': Timestamp,
  'timestamp - duration': Timestamp,
  'timestamp - timestamp': Duration,
  'duration + duration': Duration,
  'duration - duration': Duration,
};

export function applyOperator(
  operator: Comparison | Arithmetic | 'in',
  a: RuleValue,
  b: RuleValue,
): RuleValue {
  if (operator === 'in') return contains(b, a);
  return isComparison(operator) ? compare(operator, a, b) : calculate(operator, a, b);
}

function isComparison(operator: string): operator is Comparison {
  return operator in COMPARISONS;
}

function compare(operator: Comparison, a: RuleValue, b: RuleValue): boolean {
  if (isType(a, 'filteredField')) return a.proves(operator, b) || leftOpen();
  if (isType(b, 'filteredField')) return b.proves(MIRRORED[operator], a) || leftOpen();
  return COMPARISONS[operator](a, b);
}

function contains(container: RuleValue, item: RuleValue): boolean {
  if (isType(item, 'filteredField')) leftOpen();
  if (isType(container, 'filteredField')) return container.provesElement(item) || leftOpen();
  if (isAnyMap(container)) return typeof item === 'string' && fieldIfPresent(container, item) !== undefined;
  if (container instanceof ValueSet) return container.has(item);
  return listHas(expectType(container, 'list'), item);
}

function calculate(operator: Arithmetic, a: RuleValue, b: RuleValue): RuleValue {
  if (typeof a === 'bigint' && typeof b === 'bigint') {
    const result = INT_ARITHMETIC[operator](a, b);
    return BigInt.asIntN(64, result) === result ? result : fail('int overflow');
  }
  if (isNumber(a) && isNumber(b)) return FLOAT_ARITHMETIC[operator](Number(a), Number(b));
  if (operator === '+' && typeof a === 'string' && typeof b === 'string') return a + b;
  const signature = `${typeOf(a)} ${operator} ${typeOf(b)}`;
  const Result = TIME_RESULTS[signature];
  if (Result && isTime(a) && isTime(b)) return new Result(INT_ARITHMETIC[operator](a.nanos, b.nanos));
  return fail(`there is no ${signature}`);
}

function isTime(value: RuleValue): value is Timestamp | Duration {
  return value instanceof Timestamp || value instanceof Duration;
}

export function negate(value: RuleValue): RuleValue {
  return isNumber(value) ? -value : new Duration(-expectType(value, 'duration').nanos);
}

/** The operator `is`. */
export function hasType(value: RuleValue, type: string): boolean {
  if (isType(value, 'filteredField')) leftOpen();
  if (type === 'number') return isNumber(value);
  if (type === 'map') return isAnyMap(value);
  // The service answers false to `is set`, even for a set.
  return type !== 'set' && typeOf(value) === type;
}

/** Undefined only where the field is surely absent. */
export function fieldIfPresent(of: RuleValue, name: string): RuleValue | undefined {
  if (of instanceof PartialMap) return of.known.has(name) ? of.known.get(name) : leftOpen();
  if (isType(of, 'filteredField')) leftOpen();
  return of instanceof Map ? of.get(name) : undefined;
}

export function fieldOf(of: RuleValue, name: string): RuleValue {
  const found = fieldIfPresent(of, name);
  return found === undefined ? fail(`${typeOf(of)} has no field ${name}`) : found;
}

export function itemAt(of: RuleValue, index: RuleValue): RuleValue {
  if (isAnyMap(of)) return fieldOf(of, expectType(index, 'string'));
  const found = itemsOf(of)[Number(expectType(index, 'int'))];
  return found === undefined ? fail('no such position') : found;
}

export function rangeOf(of: RuleValue, from: RuleValue, to: RuleValue): RuleValue {
  const items = itemsOf(of);
  const [start, end] = [Number(expectType(from, 'int')), Number(expectType(to, 'int'))];
  const shortest = Array.isArray(of) ? 1 : 0;
  if (start < 0 || end > items.length || end - start < shortest) fail('no such range');
  return of instanceof Path ? new Path(of.segments.slice(start, end)) : items.slice(start, end);
}

function itemsOf(value: RuleValue): string | RuleValue[] {
  if (value instanceof Path) return value.segments;
  return typeof value === 'string' ? value : expectType(value, 'list');
}

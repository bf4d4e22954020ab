import { builtIn } from './builtIn';
import { fieldIfPresent } from './operators';
import { toText } from './textBuiltIns';
import {
  equal,
  expectType,
  leftOpen,
  listHas,
  MapDifference,
  type RuleMap,
  type RuleValue,
  ValueSet,
} from './values';

const LIST_METHODS = [
  builtIn('size', ['list'], (list) => BigInt(list.length)),
  builtIn('hasAny', ['list', 'list'], (list, other) => other.some((item) => listHas(list, item))),
  builtIn('hasAll', ['list', 'list'], (list, other) => other.every((item) => listHas(list, item))),
  builtIn('hasOnly', ['list', 'list'], (list, other) => list.every((item) => listHas(other, item))),
  builtIn('removeAll', ['list', 'list'], (list, other) => list.filter((item) => !listHas(other, item))),
  builtIn('concat', ['list', 'list'], (list, other) => [...list, ...other]),
  builtIn('join', ['list', 'string'], (list, separator) => list.map(toText).join(separator)),
  builtIn('toSet', ['list'], (list) => new ValueSet(list)),
  builtIn(
    'hasAny',
    ['filteredField', 'list'],
    (field, other) => other.some((item) => field.provesElement(item)) || leftOpen(),
  ),
];

const SET_METHODS = [
  builtIn('size', ['set'], (set) => BigInt(set.items.length)),
  builtIn('hasAny', ['set', 'any'], (set, other) => toSet(other).items.some((item) => set.has(item))),
  builtIn('hasAll', ['set', 'any'], (set, other) => isSubset(toSet(other), set)),
  builtIn('hasOnly', ['set', 'any'], (set, other) => isSubset(set, toSet(other))),
  builtIn('union', ['set', 'set'], (set, other) => new ValueSet([...set.items, ...other.items])),
  builtIn(
    'intersection',
    ['set', 'set'],
    (set, other) => new ValueSet(set.items.filter((item) => other.has(item))),
  ),
  builtIn(
    'difference',
    ['set', 'set'],
    (set, other) => new ValueSet(set.items.filter((item) => !other.has(item))),
  ),
];

const MAP_METHODS = [
  builtIn('size', ['map'], (map) => BigInt(map.size)),
  builtIn('keys', ['map'], (map) => [...map.keys()].sort()),
  builtIn('values', ['map'], (map) => [...map.values()]),
  builtIn('get', ['map', 'any', 'any'], getOrDefault),
  builtIn('get', ['partialMap', 'any', 'any'], getOrDefault),
  builtIn('diff', ['map', 'map'], diff),
  builtIn('addedKeys', ['difference'], ({ keys }) => new ValueSet(keys.added)),
  builtIn('removedKeys', ['difference'], ({ keys }) => new ValueSet(keys.removed)),
  builtIn('changedKeys', ['difference'], ({ keys }) => new ValueSet(keys.changed)),
  builtIn('unchangedKeys', ['difference'], ({ keys }) => new ValueSet(keys.unchanged)),
  builtIn(
    'affectedKeys',
    ['difference'],
    ({ keys }) => new ValueSet([...keys.added, ...keys.removed, ...keys.changed]),
  ),
];

export const COLLECTION_METHODS = [...LIST_METHODS, ...SET_METHODS, ...MAP_METHODS];

function toSet(listOrSet: RuleValue): ValueSet {
  return listOrSet instanceof ValueSet ? listOrSet : new ValueSet(expectType(listOrSet, 'list'));
}

function isSubset(part: ValueSet, whole: ValueSet): boolean {
  return part.items.every((item) => whole.has(item));
}

/** A list of keys reaches into nested maps. */
function getOrDefault(map: RuleValue, keys: RuleValue, otherwise: RuleValue): RuleValue {
  let reached = map;
  for (const key of Array.isArray(keys) ? keys : [keys]) {
    const inner = fieldIfPresent(reached, expectType(key, 'string'));
    if (inner === undefined) return otherwise;
    reached = inner;
  }
  return reached;
}

function diff(current: RuleMap, earlier: RuleMap): MapDifference {
  const removed = [...earlier.keys()].filter((key) => !current.has(key));
  const keys: MapDifference['keys'] = { added: [], removed, changed: [], unchanged: [] };
  for (const [key, value] of current) {
    const before = earlier.get(key);
    if (before === undefined) keys.added.push(key);
    else keys[equal(value, before) ? 'unchanged' : 'changed'].push(key);
  }
  return new MapDifference(keys);
}

import { fieldReader } from '../fields/fieldPaths';
import { compareValues, elementsOf, equalValues, typeOrder } from '../fields/values';
import type { StoredDocument } from '../StoredDocument';
import type { FieldOperator, Filter, UnaryOperator, Value } from '../wire';

const isNull = (value: Value) => value.nullValue !== undefined;
const isNotANumber = (value: Value) => value.doubleValue === 'NaN';

/** Null and NaN lie in no range, and no "in" list finds them. */
const isOrdinary = (value: Value) => !isNull(value) && !isNotANumber(value);

const isIn = (found: Value, list: Value) => elementsOf(list).some((value) => equalValues(value, found));

const range = (accepts: (order: number) => boolean) => (found: Value, bound: Value) =>
  typeOrder(found) === typeOrder(bound) &&
  isOrdinary(found) &&
  isOrdinary(bound) &&
  accepts(compareValues(found, bound));

const UNARY: Record<UnaryOperator, (found: Value) => boolean> = {
  IS_NULL: isNull,
  IS_NOT_NULL: (found) => !isNull(found),
  IS_NAN: isNotANumber,
  IS_NOT_NAN: isOrdinary,
};

const BINARY: Record<FieldOperator, (found: Value, given: Value) => boolean> = {
  EQUAL: equalValues,
  NOT_EQUAL: (found, given) => !isNull(found) && !equalValues(found, given),
  LESS_THAN: range((order) => order < 0),
  LESS_THAN_OR_EQUAL: range((order) => order <= 0),
  GREATER_THAN: range((order) => order > 0),
  GREATER_THAN_OR_EQUAL: range((order) => order >= 0),
  IN: (found, list) => isOrdinary(found) && isIn(found, list),
  NOT_IN: (found, list) => !isNull(found) && !isIn(found, list) && !elementsOf(list).some(isNull),
  ARRAY_CONTAINS: (found, given) => isIn(given, found),
  ARRAY_CONTAINS_ANY: (found, list) => elementsOf(found).some((element) => BINARY.IN(element, list)),
};

/** A missing field passes no filter, not even "!=". */
export function compileFilter(filter: Filter | undefined): (document: StoredDocument) => boolean {
  if (!filter) return () => true;
  if ('compositeFilter' in filter) {
    const parts = filter.compositeFilter.filters.map(compileFilter);
    return filter.compositeFilter.op === 'OR'
      ? (document) => parts.some((passes) => passes(document))
      : (document) => parts.every((passes) => passes(document));
  }
  const isUnary = 'unaryFilter' in filter;
  const read = fieldReader((isUnary ? filter.unaryFilter : filter.fieldFilter).field.fieldPath);
  return (document) => {
    const found = read(document);
    if (!found) return false;
    return isUnary
      ? UNARY[filter.unaryFilter.op](found)
      : BINARY[filter.fieldFilter.op](found, filter.fieldFilter.value);
  };
}

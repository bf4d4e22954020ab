import { formatTime } from '../fields/times';
import { addNumbers, compareValues, elementsOf, equalValues, isNumber } from '../fields/values';
import type { Transform, Value } from '../wire';

/** What a marker in a write (server timestamp, increment, array union …) makes of a field's present value. */
export function transform(present: Value | undefined, marker: Transform, requestTime: number): Value {
  const { increment, minimum, maximum, appendMissingElements, removeAllFromArray } = marker;
  if (marker.setToServerValue) return { timestampValue: formatTime(requestTime) };
  if (increment) return isNumber(present) ? addNumbers(present, increment) : increment;
  if (minimum) return isNumber(present) && compareValues(present, minimum) <= 0 ? present : minimum;
  if (maximum) return isNumber(present) && compareValues(present, maximum) >= 0 ? present : maximum;
  const values = elementsOf(present).filter((value) => !includes(removeAllFromArray?.values ?? [], value));
  for (const value of appendMissingElements?.values ?? []) {
    if (!includes(values, value)) values.push(value);
  }
  return { arrayValue: { values } };
}

const includes = (values: Value[], wanted: Value) => values.some((value) => equalValues(value, wanted));

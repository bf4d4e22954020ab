import { fieldReader } from '../fields/fieldPaths';
import { addNumbers, doubleValue, isNumber, numberOf } from '../fields/values';
import type { StoredDocument } from '../StoredDocument';
import type { Aggregation, Value } from '../wire';

/** A count, or the sum or average of one field, where whatever is no number is passed over. */
export function aggregate(documents: StoredDocument[], { sum, avg }: Aggregation): Value {
  const field = (sum ?? avg)?.field;
  if (!field) return { integerValue: String(documents.length) };
  const numbers = documents.map(fieldReader(field.fieldPath)).filter(isNumber);
  const total = numbers.reduce(addNumbers, { integerValue: '0' });
  if (sum) return total;
  return numbers.length > 0 ? doubleValue(numberOf(total) / numbers.length) : { nullValue: null };
}

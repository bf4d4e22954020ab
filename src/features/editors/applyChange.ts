import { isMarker, isRemoval } from '@/core/data/gateway/database';
import { mapOf } from '@/core/data/storedValues';

/** A copy of the record after a write. A field whose marker only the server can work out stays as it was. */
export function applyChange<T extends object>(record: T, change: object): T {
  return Object.entries(change).reduce(
    (before, [path, value]) =>
      isMarker(value) && !isRemoval(value) ? before : (withValue(before, path.split('.'), value) as T),
    record,
  );
}

function withValue(map: unknown, [key = '', ...deeper]: string[], value: unknown): object {
  const { [key]: old, ...others } = mapOf(map);
  if (deeper.length > 0) return { ...others, [key]: withValue(old, deeper, value) };
  return value === undefined || isRemoval(value) ? others : { ...others, [key]: value };
}

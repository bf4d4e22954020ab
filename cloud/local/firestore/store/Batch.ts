import { isDeepStrictEqual } from 'node:util';
import type { Effect } from '../Access';
import { getField, parseFieldPath, withField } from '../fields/fieldPaths';
import { formatTime, parseTime } from '../fields/times';
import { checkDocumentName } from '../names';
import { RpcError } from '../RpcError';
import type { StoredDocument } from '../StoredDocument';
import type { Fields, Value, Write, WriteResult } from '../wire';
import { checkFields } from './checkFields';
import { transform } from './transform';

/** Works out what a list of writes would do, without touching what is stored. */
export class Batch {
  readonly #effects = new Map<string, Effect>();
  /** The first precondition that does not hold. */
  unmet: RpcError | undefined;

  constructor(
    private readonly stored: (name: string) => StoredDocument | undefined,
    private readonly version: number,
    private readonly requestTime: number,
  ) {}

  get effects(): Effect[] {
    return [...this.#effects.values()];
  }

  after(name: string): StoredDocument | undefined {
    const effect = this.#effects.get(name);
    return effect ? effect.after : this.stored(name);
  }

  add(write: Write): WriteResult {
    const name = write.update?.name ?? write.delete ?? write.verify ?? '';
    checkDocumentName(name);
    const present = this.after(name);
    const before = this.stored(name);
    this.unmet ??= unmetPrecondition(write, name, present);
    if (write.verify) {
      if (!this.#effects.has(name)) this.#effects.set(name, { method: 'get', name, before, after: before });
      return {};
    }
    if (write.delete) {
      this.#effects.set(name, { method: 'delete', name, before });
      return {};
    }
    const { fields, transformResults } = writeFields(present?.fields ?? {}, write, this.requestTime);
    checkFields(name, fields);
    // A write that changes nothing keeps the version, and so wakes no listener.
    const after =
      before && isDeepStrictEqual(before.fields, fields)
        ? before
        : { name, fields, created: present?.created ?? this.version, version: this.version };
    const updates = before || (!present && write.currentDocument?.exists);
    this.#effects.set(name, { method: updates ? 'update' : 'create', name, before, after });
    return {
      updateTime: formatTime(after.version),
      ...(transformResults.length > 0 && { transformResults }),
    };
  }
}

function unmetPrecondition({ currentDocument }: Write, name: string, present: StoredDocument | undefined) {
  const { exists, updateTime } = currentDocument ?? {};
  if (exists === true && !present) return new RpcError('NOT_FOUND', `No document to update: ${name}`);
  if (exists === false && present) return new RpcError('ALREADY_EXISTS', `Document already exists: ${name}`);
  if (updateTime && parseTime(updateTime) !== present?.version) {
    return new RpcError('FAILED_PRECONDITION', `The document has changed since it was read: ${name}`);
  }
}

function writeFields(present: Fields, write: Write, requestTime: number) {
  const given = write.update?.fields ?? {};
  let fields = write.updateMask ? present : given;
  for (const keys of (write.updateMask?.fieldPaths ?? []).map(parseFieldPath)) {
    fields = withField(fields, keys, getField(given, keys));
  }
  const transformResults: Value[] = [];
  for (const marker of write.updateTransforms ?? []) {
    const keys = parseFieldPath(marker.fieldPath);
    const value = transform(getField(fields, keys), marker, requestTime);
    fields = withField(fields, keys, value);
    transformResults.push(value.arrayValue ? { nullValue: null } : value);
  }
  return { fields, transformResults };
}

import { elementsOf, TYPE_ORDER, typeOrder } from '../fields/values';
import { RpcError } from '../RpcError';
import type { Fields, Value } from '../wire';

const LARGEST_DOCUMENT = 1024 * 1024;

/** Refuses what the real service would not store: unknown values, lists directly in lists, more than 1 MiB. */
export function checkFields(name: string, fields: Fields): void {
  if (sizeOfFields(fields) > LARGEST_DOCUMENT) {
    throw new RpcError('INVALID_ARGUMENT', `${name} exceeds the maximum size of ${LARGEST_DOCUMENT} bytes.`);
  }
}

const sizeOfText = (text = '') => Buffer.byteLength(text) + 1;

function sizeOfFields(fields: Fields = {}): number {
  return Object.entries(fields).reduce((sum, [key, value]) => sum + sizeOfText(key) + sizeOf(value), 0);
}

function sizeOf(value: Value): number {
  switch (typeOrder(value)) {
    case TYPE_ORDER.null:
    case TYPE_ORDER.boolean:
      return 1;
    case TYPE_ORDER.string:
    case TYPE_ORDER.reference:
      return sizeOfText(value.stringValue ?? value.referenceValue);
    case TYPE_ORDER.bytes:
      return Buffer.byteLength(value.bytesValue ?? '', 'base64');
    case TYPE_ORDER.map:
      return sizeOfFields(value.mapValue?.fields);
    case TYPE_ORDER.array:
      return elementsOf(value).reduce((sum, element) => {
        if (element.arrayValue) throw new RpcError('INVALID_ARGUMENT', 'Nested arrays are not allowed.');
        return sum + sizeOf(element);
      }, 0);
    default:
      return 8;
  }
}

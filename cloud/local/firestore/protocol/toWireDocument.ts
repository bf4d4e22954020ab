import { formatTime } from '../fields/times';
import type { StoredDocument } from '../StoredDocument';

export function toWireDocument({ name, fields, created, version }: StoredDocument) {
  return { name, fields, createTime: formatTime(created), updateTime: formatTime(version) };
}

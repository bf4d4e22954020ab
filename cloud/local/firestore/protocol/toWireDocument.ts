import type { StoredDocument } from '../StoredDocument';
import { formatTime } from '../times';

export function toWireDocument({ name, fields, created, version }: StoredDocument) {
  return { name, fields, createTime: formatTime(created), updateTime: formatTime(version) };
}

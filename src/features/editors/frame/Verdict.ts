/** What Save does with one field. */
export type Verdict = Write | { kind: 'skip' } | { kind: 'refuse'; message: string };

export interface Write {
  kind: 'write';
  /** Undefined removes the field. */
  value: unknown;
  /** Its parts make sense only together. Otherwise a list is changed entry by entry, and a map key by key. */
  isWhole?: boolean;
  /** Where the value goes, if not into the field itself. */
  path?: string;
  /** Further fields of the same write. */
  along?: Record<string, unknown>;
  /** What the host is told beside the change, without its being written. */
  told?: Record<string, unknown>;
  /** Leaves out `updateExtraChange`. */
  isUnstamped?: boolean;
  /** Creates a missing record, and neither stamps nor reports. */
  isMerge?: boolean;
  /** Follows the stored write. */
  after?(change: Record<string, unknown>): void;
}

export interface FieldWrite extends Write {
  name: string;
  /** The value that the person has changed. */
  opened: unknown;
}

export const isMergedList = (write: Write): write is Write & { value: unknown[] } =>
  Array.isArray(write.value) && !write.isWhole;

export const SKIP: Verdict = { kind: 'skip' };
export const refuse = (message: string): Verdict => ({ kind: 'refuse', message });
export const write = (value: unknown, more?: Omit<Write, 'kind' | 'value'>): Write => ({
  kind: 'write',
  value,
  ...more,
});

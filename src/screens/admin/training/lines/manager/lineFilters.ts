import { type LineFields, namesModule } from '../Line';

/** What a line must hold. A missing filter lets all through. */
export type LineFilters = Partial<
  Record<'agent' | 'category' | 'leadership' | 'session' | 'status' | 'day', string>
>;

export function passes(line: LineFields, { status, leadership, ...lists }: LineFilters): boolean {
  return (
    (!status || line.status === status) &&
    (!leadership || namesModule(line, leadership)) &&
    Object.entries(lists).every(
      ([name, value]) => !value || line[name as keyof typeof lists]?.includes(value),
    )
  );
}

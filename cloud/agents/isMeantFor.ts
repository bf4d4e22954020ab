import type { Line, Scene } from './conversation/Scene';

export type Audience = Pick<Scene, 'program' | 'moduleKeys'>;

/** Whether a filter list of a line lets one of these values through. A missing list lets all through, an empty none. */
export const selects = (filter: unknown, ...values: (string | undefined)[]) =>
  !Array.isArray(filter) || filter.some((entry) => entry === 'default' || values.includes(entry));

export const isOfModule = (line: Line, { moduleKeys }: Audience) =>
  !!line.leadership?.some((key) => moduleKeys.includes(key));

/**
 * Whether a line names this person's module and program: nothing else keeps a creator's lines within her edition.
 * A line of the module goes with it into any program, since programs share modules and a line names only its module's
 * own. A creator can name none but her modules, so this takes her lines to nobody else. One of the two lists may be
 * empty, but not both.
 */
export function isMeantFor(line: Line, audience: Audience, followsIntent: boolean) {
  const asIntent = followsIntent ? 'asIntent' : undefined;
  const [modules, programs] = [line.leadership, line.category].map((list) =>
    list?.length ? list : undefined,
  );
  if (!modules && !programs) return false;
  return (
    isOfModule(line, audience) ||
    (selects(modules, asIntent) && selects(programs, asIntent, audience.program))
  );
}

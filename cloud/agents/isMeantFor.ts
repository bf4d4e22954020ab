import type { Line, Scene } from './conversation/Scene';
import { admits } from './knowledge';

export type Audience = Pick<Scene, 'program' | 'moduleKeys'>;

export const isOfModule = (line: Line, { moduleKeys }: Audience) =>
  !!line.leadership?.some((key) => moduleKeys.includes(key));

/**
 * Whether a line names this person's module and program: nothing else keeps a creator's lines within her edition.
 * A line of the module goes with it into any program.
 */
export function isMeantFor(line: Line, audience: Audience, followsIntent: boolean) {
  const asIntent = followsIntent ? 'asIntent' : undefined;
  return (
    isOfModule(line, audience) ||
    (admits(line.leadership, asIntent) && admits(line.category, asIntent, audience.program))
  );
}

import type { Allow, MatchBlock, Method, PatternPart, Rules } from '../syntax/tree';
import { Evaluator, type LookUp } from './Evaluator';
import { attempt, type RulesError } from './RulesError';
import { Scope } from './Scope';
import { leftOpen, Path, type RuleMap, type RuleValue } from './values';

/** The id that a query leaves open. */
export const ANY_ID = Symbol('any id');
/** Whatever stands before the collection in a collection group query. Only `{name=**}` fits it. */
export const ANY_PARENT = Symbol('any parent');
export type Segment = string | typeof ANY_ID | typeof ANY_PARENT;

export interface Question {
  method: Method;
  path: Segment[];
  request: RuleMap;
  resource: RuleValue;
  lookUp: LookUp;
  /** Hears of each `allow` that speaks of such a request, and does not hold. */
  onFailure?(allow: Allow): void;
}

interface Fit {
  variables: [name: string, value: RuleValue | RulesError][];
  remaining: Segment[];
}

/** Whether any `allow` of any block that matches the path holds. */
export function isAllowed(rules: Rules, question: Question): boolean {
  const { method, path, request, resource, lookUp, onFailure } = question;
  const evaluator = new Evaluator(lookUp);
  const shortestRest = rules.version === 2 ? 0 : 1;

  function admits(allow: Allow, scope: Scope): boolean {
    if (!allow.methods.includes(method)) return false;
    const holds = evaluator.holds(allow.condition, scope);
    if (!holds) onFailure?.(allow);
    return holds;
  }

  function blockAllows(block: MatchBlock, segments: Segment[], outer: Scope): boolean {
    return fitsOf(block.pattern, segments, shortestRest).some(({ variables, remaining }) => {
      const scope = new Scope(outer, block.functions);
      for (const [name, value] of variables) scope.define(name, value);
      const allows = remaining.length === 0 ? block.allows : [];
      return (
        allows.some((allow) => admits(allow, scope)) ||
        block.matches.some((inner) => blockAllows(inner, remaining, scope))
      );
    });
  }

  const globals = new Scope().define('request', request).define('resource', resource);
  return blockAllows(rules.root, path, globals);
}

/** All ways in which the pattern fits the beginning of the path. */
function fitsOf(pattern: PatternPart[], path: Segment[], shortestRest: number): Fit[] {
  let fits: Fit[] = [{ variables: [], remaining: path }];
  for (const part of pattern) fits = fits.flatMap((fit) => extend(fit, part, shortestRest));
  return fits;
}

function extend({ variables, remaining }: Fit, part: PatternPart, shortestRest: number): Fit[] {
  const [next] = remaining;
  if (part.kind === 'text') return next === part.text ? [{ variables, remaining: remaining.slice(1) }] : [];

  const bind = (length: number, compute: () => RuleValue): Fit => ({
    variables: [...variables, [part.name, attempt(compute)]],
    remaining: remaining.slice(length),
  });
  if (part.kind === 'one')
    return next === undefined || next === ANY_PARENT ? [] : [bind(1, () => known(next))];

  const fits: Fit[] = [];
  for (let length = shortestRest; length <= remaining.length; length++) {
    fits.push(bind(length, () => new Path(remaining.slice(0, length).map(known))));
  }
  return fits;
}

function known(segment: Segment): string {
  return typeof segment === 'string' ? segment : leftOpen();
}

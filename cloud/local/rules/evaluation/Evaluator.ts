import { RpcError } from '../../firestore/RpcError';
import type { Call, Expression, RuleFunction } from '../syntax/tree';
import { builtIn, dispatcherOf } from './builtIn';
import { COLLECTION_METHODS } from './collectionBuiltIns';
import { LATLNG_METHODS, NUMBER_FUNCTIONS } from './numberBuiltIns';
import { applyOperator, fieldOf, hasType, itemAt, negate, rangeOf } from './operators';
import { attempt, fail, RulesError } from './RulesError';
import { Scope } from './Scope';
import { TEXT_FUNCTIONS, TEXT_METHODS } from './textBuiltIns';
import { TIME_FUNCTIONS, TIME_METHODS } from './timeBuiltIns';
import { expectType, Path, type RuleValue } from './values';

/** Finds a document before or after the request's writes; undefined if it is missing. */
export type LookUp = (path: Path, when: 'before' | 'after') => RuleValue | undefined;

const MAX_CALL_DEPTH = 21;
/** For each document that is read or written. */
const MOST_STEPS = 1000;
export const OUT_OF_STEPS = `The access rules take more than ${MOST_STEPS} steps.`;

const callMethod = dispatcherOf([...COLLECTION_METHODS, ...TEXT_METHODS, ...TIME_METHODS, ...LATLNG_METHODS]);
const callFunction = dispatcherOf([
  ...TEXT_FUNCTIONS,
  ...NUMBER_FUNCTIONS,
  ...TIME_FUNCTIONS,
  builtIn('debug', ['any'], (value) => value),
]);

/** Evaluates the conditions of one request. */
export class Evaluator {
  #callDepth = 0;
  #steps = 0;

  constructor(private readonly lookUp: LookUp) {}

  holds(condition: Expression, scope: Scope): boolean {
    return attempt(() => this.#truth(condition, scope)) === true;
  }

  #truth(expression: Expression, scope: Scope): boolean {
    return expectType(this.#evaluate(expression, scope), 'bool');
  }

  /** Every expression is a step, and some take more. Whoever runs out is refused, whatever the conditions say. */
  #count(steps: number) {
    this.#steps += steps;
    if (this.#steps > MOST_STEPS) throw new RpcError('PERMISSION_DENIED', OUT_OF_STEPS);
  }

  #evaluate(expression: Expression, scope: Scope): RuleValue {
    this.#count(1);
    const evaluate = (inner: Expression) => this.#evaluate(inner, scope);
    switch (expression.kind) {
      case 'literal':
        return expression.value;
      case 'name':
        return scope.read(expression.name);
      case 'list':
        return expression.items.map(evaluate);
      case 'map':
        return new Map(
          expression.entries.map(([key, value]) => [expectType(evaluate(key), 'string'), evaluate(value)]),
        );
      case 'path':
        return new Path(expression.segments.map(evaluate).flatMap(segmentsOf));
      case 'field':
        return fieldOf(evaluate(expression.of), expression.name);
      case 'index':
        return itemAt(evaluate(expression.of), evaluate(expression.index));
      case 'range':
        return rangeOf(evaluate(expression.of), evaluate(expression.from), evaluate(expression.to));
      case 'not':
        return !this.#truth(expression.of, scope);
      case 'minus':
        return negate(evaluate(expression.of));
      case 'is':
        this.#count(1);
        return hasType(evaluate(expression.of), expression.type);
      case 'choice': {
        const isMet = this.#truth(expression.test, scope);
        this.#count(isMet ? 1 : 3);
        return evaluate(isMet ? expression.yes : expression.no);
      }
      case 'call':
        return this.#call(expression, scope);
      case 'binary': {
        const { operator, left, right } = expression;
        if (operator === '&&' || operator === '||')
          return this.#decide(operator === '||', left, right, scope);
        return applyOperator(operator, evaluate(left), evaluate(right));
      }
    }
  }

  /** Either side of `&&` and `||` may decide, even if the other one fails. */
  #decide(decisive: boolean, left: Expression, right: Expression, scope: Scope): boolean {
    const first = attempt(() => this.#truth(left, scope));
    if (first === decisive) return decisive;
    this.#count(1);
    if (this.#truth(right, scope) === decisive) return decisive;
    if (first instanceof RulesError) throw first;
    return !decisive;
  }

  #call({ of, name, args }: Call, scope: Scope): RuleValue {
    const evaluateAll = (expressions: Expression[]) =>
      expressions.map((inner) => this.#evaluate(inner, scope));
    // The rules of file storage reach the database by `firestore.get`.
    if (of?.kind === 'name' && of.name === 'firestore' && !scope.has(of.name))
      return this.#callGlobal(name, evaluateAll(args));
    // `math.abs(x)` looks like a method of a variable `math`.
    if (of?.kind === 'name' && !scope.has(of.name))
      return callFunction(`${of.name}.${name}`, evaluateAll(args));
    if (of) return callMethod(name, evaluateAll([of, ...args]));
    const found = scope.findFunction(name);
    if (!found) return this.#callGlobal(name, evaluateAll(args));
    const values = args.map((argument) => attempt(() => this.#evaluate(argument, scope)));
    return this.#callDeclared(found.declared, found.home, values);
  }

  #callDeclared(declared: RuleFunction, home: Scope, args: (RuleValue | RulesError)[]): RuleValue {
    if (args.length > declared.parameters.length) fail(`too many arguments for ${declared.name}`);
    if (this.#callDepth >= MAX_CALL_DEPTH) fail('calls are nested too deeply');
    let scope = new Scope(home);
    for (const [index, parameter] of declared.parameters.entries()) {
      const value = args[index];
      scope.define(parameter, value === undefined ? fail(`too few arguments for ${declared.name}`) : value);
    }
    this.#callDepth++;
    try {
      for (const [name, value] of declared.variables) {
        this.#count(1);
        const earlier = scope;
        scope = new Scope(earlier).define(
          name,
          attempt(() => this.#evaluate(value, earlier)),
        );
      }
      return this.#evaluate(declared.result, scope);
    } finally {
      this.#callDepth--;
    }
  }

  #callGlobal(name: string, args: RuleValue[]): RuleValue {
    const find = (when: 'before' | 'after') => this.lookUp(expectType(args[0] ?? null, 'path'), when);
    switch (name) {
      case 'get':
        return find('before') ?? fail('no such document');
      case 'getAfter':
        return find('after') ?? fail('no such document');
      case 'exists':
        return find('before') !== undefined;
      case 'existsAfter':
        return find('after') !== undefined;
      default:
        return callFunction(name, args);
    }
  }
}

function segmentsOf(value: RuleValue): string[] {
  return value instanceof Path ? value.segments : [expectType(value, 'string')];
}

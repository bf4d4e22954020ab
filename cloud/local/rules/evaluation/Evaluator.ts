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

  constructor(private readonly lookUp: LookUp) {}

  holds(condition: Expression, scope: Scope): boolean {
    return attempt(() => this.#truth(condition, scope)) === true;
  }

  #truth(expression: Expression, scope: Scope): boolean {
    return expectType(this.#evaluate(expression, scope), 'bool');
  }

  #evaluate(expression: Expression, scope: Scope): RuleValue {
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
        return hasType(evaluate(expression.of), expression.type);
      case 'choice':
        return evaluate(this.#truth(expression.test, scope) ? expression.yes : expression.no);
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
    if (first === decisive || this.#truth(right, scope) === decisive) return decisive;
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
    const lazyArguments = args.map((argument) => () => this.#evaluate(argument, scope));
    return this.#callDeclared(found.declared, found.home, lazyArguments);
  }

  #callDeclared(declared: RuleFunction, home: Scope, args: (() => RuleValue)[]): RuleValue {
    if (args.length > declared.parameters.length) fail(`too many arguments for ${declared.name}`);
    if (this.#callDepth >= MAX_CALL_DEPTH) fail('calls are nested too deeply');
    let scope = new Scope(home);
    for (const [index, parameter] of declared.parameters.entries()) {
      scope.define(parameter, args[index] ?? fail(`too few arguments for ${declared.name}`));
    }
    for (const [name, value] of declared.variables) {
      const earlier = scope;
      scope = new Scope(earlier).define(name, () => this.#evaluate(value, earlier));
    }
    this.#callDepth++;
    try {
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

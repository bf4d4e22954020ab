import type { RuleFunction } from '../syntax/tree';
import { fail, RulesError } from './RulesError';
import type { RuleValue } from './values';

/** The names and functions that are visible at one place of the file. */
export class Scope {
  readonly #variables = new Map<string, RuleValue | RulesError>();

  constructor(
    private readonly outer?: Scope,
    private readonly functions?: Map<string, RuleFunction>,
  ) {}

  /** A failure does harm only where the name is used. */
  define(name: string, value: RuleValue | RulesError): this {
    this.#variables.set(name, value);
    return this;
  }

  has(name: string): boolean {
    return this.#variables.has(name) || (this.outer?.has(name) ?? false);
  }

  read(name: string): RuleValue {
    const value = this.#variables.get(name);
    if (value instanceof RulesError) throw value;
    if (value !== undefined) return value;
    return this.outer ? this.outer.read(name) : fail(`unknown name ${name}`);
  }

  /** A function sees the names of its `home`, where it stands in the file, not those of its caller. */
  findFunction(name: string): { declared: RuleFunction; home: Scope } | undefined {
    const declared = this.functions?.get(name);
    return declared ? { declared, home: this } : this.outer?.findFunction(name);
  }
}

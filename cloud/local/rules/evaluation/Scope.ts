import type { RuleFunction } from '../syntax/tree';
import { fail } from './RulesError';
import type { RuleValue } from './values';

/** The names and functions that are visible at one place of the file. */
export class Scope {
  readonly #variables = new Map<string, () => RuleValue>();

  constructor(
    private readonly outer?: Scope,
    private readonly functions?: Map<string, RuleFunction>,
  ) {}

  /** Computed when first used, so an unused argument or `let` that would fail does no harm. */
  define(name: string, compute: () => RuleValue): this {
    let value: RuleValue | undefined;
    this.#variables.set(name, () => {
      if (value === undefined) value = compute();
      return value;
    });
    return this;
  }

  has(name: string): boolean {
    return this.#variables.has(name) || (this.outer?.has(name) ?? false);
  }

  read(name: string): RuleValue {
    const compute = this.#variables.get(name);
    if (compute) return compute();
    return this.outer ? this.outer.read(name) : fail(`unknown name ${name}`);
  }

  /** A function sees the names of its `home`, where it stands in the file, not those of its caller. */
  findFunction(name: string): { declared: RuleFunction; home: Scope } | undefined {
    const declared = this.functions?.get(name);
    return declared ? { declared, home: this } : this.outer?.findFunction(name);
  }
}

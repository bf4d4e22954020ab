/**
 * A failed evaluation. It is also the language's third truth value, "cannot be told": that refuses, unless
 * the other side of `&&` or `||` decides.
 */
export class RulesError extends Error {}

export function fail(reason: string): never {
  throw new RulesError(reason);
}

/** Any other exception is a fault of ours and must not pass for a refusal. */
export function attempt<Result>(compute: () => Result): Result | RulesError {
  try {
    return compute();
  } catch (error) {
    if (error instanceof RulesError) return error;
    throw error;
  }
}

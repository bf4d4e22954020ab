const MODULUS = 2_147_483_647;

/** Like `Math.random`, but the same seed gives the same numbers, so that a failure can be had again. */
export function seededRandom(seed: number) {
  let state = seed;
  return () => {
    state = (state * 48_271) % MODULUS;
    return state / MODULUS;
  };
}

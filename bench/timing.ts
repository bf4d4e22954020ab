export function median(numbers: number[]): number {
  return numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)] ?? Number.NaN;
}

async function millisecondsOf(work: () => unknown): Promise<number> {
  const start = performance.now();
  await work();
  return performance.now() - start;
}

/** The results of each contender. They take turns, so that a busy moment of the machine hits all alike. */
export async function inTurns<Contender, Result>(
  contenders: Contender[],
  rounds: number,
  work: (contender: Contender, round: number) => Promise<Result>,
): Promise<Result[][]> {
  const lanes = contenders.map((contender) => ({ contender, results: [] as Result[] }));
  for (let round = 0; round < rounds; round++) {
    for (const { contender, results } of lanes) results.push(await work(contender, round));
  }
  return lanes.map(({ results }) => results);
}

/** The median time of each contender. */
export async function race<Contender>(
  contenders: Contender[],
  rounds: number,
  work: (contender: Contender, round: number) => unknown,
): Promise<number[]> {
  const timed = (contender: Contender, round: number) => millisecondsOf(() => work(contender, round));
  return (await inTurns(contenders, rounds, timed)).map(median);
}

export const formatMilliseconds = (time: number) => `${Number(time.toPrecision(3))} ms`;

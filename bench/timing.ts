export function median(numbers: number[]): number {
  return numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)] ?? Number.NaN;
}

export async function millisecondsOf(work: () => unknown): Promise<number> {
  const start = performance.now();
  await work();
  return performance.now() - start;
}

/** The median time of each contender. They take turns, so that a busy moment of the machine hits all alike. */
export async function race<Contender>(
  contenders: Contender[],
  rounds: number,
  work: (contender: Contender, round: number) => unknown,
): Promise<number[]> {
  const lanes = contenders.map((contender) => ({ contender, times: [] as number[] }));
  for (let round = 0; round < rounds; round++) {
    for (const { contender, times } of lanes) times.push(await millisecondsOf(() => work(contender, round)));
  }
  return lanes.map(({ times }) => median(times));
}

export const formatMilliseconds = (time: number) => `${Number(time.toPrecision(3))} ms`;

import type { NluExampleResult } from '@/core/data/records/training';

const REQUEST_SPACING_MS = 500;
const CORRECT_FROM = 0.5;
/** A result that is met again is judged more mildly. */
const CORRECT_AGAIN_ABOVE = 0.4;

/** By text. */
export type Results = ReadonlyMap<string, NluExampleResult>;

/** "low" has the right intent with little confidence, "false" another intent. */
export type Verdict = 'correct' | 'low' | 'false';

export interface Check {
  /** The list as it is now. It may change while the check runs. */
  entries(): string[];
  /** The intent under which the entries are listed. */
  intent: string | undefined;
  /** Of an earlier check. These texts are not sent again. */
  known: Results;
  /** Gives `null` for a text without a class, which then counts for nothing, and nothing after a failure. */
  parse(text: string): Promise<NluExampleResult | null | undefined>;
  /** Is told known results too. The check ends only when what this sets off is through. */
  onResult(result: NluExampleResult, verdict: Verdict): unknown;
  signal: AbortSignal;
}

export type Outcome =
  | { status: 'stopped' }
  | { status: 'failed'; failures: number }
  /** The mean accuracy, as "0.83". An empty list has none. */
  | { status: 'done'; figure: string | undefined };

/**
 * Sends the entries of a list to the parser, one every half second, and ends after the last reply. It goes by text
 * and not by position, so each entry counts once, however the list shifts and in whatever order the replies come.
 */
export async function checkList(check: Check): Promise<Outcome> {
  const { entries, intent, parse, onResult, signal } = check;
  const known: Results = check.known.size > 1 ? check.known : new Map();
  const taken = new Set<string>();
  const reports: unknown[] = [];
  let count = 0;
  let failures = 0;
  // In the order of the list, since a sum of fractions depends on its order.
  const scores: number[] = [];

  const scoreAgain = (result: NluExampleResult | undefined) =>
    result && result.intent === intent && result.accuracy > CORRECT_AGAIN_ABOVE ? result.accuracy : 0;

  const judge = (result: NluExampleResult, isSure: boolean): Verdict => {
    if (result.intent !== intent) return 'false';
    return isSure ? 'correct' : 'low';
  };

  async function send(text: string, times: number) {
    const place = scores.push(0) - 1;
    const result = await parse(text);
    if (signal.aborted) return;
    if (!result) {
      if (result === null) count -= times;
      else failures += 1;
      return;
    }
    const verdict = judge(result, result.accuracy >= CORRECT_FROM);
    scores[place] = (verdict === 'correct' ? result.accuracy : 0) + (times - 1) * scoreAgain(result);
    await onResult(result, verdict);
  }

  while (!signal.aborted) {
    const list = entries();
    const text = list.find((entry) => !taken.has(entry));
    if (text === undefined) break;
    taken.add(text);
    const times = list.filter((entry) => entry === text).length;
    count += times;
    const earlier = known.get(text);
    if (text && !earlier) {
      reports.push(send(text, times));
      if (list.some((entry) => !taken.has(entry))) await pause();
      continue;
    }
    const score = scoreAgain(earlier);
    scores.push(times * score);
    if (earlier) reports.push(onResult(earlier, judge(earlier, score > 0)));
  }
  await Promise.all(reports);

  if (signal.aborted) return { status: 'stopped' };
  if (failures > 0) return { status: 'failed', failures };
  const sum = scores.reduce((total, score) => total + score, 0);
  return { status: 'done', figure: count > 0 ? (sum / count).toFixed(2) : undefined };
}

const pause = () => new Promise((resolve) => setTimeout(resolve, REQUEST_SPACING_MS));

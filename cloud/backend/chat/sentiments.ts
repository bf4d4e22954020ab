import type { Reading } from '@cloud/agents/parser/createParser';
import type { SentimentKind, SentimentSummary } from '@/core/data/records/insight';

const KINDS: SentimentKind[] = ['positive', 'intention', 'neutral', 'negative'];

/** Some statements of one kind, mostly about one topic. */
interface Statements {
  kind: SentimentKind;
  count: number;
  topic: string | undefined;
}

/** The mindset of a session. Nothing where no answer was a statement, as questions and numbers are not. */
export const sentimentsOf = (readings: readonly Pick<Reading, 'sentiment' | 'topic'>[]) =>
  summaryOf(
    readings.flatMap(({ sentiment, topic }) =>
      KINDS.filter((kind) => sentiment.startsWith(`inform_${kind}`)).map((kind) => ({
        kind,
        count: 1,
        topic,
      })),
    ),
  );

/** The mindset of several sessions. The leading topic of each speaks for all its statements of that kind. */
export const joinSentiments = (summaries: readonly (SentimentSummary | undefined)[]) =>
  summaryOf(
    summaries.flatMap((summary) =>
      KINDS.map((kind) => ({
        kind,
        count: summary?.total?.[kind]?.engagements ?? 0,
        topic: summary?.['1stRank']?.[kind]?.value,
      })),
    ),
  );

const countOf = (statements: Statements[]) => statements.reduce((sum, { count }) => sum + count, 0);

function summaryOf(statements: Statements[]): SentimentSummary | undefined {
  if (countOf(statements) === 0) return undefined;
  const summary: Required<SentimentSummary> = { total: {}, '1stRank': {} };
  for (const kind of KINDS) {
    const ofKind = statements.filter((each) => each.kind === kind);
    const weightOf = (topic: string) => countOf(ofKind.filter((each) => each.topic === topic));
    const [value] = ofKind.flatMap(({ topic }) => topic ?? []).sort((a, b) => weightOf(b) - weightOf(a));
    summary.total[kind] = { engagements: countOf(ofKind) };
    if (value) summary['1stRank'][kind] = { value };
  }
  return summary;
}

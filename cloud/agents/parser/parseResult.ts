import { type Candidate, type Reading, responsesOf } from './createParser';

/** A reading in the form in which the parser service sends it. */
export function parseResult(text: string, { sentiment, confidence, candidates }: Reading) {
  const others = [...new Set(candidates.map(({ intent }) => intent.sentiment))].filter(
    (name) => name !== sentiment,
  );
  const within = (name: string) => candidates.filter(({ intent }) => intent.sentiment === name);
  const ranking = [
    { name: sentiment, confidence },
    ...others.map((name) => ({ name, confidence: within(name)[0]?.confidence ?? 0 })),
  ];
  const selections = ranking.flatMap(({ name }) => {
    const [best] = within(name);
    if (!best) return [];
    const responses = responsesOf(best).map((response) => ({ text: response }));
    // Readers expect a runner-up, also where a class has a single intent.
    const rivals = [...within(name), ...candidates.filter(({ intent }) => intent.sentiment !== name)];
    return [[name, { response: { ...ranked(best), responses }, ranking: rivals.slice(0, 4).map(ranked) }]];
  });
  return {
    text,
    entities: [],
    intent: ranking[0],
    intent_ranking: ranking,
    response_selector: Object.fromEntries(selections),
  };
}

const ranked = ({ intent, confidence }: Candidate) => ({
  intent_response_key: `${intent.sentiment}/${intent.intent}`,
  confidence,
});

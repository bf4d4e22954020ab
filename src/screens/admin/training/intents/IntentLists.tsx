/*
 * Renders the example editors of one intent: first the three tense lists, then the lists set
 * aside, then the open texts from chats. The stored lists arrive with the intent, while the open
 * texts come from a query on its class. Checks report back through `reports`: a figure goes to
 * storeAccuracy, and an inaccurate example goes through `movingAside` to moveAside. Failed writes
 * end in tellRefusal, and a failed query shows a LoadFailure with a retry.
 */
import { tellRefusal } from '@/core/data/errors/tellRefusal';
import type { WithId } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import type { IntentRecord } from '@/core/data/records/training';
import { isStaff } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import type { TenseList } from '@/features/conversation/vocabulary/tenses';
import { percent } from '../checks/percent';
import { keepResult, type ResultStores } from '../checks/resultStore';
import type { CheckReports } from '../checks/useListCheck';
import { openTextsOf, readTrainingText } from '../data/trainingData';
import { ExamplesEditor } from '../examples/ExamplesEditor';
import { createPrompt } from './createPrompt';
import { type IntentList, LIST_ASIDE, moveAside, storeAccuracy } from './intentWrites';

/**
 * The part of the props that does not depend on the intent, so that intentCards can pass it
 * through as one object.
 */
export interface ListSettings {
  /** A check moves low and false examples aside. */
  movesInaccurate?: boolean;
  classFilter?: string;
  /**
   * Called with the intent's id and a key made of its name and the list.
   */
  results: ResultStores;
}

/**
 * The titles end in a space because a figure may follow, as in "Past tense training: 85%".
 */
const TENSE_TITLES: [TenseList, string][] = [
  ['examples', 'Training data examples: '],
  ['examplesPast', 'Past tense training: '],
  ['examplesFuture', 'Future tense training: '],
];

const ASIDE_TITLES: [IntentList, string][] = [
  ['examplesAuto', 'Auto training examples:'],
  ['examplesLow', 'Low accuracy training examples:'],
  ['examplesFalse', 'False training examples:'],
];

/**
 * An intent's lists of examples, and the texts from chats that the parser has given it. Checks and their results go
 * by the intent's name, so the host gives a renamed intent a new `key`: else all its examples would count as false.
 */
export function IntentLists({
  intent,
  movesInaccurate,
  classFilter,
  results,
}: ListSettings & { intent: WithId<IntentRecord> }) {
  const gateway = useGateway();
  const { id } = intent;
  // The list is part of the key, as in `inform_team/examplesLow`, so one text can have a separate
  // result in two lists.
  const resultsOf = (list: string) => results(id, `${intent.intent}/${list}`);
  // Without staff rights or a class there is nothing to ask for, and the query stays undefined.
  const waiting = useQuery(
    isStaff(useSessionUser()) && intent.class ? openTextsOf(gateway, intent.class) : undefined,
    { read: readTrainingText },
  );
  // All that the open texts get. They are no list of the intent, so they have no record to write
  // to and cannot be generated.
  const shared = {
    intent: { sentiment: intent.sentiment, intent: intent.intent },
    classFilter,
    showShort: true,
  };

  const stored = (field: IntentList) => ({
    ...shared,
    field,
    entries: intent[field],
    record: gateway.agentIntent(id),
    results: resultsOf(field),
    canGenerate: true,
    isSorted: true,
  });

  // Binds a list to the verdicts that move examples out of it. From `examplesLow` with 'false'
  // alone, a low example stays where it is and a false one goes to `examplesFalse`.
  const movingAside =
    (from: IntentList, ...verdicts: (keyof typeof LIST_ASIDE)[]): CheckReports['onInaccurate'] =>
    (result, verdict) => {
      const to = LIST_ASIDE[verdict];
      // The last condition matters for `examplesFalse`, whose false examples are already in the
      // right list.
      if (!movesInaccurate || !verdicts.includes(verdict) || to === from) return;
      // The editor of the target list reads its results under its own key, so the result is put
      // there before the example arrives.
      keepResult(resultsOf(to), result);
      return moveAside(gateway, id, result.text, from, to).catch(tellRefusal);
    };

  return (
    <>
      {TENSE_TITLES.map(([field, title]) => {
        // Undefined when there is no figure to show, and then the title stands alone.
        const figure = percent(intent.accuracy?.[field]);
        return (
          <ExamplesEditor
            key={field}
            {...stored(field)}
            title={figure === undefined ? title : `${title}${figure}%`}
            prompt={field === 'examples' ? createPrompt(intent) : undefined}
            reports={{
              // Stores the figure for this tense and decides anew whether the intent is clean.
              onFigure: (next) => storeAccuracy(gateway, id, field, next).catch(tellRefusal),
              onInaccurate: movingAside(field, 'low', 'false'),
            }}
          />
        );
      })}
      {ASIDE_TITLES.map(([field, title]) => (
        <ExamplesEditor
          key={field}
          {...stored(field)}
          title={title}
          hideWhenEmpty
          reports={{ onInaccurate: movingAside(field, 'false') }}
        />
      ))}
      <ExamplesEditor
        {...shared}
        title="Open Training Data examples:"
        hideWhenEmpty
        field="texts"
        entries={waiting.data.flatMap(({ text }) => text || [])}
        results={resultsOf('texts')}
      />
      {waiting.status === 'failed' && (
        <LoadFailure inline what="The open training data" onRetry={waiting.retry} />
      )}
    </>
  );
}

/** Which blocks and editors the settings of an item show. They unfold as the item grows. */
import type { WithId } from '@/core/data/gateway/database';
import type { ContentProposals, ContentRecord, KeywordProposalRecord } from '@/core/data/records/content';
import { asText } from '@/core/data/storedText';
import { listOf, textsIn } from '@/core/data/storedValues';
import { NEW_SUBTITLE } from '../contents/newContent';

/** The two lists that are picked from proposals, and approved together. */
export type Highlights = 'actions' | 'explanation';

/**
 * Only the empty string and the placeholder are refused, so a record without the field passes.
 */
const hasSubtitle = ({ subtitle }: ContentRecord) => subtitle !== '' && subtitle !== NEW_SUBTITLE;

/**
 * Details imply activation, but not the reverse: an active item keeps its switch even when its
 * subtitle is emptied, so that it can still be turned off.
 */
export function blocksOf(item: ContentRecord) {
  const isFilledIn = hasSubtitle(item) && (item.category === 'quotes' || asText(item.text).length > 20);
  return { activation: item.active === true || isFilledIn, details: isFilledIn };
}

/**
 * The order matters: approval is looked at first, and an approved item of someone who is not an
 * admin falls through to the count below.
 */
export function editorOf(
  list: Highlights,
  item: ContentRecord,
  proposals: ContentProposals,
  isAdmin: boolean,
) {
  if (item.validated === true && isAdmin) return 'training';
  // With 2 entries and 1 proposal the picker comes; a third entry, or no proposals at all, leads
  // to the plain list.
  return listOf(item[list]).length <= 2 && proposals[list].length > 0 ? 'picker' : 'list';
}

const lengthsOf = ({ actions, explanation }: ContentRecord) => [
  listOf(actions).length,
  listOf(explanation).length,
];

/**
 * Both lists must hold 2 to 6 entries, the ends included; a list that is absent is expected to
 * count as empty.
 */
export const isFitForApproval = (item: ContentRecord) =>
  lengthsOf(item).every((length) => length >= 2 && length <= 6);

/**
 * An approved item is always 'offered', so that approval can be withdrawn whatever the lengths.
 * Otherwise 7 and 3 entries give 'warned', as both reach 2 but one exceeds 6, while 3 and 1 give
 * undefined.
 */
export function approvalOf(item: ContentRecord): 'offered' | 'warned' | undefined {
  if (item.validated === true || isFitForApproval(item)) return 'offered';
  return lengthsOf(item).every((length) => length >= 2) ? 'warned' : undefined;
}

/** What the tagger has delivered so far. */
export function curationSteps({
  texts,
  explanation,
  tags,
  actions,
  questions,
  utteranceDescriptions,
}: ContentProposals) {
  // A single entry does not yet count as delivered, except for the labels, where one response is
  // enough.
  const steps: [isDone: boolean, line: string][] = [
    [texts.length > 1, '1/6 Added alternative Rich Text Variants'],
    [explanation.length > 1, '2/6 Added explanation/conclusion summaries'],
    [tags.length > 1, '3/6 Added search and key words'],
    [actions.length > 1, '4/6 Added commitment examples'],
    [questions.length > 1, '5/6 Added coaching question examples'],
    [utteranceDescriptions.response.length > 0, '6/6 Finished adding AI labels'],
  ];
  return steps.filter(([isDone]) => isDone).map(([, line]) => line);
}

/** The documents of `keyWords` as one record, with empty lists for what has not arrived. */
export function proposalsIn(documents: WithId<KeywordProposalRecord>[]): ContentProposals {
  // A document's id is also the name of the field read from it, so other fields in the same
  // document are ignored. If no document has that id the result is undefined, which the callers
  // turn into empty lists.
  const of = <Name extends keyof ContentProposals>(name: Name) =>
    documents.find(({ id }) => id === name)?.[name];
  const labels = of('utteranceDescriptions');
  return {
    tags: textsIn(of('tags')),
    questions: textsIn(of('questions')),
    actions: textsIn(of('actions')),
    explanation: textsIn(of('explanation')),
    // These are known by their position.
    texts: listOf(of('texts')).map(asText),
    utteranceDescriptions: {
      utter: listOf(labels?.utter).map(asText),
      response: listOf(labels?.response).map(asText),
    },
  };
}

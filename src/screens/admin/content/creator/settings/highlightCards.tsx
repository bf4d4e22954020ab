/** An article's commitments and conclusions, and their approval. */

import { arrayUnion, update } from '@/core/data/gateway/database';
import { inBackground } from '@/core/data/inBackground';
import { isAdmin } from '@/core/data/session/roles';
import { textsIn } from '@/core/data/storedValues';
import { authorMark } from '@/screens/admin/frames/record/authorName';
import { ExamplesEditor } from '@/screens/admin/training/examples/ExamplesEditor';
import { heading, help, Warning } from '../headings';
import { type Cards, commitmentsHelp } from './commonCards';
import type { Form } from './Form';
import { approvalOf, editorOf, type Highlights, isFitForApproval } from './whatShows';

/**
 * The inner keys training, picker and list are the very results of editorOf, which listCard uses
 * to look up the title. The max is passed on for the plain list alone.
 */
const LISTS = {
  actions: {
    training: '3 Commitments (AI Training mode)',
    picker: 'Select the 3 best matching commitments',
    list: 'Define 3 commitments related to the learning with: "I will..."',
    max: 80,
  },
  explanation: {
    training: 'Examples Explanations (AI Training mode)',
    picker: 'Select the 3 best matching conclusions',
    list: 'Use 3 short Conclusions of the article, used for conclusions, inspiration and goals.',
    max: 150,
  },
};

/**
 * At most one of the two switches for validated is shown, since approval has a single value.
 * 'warned' adds the warning above its switch, and undefined hides both.
 */
export function highlightCards(form: Form): Cards {
  const approval = approvalOf(form.item);
  // biome-ignore format: one line a card
  return [
    heading('Content Highlights'),
    commitmentsHelp('Commitments'),
    listCard(form, 'actions'),
    help('This is important! Explanations will be used by the chatbot with your words and phrases - Should be simple and clean.'),
    listCard(form, 'explanation'),
    { editor: 'boolean', title: 'Make commitment and explanations/summaries public', params: ['validated'], labels: ['Approve Commitments & Key Explanations'], when: approval === 'offered' },
    approval === 'warned' && <Warning key="tooMany">! To make commitments and phrases/summaries public you need at least 2 to 5 for each of them !</Warning>,
    { editor: 'boolean', title: 'Make actions and explanations/summaries public', params: ['validated'], labels: ['Approve Actions & Key Explanations'], when: approval === 'warned' },
  ];
}

/**
 * Chooses one of three editors for a list by its length, the proposals, the approval and the role.
 * The choice is made anew from the item, so a save can replace the editor it came from.
 */
function listCard({ gateway, user, id, item, proposals, results }: Form, list: Highlights): Cards[number] {
  const editor = editorOf(list, item, proposals, isAdmin(user));
  const card = { title: LISTS[list][editor], params: [list], noLabel: true };

  /** So that the picker offers what was typed, should it come back. */
  function joinProposals(saved: string[] = []) {
    // An empty save has nothing to add, and without proposals editorOf would not choose the picker
    // anyway.
    if (saved.length === 0 || proposals[list].length === 0) return;
    // arrayUnion adds just the entries that are not there yet, so saving the same list twice makes
    // no duplicates and removes no proposal.
    const joined = update(gateway.contentProposal(id, list), { [list]: arrayUnion(...saved) });
    inBackground(gateway, joined, 'joinProposals');
  }

  if (editor === 'training') {
    return (
      <ExamplesEditor
        key={list}
        title={card.title}
        field={list}
        entries={item[list]}
        record={gateway.content(id)}
        results={results(id, list)}
        keepsMoved
        onSaved={joinProposals}
      />
    );
  }
  if (editor === 'list') {
    return {
      ...card,
      editor: 'list',
      max: LISTS[list].max,
      // The saved record may lack the list, in which case the default of joinProposals turns it
      // into an empty one and nothing is written.
      updateState: (_, saved) => joinProposals(saved[list]),
    };
  }
  // The item's own entries are offered beside the proposals, so that what is already picked
  // remains among the options. Fitness is judged on the item with the new picks in place: with 2
  // conclusions stored, picking 3 commitments also writes validated as true. With 1 conclusion the
  // key is left out, and the stored approval is not touched.
  return {
    ...card,
    editor: 'multiSelect',
    selectOptions: textsIn(proposals[list], item[list]),
    // In the picker's own write, which takes the picker away.
    updateExtraChange: (picked) => ({
      ...authorMark(user),
      ...(isFitForApproval({ ...item, [list]: picked[list] }) && { validated: true }),
    }),
  };
}

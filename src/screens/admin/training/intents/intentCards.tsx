/*
 * Lays out the editor of one intent as a list of cards in the order of the screen. Plain objects
 * describe an editor and, in `params`, the fields that it edits, while elements such as
 * IntentLists and IntentTools are placed as they are. A condition that fails leaves a false entry
 * in place of its element. The intent supplies the current values, and the surroundings supply
 * choices, rights and list settings.
 */
import type { WithId } from '@/core/data/gateway/database';
import type { IntentRecord } from '@/core/data/records/training';
import { AFFIRMATION_UTTER_LABELS } from '@/features/conversation/vocabulary/affirmationUtters';
import { SENTIMENT_DESCRIPTIONS } from '@/features/conversation/vocabulary/sentimentClasses';
import { TENSES } from '@/features/conversation/vocabulary/tenses';
import type { CardTable } from '@/features/editors/EditorCards';
import { type Options, optionsOf } from '@/features/editors/options';
import { ResponseListEditor } from '../generation/ResponseListEditor';
import { CopyIntentText } from './CopyIntentText';
import { IntentLists, type ListSettings } from './IntentLists';
import { DynamicResponses, IntentTools } from './IntentTools';
import { EXAMPLES_NOTE, Note } from './Note';

/**
 * What the cards need beyond the intent itself.
 */
interface Surroundings {
  /**
   * Decides on the response utterances, the dynamic responses and the copying of texts. The other
   * cards do not ask for it here.
   */
  mayWrite: boolean;
  /**
   * When empty, the intent's present sentiment becomes the one option, so the select can still
   * show its value.
   */
  sentiments: string[];
  /**
   * Choices for the program, stored in `category`. That card also has an empty option.
   */
  programs: Options;
  /**
   * Choices for the modules, stored as a list in `qualities`.
   */
  modules: Options;
  /**
   * Passed on whole to IntentLists: the auto-move switch, the class filter and the stores of
   * results.
   */
  lists: ListSettings;
}

/**
 * Shown above the editor of responses, as EXAMPLES_NOTE is above the lists of examples.
 */
const RESPONSES_NOTE =
  'The responses are the direct replies that confirm what was understood or add additional information or explanation to what was understood. These are NOT questions. Multiple replies can be added to increase variety.';

/**
 * Depends on its arguments alone and uses no hooks, so it can be called anywhere. The elements
 * carry keys because they stand in an array, and each key has to stay unique among them.
 */
export function intentCards(
  intent: WithId<IntentRecord>,
  { mayWrite, sentiments, programs, modules, lists }: Surroundings,
): CardTable<IntentRecord> {
  // Text and title default to empty so that their lengths can be compared. Copying is offered when
  // both have at least two characters: "Text" with "Team" will do, "Text" with "T" will not. The
  // description of the sentiment appears just for those that have one, hence the `in` test before
  // the lookup.
  const { sentiment, intentText = '', intentTitle = '' } = intent;
  // biome-ignore format: one line a card
  return [
    { editor: 'boolean', title: 'Active', params: ['active', 'clean'] },
    sentiment in SENTIMENT_DESCRIPTIONS && <Note key="class" tone="errorText">{SENTIMENT_DESCRIPTIONS[sentiment]}</Note>,
    { editor: 'text', title: 'Description (make unique) and help guide (tips and rules)', params: ['description', 'guide'], multiline: true },
    <Note key="on responses">{RESPONSES_NOTE}</Note>,
    <ResponseListEditor<IntentRecord> key="responses" title="Responses of bot (Min. 1 default response)" params={['responses']} noLabel multiline addNewButton addMoveIntent={intent.intent} />,
    { editor: 'multiSelect', title: 'NEW! Response utterances from databases', params: ['responseUtterances'], selectOptions: optionsOf(AFFIRMATION_UTTER_LABELS), noLabel: true, when: mayWrite },
    mayWrite && Boolean(intent.responseUtterances?.length) && <DynamicResponses key="dynamic" intent={intent} />,
    <Note key="on examples">{EXAMPLES_NOTE}</Note>,
    <IntentLists key={`lists of ${intent.intent}`} intent={intent} {...lists} />,
    { editor: 'array', title: 'general, past, future tense', params: ['tenses'], selectOptions: TENSES },
    { editor: 'text', title: 'Intent without tense', params: ['intent'], updateCopyTo: 'class' },
    { editor: 'select', title: 'Sentiment, Response Selector', params: ['sentiment'], selectOptions: sentiments.length > 0 ? sentiments : [sentiment] },
    { editor: 'text', title: 'Father Moment Text and one-word Title', params: ['intentText', 'intentTitle'] },
    { editor: 'select', title: 'Mother Program', params: ['category'], selectOptions: programs, emptyOption: true },
    { editor: 'array', title: 'Sister Modules', params: ['qualities'], selectOptions: modules },
    <IntentTools key="tools" intent={intent} />,
    mayWrite && intentText.length > 1 && intentTitle.length > 1 && <CopyIntentText key="copy" intent={intent} />,
    { editor: 'boolean', title: 'Activate lookup, synonym (just 1)', params: ['lookup', 'synonymActive'] },
    { editor: 'text', title: '1 word entity name', params: ['entity', 'synonym'] },
    { editor: 'list', title: 'author', params: ['author'], noLabel: true },
  ];
}

/*
 * Joins the lines of all groups into one numbered list and lays them out, with the intents and
 * descriptions, as documents keyed by path. Lines of one class produce the same class path
 * repeatedly; Object.fromEntries keeps one entry, and nothing is lost because the contents are
 * equal. A class without notes gets a document with just its name.
 */
import type { UtterDescriptionRecord } from '@/core/data/records/training';
import { AUTHORED_LINES, UNSPOKEN_LINES } from './authoredLines';
import { CLASS_NOTES } from './classNotes';
import { INTENTS, TOPIC_FOLLOW_UPS } from './intents';
import { MODULE_QUESTIONS } from './moduleQuestions';
import { QUESTIONS } from './questions';
import { REMARKS } from './remarks';

/**
 * Author comes before the spread, so a line can override it; mongodb_id comes after, so it cannot.
 * Index 26 becomes '1a', padded with zeros to 24 digits.
 */
const STORED_LINES = [
  ...QUESTIONS,
  ...MODULE_QUESTIONS,
  ...TOPIC_FOLLOW_UPS,
  ...REMARKS,
  ...AUTHORED_LINES,
  ...UNSPOKEN_LINES,
].map((line, index) => ({ author: ['Velmo'], ...line, mongodb_id: index.toString(16).padStart(24, '0') }));

/**
 * Filtered after numbering, so the ids may have gaps but still match those in the document paths.
 */
export const LINES = STORED_LINES.filter(({ status }) => status === 'active');

/** What a comment that is added to the journal by hand can be about. */
const DESCRIPTIONS: UtterDescriptionRecord[] = [
  { category: 'Mindset', value: 'utter_ask_mindset', text: 'How I feel' },
  { category: 'Mindset', value: 'utter_ask_awareness', text: 'Something I noticed' },
  { category: 'Looking back', value: 'utter_ask_highlight', text: 'A highlight' },
  { category: 'Looking back', value: 'utter_ask_achievement', text: 'Something I achieved' },
  { category: 'Looking back', value: 'utter_ask_challenges', text: 'A challenge' },
  { category: 'Looking ahead', value: 'utter_ask_priorities', text: 'My priority' },
  { category: 'Looking ahead', value: 'utter_ask_improvement', text: 'What I want to improve' },
  { category: 'Looking ahead', value: 'utter_ask_goal_habit', text: 'A commitment' },
].map((description) => ({ ...description, active: true }));

/** The lines, intents and descriptions of the bot, by path. */
export const BOT_DOCUMENTS: Record<string, object> = Object.fromEntries([
  ...STORED_LINES.map(({ utterance_class: name }) => [
    `agent_utterances/${name}`,
    { utterance_class: name, ...CLASS_NOTES[name] },
  ]),
  ...STORED_LINES.map((line) => [
    `agent_utterances/${line.utterance_class}/utterances/${line.mongodb_id}`,
    line,
  ]),
  ...INTENTS.map((intent) => [`agent_responses/demo-${intent.intent}`, intent]),
  ...DESCRIPTIONS.map((description, index) => [`utterDescriptions/demo-${index + 1}`, description]),
]);

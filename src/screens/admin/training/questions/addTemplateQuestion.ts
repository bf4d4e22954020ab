/*
 * Stores an empty placeholder line for one class and module and then, where a template fits the
 * class and the keyword, its generated paraphrases. The place supplies the fields that all these
 * lines share, and storeLine writes them one at a time. The placeholder goes first, so a failure
 * in generation leaves it stored, and the error message tells the user so.
 */
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { serverTimestamp } from '@/core/data/gateway/database';
import type { UserRecord } from '@/core/data/records/user';
import { EMPTY_EXPLANATION, EMPTY_TEXT } from '@/features/conversation/vocabulary/lineDefaults';
import { authorName } from '@/screens/admin/frames/record/authorName';
import { paraphraseQuestion } from '../generation/sentenceClient';
import { type LineFields, namesModule, valuesOf } from '../lines/Line';
import { addedText, storeLine } from '../lines/lineWrites';
import { newLine } from '../lines/newLine';

/**
 * Keyed by utterance class. The type promises a function for each string, but a class outside
 * these three yields undefined, which the lookup below has to allow for.
 */
const QUESTION_TEMPLATES: Record<string, (keyword: string) => string> = {
  utter_ask_assessment: (keyword) => `How confident are you with your current ability in ${keyword}?`,
  utter_ask_progress: (keyword) =>
    `How easy was it for you to make progress in ${keyword} over the last days?`,
  utter_ask_goal_habit: (keyword) => `From today onwards, what activity will you engage in ${keyword}?`,
};

interface Place {
  utteranceClass: string;
  /** Its base key, and its title. */
  module: string;
  keyword: string;
  /** The value of the life-stage filter. */
  stage: string;
}

/** Adds a placeholder to be filled in and, where the class has a template, generated questions. All are switched off. */
export async function addTemplateQuestion(gateway: FirebaseGateway, user: UserRecord, place: Place) {
  const { utteranceClass, module, keyword, stage } = place;
  // Builds a line from the place; the calls differ only in text and explanation. "All" and
  // "Generic" name no single life stage, so they leave the requirements undefined, while "student"
  // gives ['student'].
  const line = (text: string, explanation: string) =>
    newLine(
      utteranceClass,
      { text, explanation },
      {
        author: [authorName(user)],
        createdAt: serverTimestamp(),
        leadership: [module],
        category: [],
        requirements: stage === 'All' || stage === 'Generic' ? undefined : [stage],
      },
    );

  // Accepts a blank line only if it names this module and has exactly one value, so a blank that
  // carries a further value does not count as this module's own.
  const isOwnPlaceholder = (blank: LineFields) => namesModule(blank, module) && valuesOf(blank).length === 1;
  await storeLine(gateway, user, line(EMPTY_TEXT, EMPTY_EXPLANATION), isOwnPlaceholder);

  // An empty keyword or a class without a template makes this falsy, and then the placeholder is
  // the only line added.
  const question = keyword && QUESTION_TEMPLATES[utteranceClass]?.(keyword);
  if (question) {
    const prompt = `Give me 2 accountability question alternatives that a success coach would ask a person about: "${question}". Keep close the initial question design.`;
    // The catch covers the generation alone. An error from storeLine, before or after it, reaches
    // the caller unchanged.
    const alternatives = await paraphraseQuestion(gateway, question, prompt).catch((cause) => {
      throw new Error('The empty question was added, but no alternatives could be generated.', { cause });
    });
    // Written one after the other, so a failing write stops the loop and keeps the alternatives
    // already stored.
    for (const text of alternatives) await storeLine(gateway, user, line(text, ''));
  }
  return addedText(utteranceClass);
}

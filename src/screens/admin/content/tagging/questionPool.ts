/*
 * Holds the three kinds of pool question and the write that adds one. `addQuestionToPool` builds a
 * line from the question, then stores it and updates the item's proposal document in one batch, so
 * neither is saved without the other.
 */
import { sayingWhy } from '@/core/data/errors/sayingWhy';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { arrayUnion, batch } from '@/core/data/gateway/database';
import { writeLine } from '@/screens/admin/training/lines/lineWrites';
import { newLine } from '@/screens/admin/training/lines/newLine';

/**
 * The dialog uses `button` and `meaning` as React keys, so both must differ between entries.
 */
export const QUESTION_POOL_TYPES = [
  {
    button: '1. Thoughts',
    utteranceClass: 'utter_ask_awareness',
    meaning: '1. AWARENESS QUESTION? - DAILY reflective question on new insights related to topic ',
  },
  {
    button: '2. Actions',
    utteranceClass: 'utter_ask_activity',
    meaning:
      '2. ACTION QUESTION? - DAILY activity question on upcoming or previous activities related to topic',
  },
  {
    button: '3. Power Question',
    utteranceClass: 'utter_ask_quiz',
    meaning: '3. POWER QUESTION? - Any ONCE-A-WHILE knowledge or assessment question related to topic',
  },
];

/**
 * The shortest text that passes has 16 characters, spaces included.
 */
export const isLongEnough = (question: string) => question.length > 15;

export interface PoolQuestion {
  text: string;
  utteranceClass: string;
  explanation: string;
  author: string;
  programs: string[];
  modules: string[];
}

/** Stores an inactive line under a new id, and notes with the item that its proposal was taken. */
export function addQuestionToPool(gateway: FirebaseGateway, contentId: string, question: PoolQuestion) {
  const { text, utteranceClass, explanation, author, programs, modules } = question;
  // The names change here: modules are stored as `leadership`, programs as `category`.
  const line = newLine(
    utteranceClass,
    { text, explanation },
    { author: [author], leadership: modules, category: programs },
  );
  return sayingWhy(
    'The question was not added.',
    batch(gateway, (writes) => {
      // The line goes first because its id is needed in the note.
      const { id } = writeLine(writes, gateway, line);
      // Merging leaves the document's other fields alone, such as the proposals in `questions`.
      // `arrayUnion` skips a value already present, so a text taken twice stands once in
      // `checked`, while `questionSets` gets an entry for each line through its id.
      writes.merge(gateway.contentProposal(contentId, 'questions'), {
        questionIds: arrayUnion(id),
        checked: arrayUnion(text),
        questionSets: arrayUnion({ initialQuestion: text, id, utterance: utteranceClass }),
      });
    }),
  );
}

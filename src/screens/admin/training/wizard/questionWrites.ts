import { ALL_PUBLIC } from '@/core/data/catalogue/publicEdition';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { arrayUnion, type Changes, serverTimestamp, update } from '@/core/data/gateway/database';
import type { UtteranceRecord } from '@/core/data/records/training';
import type { UserRecord } from '@/core/data/records/user';
import { isStaff } from '@/core/data/session/roles';
import { answerIntentsForQuestion } from '@/features/conversation/vocabulary/answerIntentsForQuestion';
import { authorName } from '@/screens/admin/frames/record/authorName';
import { classAt, type LineFields, type LineRef } from '../lines/Line';
import { moveLine, storeLine } from '../lines/lineWrites';
import { newLine } from '../lines/newLine';

/** What the author has chosen for one checked text. */
export interface QuestionDraft extends Pick<LineFields, 'sentiment' | 'requirements' | 'session'> {
  /** The sentiment class of the question itself. */
  questionSentiment: string;
  /** The key of the topic, and its intent in that class. */
  topic?: string;
  intent?: string;
  utteranceClass?: string;
  /** A base key, and the program that the chooser has told with it. */
  module?: string;
  category?: string;
  isLead?: boolean;
  /** Bound to its module. */
  isSpecific?: boolean;
}

export interface Authoring {
  user: UserRecord;
  /** The chosen module belongs to the public edition. */
  isPublicModule: boolean;
  /** The values of the author's programs. */
  programs: string[];
}

const answerIntents = ({ intent = '', utteranceClass = '', sentiment }: QuestionDraft) =>
  answerIntentsForQuestion(intent, utteranceClass, sentiment);

const filled = (list: string[] | undefined) => (list?.length ? list : undefined);

/** A response question of the public catalogue follows up its intents in any module. */
function openFiling({ module, category = '' }: QuestionDraft, { user, isPublicModule }: Authoring) {
  if (isPublicModule && isStaff(user)) return { leadership: ['asIntent'], category: ['asIntent'] };
  return { leadership: module ? [module] : [], category: category.length > 1 ? [category] : [] };
}

export async function saveQuestion(
  gateway: FirebaseGateway,
  text: string,
  draft: QuestionDraft,
  authoring: Authoring,
) {
  const { utteranceClass, module, isLead, isSpecific } = draft;
  const intents = answerIntents(draft);
  if (!utteranceClass || !module || intents.length === 0 || !text.trim()) {
    throw new Error('Please choose a topic and a module first.');
  }
  const line = newLine(
    utteranceClass,
    { text: text.trim(), explanation: '' },
    {
      ...(isLead || isSpecific ? { leadership: [module], category: [] } : openFiling(draft, authoring)),
      status: 'active',
      intents,
      author: [authorName(authoring.user)],
      createdAt: serverTimestamp(),
      session: filled(draft.session) ?? ['default'],
      sentiment: draft.sentiment ?? 'default',
      requirements: filled(draft.requirements),
    },
  );
  await storeLine(gateway, authoring.user, line);
}

function gainedFiling(draft: QuestionDraft, authoring: Authoring) {
  if (!draft.isSpecific) return openFiling(draft, authoring);
  if (draft.module) return { leadership: [draft.module] };
  const programs = authoring.programs.filter((value) => value !== 'default' && value !== ALL_PUBLIC);
  return programs.length > 1 ? { category: programs } : {};
}

/** Switches a stored question on, adds what was chosen, and moves it to the chosen class. Gives its place. */
export async function modifyQuestion(
  gateway: FirebaseGateway,
  ref: LineRef,
  draft: QuestionDraft,
  authoring: Authoring,
) {
  const gains = Object.entries({ intents: answerIntents(draft), ...gainedFiling(draft, authoring) });
  const changes: Changes<UtteranceRecord> = {
    ...Object.fromEntries(
      gains.flatMap(([name, values]) => (values?.length ? [[name, arrayUnion(...values)]] : [])),
    ),
    status: 'active',
    sentiment: draft.sentiment ?? 'default',
    requirements: filled(draft.requirements),
    session: draft.session,
  };
  await update(ref, changes);
  const target = draft.utteranceClass ?? classAt(ref);
  return target === classAt(ref) ? ref : moveLine(gateway, authoring.user, ref, target);
}

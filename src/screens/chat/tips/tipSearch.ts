/** What to look for in the library, to find tips for the question in play. */
import type { ModuleEntry } from '@/core/data/catalogue/entries';
import { findByValue } from '@/core/data/catalogue/lookups';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import { fitList } from '@/core/data/gateway/fitList';
import { isFieldName } from '@/core/data/isFieldName';
import type { UserRecord } from '@/core/data/records/user';
import { countsAsFilled } from '@/core/data/storedText';
import { SLOT_FIELDS } from '@/core/data/user/planFields';
import type { ChatMessage } from '../transcript/ChatMessage';

/**
 * Matches anywhere in the intent, so 'inform_challenge_work' counts through 'challenge'.
 */
const TELLING_INTENT =
  /question_conclusions|request_consulting|failure|challenge|indicator|activity|intention|sentiment/;
/**
 * Anchored at both ends, unlike the pattern above: a longer class name does not count.
 */
const QUESTION_ABOUT_THE_ANSWER = /^utter_ask_(preparation|improvement|challenges|priority)$/;

export interface TipSearch {
  modules: string[];
  /** The editions to search; without the public catalogue the search goes by `modules` instead. */
  programs?: string[];
  category: string;
  tags: string[];
  /** The best tips are to stand in the conversation. */
  recommends: boolean;
}

interface Situation {
  messages: readonly ChatMessage[];
  user: UserRecord;
  catalogue: readonly ModuleEntry[];
  afterReply: boolean;
}

export function tipSearch({ messages, user, catalogue, afterReply }: Situation): TipSearch {
  const before = messages.at(-2);
  // Stays undefined unless the message before the last is the person's. An intent found here also
  // turns on `recommends` without a reply.
  const intent = before?.isCoach === false ? before.intentClass : undefined;
  const isAboutAnswer = TELLING_INTENT.test(intent ?? '') || (afterReply && pointsBack(messages.at(-1)));
  const focus = (isAboutAnswer && before) || messages.at(-1);
  // The first part is dropped, the second is the category, the rest are tags:
  // 'inform_challenge_a.b_focus' gives 'challenge' and ['focus']. `readTips` builds field paths
  // from these parts, so 'a.b' must not get through.
  const [, category = 'sentiment', ...tags] = (focus?.intentClass ?? '').split('_').filter(isFieldName);

  // Without the public edition `programs` stays undefined, which makes `readTips` search by
  // modules; the message's own modules are then left out.
  const isPublic = user.programs?.includes(PUBLIC_EDITION);
  return {
    modules: modulesOf(user, catalogue, (isPublic && focus?.leadership_quality) || []),
    programs: isPublic ? fitList(user.programs ?? []) : undefined,
    category,
    tags,
    recommends: afterReply || Boolean(intent),
  };
}

/**
 * A question without a class points back as well, so the answer before it decides what is
 * searched.
 */
function pointsBack(question: ChatMessage | undefined) {
  const utteranceClass = question?.utteranceClass.at(-1);
  return utteranceClass === undefined || QUESTION_ABOUT_THE_ANSWER.test(utteranceClass);
}

function modulesOf(user: UserRecord, catalogue: readonly ModuleEntry[], ofMessage: string[]) {
  const current = user.currentLeadershipQuality ?? '';
  const { motherQuality, sisterQualities = [] } = findByValue(catalogue, current) ?? {};
  // A filled first slot means that the person has a plan of their own, whose further slots replace
  // the sister modules.
  const related = user.additionalLeadershipQuality1
    ? SLOT_FIELDS.slice(1).map((field) => user[field])
    : sisterQualities;
  // The Set keeps the first place of a repeated module, so the current one stays in front.
  const all = [current, ...ofMessage, motherQuality, ...related, user.todaysLeadershipQuality];
  return fitList([...new Set(all.filter(countsAsFilled))]);
}

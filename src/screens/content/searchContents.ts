/*
 * Finds active tips by the words themselves and by the class that the parser reads in them. Each
 * scope the user may see, public or one of their programs, is combined with both ways of matching,
 * and these queries run side by side. rankHits then merges the rows into one list of ids. A
 * rejected parser call or query rejects the whole search.
 */
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { getAll, orderBy, query, where } from '@/core/data/gateway/database';
import { fitList } from '@/core/data/gateway/fitList';
import type { UserRecord } from '@/core/data/records/user';
import type { ContentItem } from '@/features/content/ContentItem';
import { isCanned } from '@/features/conversation/agent/cannedReply';
import { sendToAgent } from '@/features/conversation/agent/sendToAgent';
import type { NluParseResult } from '@/features/conversation/agent/wire';

/**
 * Used when the reply is canned or holds no key, so the query by class has a value to look for in
 * either case.
 */
const DEFAULT_CLASS = 'inform_indicator_success_clarity';
const MOST_EDITIONS = 6;

/** The ids of the tips that bear one of the words, or the class that the parser reads in them. The best come first. */
export async function searchContents(
  gateway: FirebaseGateway,
  user: UserRecord,
  keywords: string,
): Promise<string[]> {
  const reply = await sendToAgent(gateway, 'nluAnalysis', { text: keywords });
  const utteranceClass = classOf(isCanned(reply) ? {} : reply);
  // " Sleep  better" becomes "sleep" and "better". Tags are compared exactly, so they match only
  // if stored in lower case.
  const words = fitList(keywords.trim().toLowerCase().split(/\s+/));
  // The cut to six comes before the public edition is dropped, so that edition uses up a place if
  // it is among the first six.
  const editions = (user.programs ?? []).slice(0, MOST_EDITIONS).filter((code) => code !== PUBLIC_EDITION);
  const scopes = [
    ...(user.hidePublicContent ? [] : [where('public', '==', true)]),
    ...editions.map((code) => where('program', '==', code)),
  ];
  // Firestore does not accept these two array filters joined in one query, so each gets its own:
  // the public scope and two programs make 3 × 2 = 6 queries.
  const subjects = [
    where('tags', 'array-contains-any', words),
    where('utteranceClass', 'array-contains', utteranceClass),
  ];
  const tips = query(gateway.contents(), where('active', '==', true), where('category', '==', 'tips'));
  const found = await Promise.all(
    scopes.flatMap((scope) =>
      subjects.map((subject) => getAll(query(tips, scope, subject, orderBy('contentVotes', 'desc')))),
    ),
  );
  return rankHits(found.flat(), words, utteranceClass);
}

/**
 * The two reply shapes are told apart by whether full_retrieval_intent is defined at the top
 * level. "inform/inform_challenge_rest" gives "inform_challenge_rest"; a key without a slash is
 * used whole.
 */
function classOf({ intent, response_selector: selections, full_retrieval_intent }: NluParseResult): string {
  const selection = selections?.[intent?.name ?? ''];
  const key =
    full_retrieval_intent === undefined
      ? selection?.response?.intent_response_key
      : selection?.full_retrieval_intent;
  return key ? (key.split('/')[1] ?? key) : DEFAULT_CLASS;
}

/** A tip with the class, or with two of the words, goes to the front; any other to the end. */
function rankHits(rows: ContentItem[], words: string[], utteranceClass: string): string[] {
  const ids: string[] = [];
  // A tip found by several queries is ranked once, at the place where its id first appeared.
  for (const { id, tags = [], utteranceClass: classes = [] } of new Map(
    rows.map((row) => [row.id, row]),
  ).values()) {
    // The Set counts a repeated word once, so "sleep sleep" does not make a tip tagged "sleep" a
    // close one.
    const isClose =
      classes.includes(utteranceClass) || new Set(words.filter((word) => tags.includes(word))).size >= 2;
    if (isClose) ids.unshift(id);
    else ids.push(id);
  }
  return ids;
}

/*
 * Gathers the seed records of the sibling modules into one fixture: sign-in accounts, and
 * documents keyed by their path. The standing list is built once, and the past and the crowd are
 * worked out from that same list before the assessment results join them. Every entry then passes
 * through one loop, where fixtureFields and fixtureValue turn it into values that fit the given
 * url and time. Entries that share a path merge in the order of the list, so that order decides
 * which field wins.
 */
import type { Fixture } from '@cloud/local/fixture';
import { ACCOUNT_LINK_ITEMS } from './accountLinkItems';
import { APP_ERRORS } from './appErrors';
import { assessmentResults } from './assessments/assessmentResults';
import { QUESTIONNAIRE_DOCUMENTS } from './assessments/questionnaires';
import { BADGE_DOCUMENTS } from './badges';
import { BOT_DOCUMENTS } from './bot/botDocuments';
import { TRAINING_TEXTS } from './bot/trainingTexts';
import { MODULES, PROGRAMS } from './catalogue/catalogue';
import { FUTURE_SELVES } from './catalogue/futureSelves';
import { COMMUNITY_DOCUMENTS } from './contents/community';
import { CONTENT_DOCUMENTS } from './contents/contents';
import { NORTHLIGHT_WORKSHOP } from './contents/northlightWorkshop';
import { crowdDocuments } from './crowd/crowdDocuments';
import type { Document } from './Document';
import { Ago } from './daysAgo';
import { DRAFT_DOCUMENTS } from './drafts';
import { NEWS } from './news';
import { ONBOARDING_PAGES } from './pages/onboardingPages';
import { TUTORIALS } from './pages/tutorials';
import { pastDocuments } from './past/pastDocuments';
import { DEMO_PEOPLE, type DemoPerson } from './people';
import { MEDIA_PATH, PICTURES_PATH } from './picture';
import { SIGNUP_CODES } from './signupCodes';
import { CLIENT_ACCOUNTS, CLIENT_DOCUMENTS } from './users/clients';
import { CONVERSATION_DOCUMENTS } from './users/conversations';
import { insightOf } from './users/insights';
import { PEER_DOCUMENTS, PEERS } from './users/peers';
import { progressOf } from './users/progress';
import { groupOf, TEAMS } from './users/teams';
import { userOf } from './users/users';
import { WORD_FILTERS } from './wordFilters';

/**
 * Both the fixture's accounts and the accountEmails documents are made from this list, so a person
 * added to one of its three sources gets both.
 */
const ACCOUNTS = [...Object.values(DEMO_PEOPLE), ...PEERS, ...CLIENT_ACCOUNTS];

/** Everything that a fresh local cloud at `url` starts with, when the time there is `now`. */
export function demoData(url: string, now = new Date()): Fixture {
  const stored: Record<string, object> = {};
  const standing = documents();
  for (const [path, fields] of [
    ...standing,
    ...pastDocuments(standing, now),
    ...crowdDocuments(standing),
    ...assessmentResults(now),
  ]) {
    // Merging is one level deep: { a: 1, b: 2 } followed by { b: 3 } leaves { a: 1, b: 3 }, but a
    // nested object is replaced whole. Fields that are undefined have been dropped by now, so they
    // cannot wipe out an earlier value.
    stored[path] = { ...stored[path], ...fixtureFields(fields, url, now) };
  }
  return {
    accounts: ACCOUNTS.map(({ uid, email, password }) => ({ uid, email, password })),
    documents: stored,
  };
}

function documents(): Document[] {
  return [
    ...(Object.keys(DEMO_PEOPLE) as DemoPerson[]).flatMap(documentsOf),
    ...PEER_DOCUMENTS,
    ...CLIENT_DOCUMENTS,
    ...CONVERSATION_DOCUMENTS,
    ...ACCOUNTS.map(({ uid, email }): Document => [`accountEmails/${email}`, { userId: uid }]),
    ...BADGE_DOCUMENTS,
    ...QUESTIONNAIRE_DOCUMENTS,
    ...DRAFT_DOCUMENTS,
    ...TEAMS.map((team): Document => [`groups/${team.code}`, groupOf(team)]),
    ...SIGNUP_CODES.map((code): Document => [`signupCodes/${code.code}`, code]),
    ...byValue('leadership_categories', PROGRAMS),
    ...byValue('leadership_qualities', MODULES),
    ...byValue('leadership_programs', FUTURE_SELVES),
    ...numbered('onboardingContent', [...ONBOARDING_PAGES, ...TUTORIALS]),
    ...numbered('insightsWordsFilter', WORD_FILTERS),
    ...numbered('newsArticles', NEWS),
    ...numbered('appErrors', APP_ERRORS),
    ...numbered('shopArticles', ACCOUNT_LINK_ITEMS),
    ...Object.entries(BOT_DOCUMENTS),
    ...TRAINING_TEXTS,
    ...Object.entries(CONTENT_DOCUMENTS),
    ...COMMUNITY_DOCUMENTS,
    ...NORTHLIGHT_WORKSHOP,
  ];
}

function documentsOf(person: DemoPerson): Document[] {
  const { uid } = DEMO_PEOPLE[person];
  const user = userOf(person);
  return [[`users/${uid}`, user], ...progressOf(uid, user, insightOf(person))];
}

/** Real records have generated ids. With a prefix, code that takes the id for the value fails in the demo too. */
function byValue(collection: string, records: { value: string }[]): Document[] {
  // Values must be unique within a collection, since two records with the same value would share a
  // path and merge into one document.
  return records.map((record) => [`${collection}/demo-${record.value}`, record]);
}

/** A query without an order answers by id, so these keep the order of their file. */
function numbered(collection: string, records: object[]): Document[] {
  // The padding makes the order of text equal the order of numbers: demo-002 sorts before
  // demo-010, while demo-2 would sort after demo-10. Three digits keep this up for 999 records.
  return records.map((record, index) => [`${collection}/demo-${String(index + 1).padStart(3, '0')}`, record]);
}

function fixtureFields(fields: object, url: string, now: Date): object {
  const given = Object.entries(fields).filter(([, value]) => value !== undefined);
  return Object.fromEntries(given.map(([name, value]) => [name, fixtureValue(value, url, now)]));
}

function fixtureValue(value: unknown, url: string, now: Date): unknown {
  if (typeof value === 'string')
    return [PICTURES_PATH, MEDIA_PATH].some((path) => value.startsWith(path)) ? url + value : value;
  // Ago and Date have to be caught before the general object case, which rebuilds an object from
  // its own fields: a Date has none and would end up as {}. A distance of 3,600,000 gives the
  // moment one hour before now.
  if (value instanceof Ago) return { $time: new Date(now.getTime() - value.distance).toISOString() };
  if (value instanceof Date) return { $time: value.toISOString() };
  if (Array.isArray(value)) return value.map((item) => fixtureValue(item, url, now));
  // The type of null is 'object' too, so without the second check null would reach Object.entries,
  // which throws on it.
  return typeof value === 'object' && value !== null ? fixtureFields(value, url, now) : value;
}

import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { getNewestPages, type Newest } from '@/core/data/gateway/getNewestPages';
import type { Person, UserRecord } from '@/core/data/records/user';
import { chatsOf } from '@/core/data/user/counters';
import { readPerson } from '@/core/data/user/readPerson';
import { now } from '@/core/platform/clock';
import { settings } from '@/core/settings';
import { groupRows, isOfEditions, tabName } from '@/screens/admin/frames/list/groupRows';
import { ACTIVE_WITHIN_MS, type FunnelFlags, funnelFlags } from './funnel';
import { isTestAccount, passesFilters, type UserFilters } from './userFilters';

const PAGE_SIZE = 1000;
const MOST_READ = 10 * PAGE_SIZE;
const TOP_CHATTERS = 'topActiveChatters';

export type SurveyedPerson = Person & { flags: FunnelFlags };

export interface Survey {
  /** Those who passed, in the order in which they were read. */
  people: SurveyedPerson[];
  /** In percent of the most that is ever read. */
  progress: number;
}

/** Reads the newest people, and after each page gives all that it has so far. */
export async function* surveyUsers(
  gateway: FirebaseGateway,
  filters: UserFilters,
  editions: readonly string[] | undefined,
): AsyncGenerator<Survey> {
  const cutoff = new Date(now().getTime() - ACTIVE_WITHIN_MS);
  const newest: Newest<UserRecord> =
    filters.region === 'active-only' ? { by: 'lastEngagement', after: cutoff } : { by: 'journeyStartedAt' };
  const isListed = (user: Person) =>
    passesFilters(user, filters) &&
    !isTestAccount(user, settings.testAccountFragments) &&
    isOfEditions(user, editions);

  // By uid: anybody can change the times of the own record, and so turn up on a second page.
  const people = new Map<string, SurveyedPerson>();
  let read = 0;
  for await (const page of getNewestPages(gateway, gateway.users(), newest, PAGE_SIZE)) {
    for (const row of page) {
      const user = readPerson(row.id, row);
      if (isListed(user)) people.set(user.uid, { ...user, flags: funnelFlags(user, cutoff) });
    }
    read += page.length;
    yield { people: [...people.values()], progress: Math.floor((read * 100) / MOST_READ) };
    if (read >= MOST_READ) return;
  }
}

/** One tab for each batch, and one across them for all who have chatted twice; in descending order of their names. */
export function groupByBatch<Row extends Person>(people: readonly Row[]): Map<string, Row[]> {
  const isTopChatter = (user: Row) =>
    tabName(user.userBatch) === TOP_CHATTERS || (chatsOf(user) >= 2 && user.userBatch !== 'testaccounts');
  const groups = groupRows(people, (user) => user.userBatch).set(TOP_CHATTERS, people.filter(isTopChatter));
  return new Map([...groups].sort(([a], [b]) => (a < b ? 1 : -1)));
}

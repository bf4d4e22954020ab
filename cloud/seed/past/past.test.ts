import { expect, test } from 'vitest';
import { demoData } from '../demoData';
import { DEMO_PEOPLE, type DemoPerson } from '../people';
import { userOf } from '../users/users';

const NOW = new Date(2031, 0, 5, 0, 30);
const documents = Object.entries(demoData('', NOW).documents ?? {}) as [string, Record<string, unknown>][];
const within = (collection: string) =>
  documents.filter(([path]) => new RegExp(`^${collection}/[^/]+$`).test(path));

test.each<DemoPerson>(['user', 'sixChats', 'coachee', 'coach', 'newUser', 'firstDay'])(
  'the %s has held the chats that the record claims, all before today',
  (person) => {
    const chats = within('dialogues')
      .map(([, chat]) => chat)
      .filter(({ userId, coachId }) => userId === DEMO_PEOPLE[person].uid && coachId === 'agent');
    expect(chats).toHaveLength(userOf(person).dialogueCounter ?? 0);
    for (const { createdAt, postprocessed } of chats) {
      expect(new Date((createdAt as { $time: string }).$time) < new Date(2031, 0, 4, 15)).toBe(true);
      expect(postprocessed).toBe(true);
    }
  },
);

test("the record tells when the person's last chat of each kind ended", () => {
  const [, coachee] = documents.find(([path]) => path === `users/${DEMO_PEOPLE.coachee.uid}`) ?? [];
  const dayOf = (time: unknown) => new Date((time as { $time: string }).$time).getDate();
  expect(dayOf(coachee?.primingSessionFinishedAt)).toBe(4);
  expect(dayOf(coachee?.reflectionSessionFinishedAt)).toBe(2);
});

test('the weeks of journal and moods move along with the present', () => {
  const weeksIn = (collection: string) =>
    within(`${collection}/${DEMO_PEOPLE.user.uid}/archive`)
      .map(([path]) => path.split('/').at(-1))
      .filter((id) => /^\d/.test(id ?? ''));
  const weeks = ['2030-12-14', '2030-12-21', '2030-12-28', '2031-01-04'];
  expect([weeksIn('insightsWords'), weeksIn('insights')]).toEqual([weeks, weeks]);
});

// @vitest-environment jsdom
import { drawAs, pageText, press } from '@testing/draw';
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { SERVICE } from '@/features/support/conversations/sides';
import { useConversations } from './useConversations';

const cloud = testCloud();

/**
 * A hook needs a component to run in. The button's label joins the page's text, hence
 * 'archivedmore' below.
 */
function Count() {
  const { open, archived, showMore } = useConversations({ groupId: SERVICE, isCoach: true });
  return (
    <>
      {open.length} open, {archived.length} archived
      {showMore && (
        <button type="button" onClick={showMore}>
          more
        </button>
      )}
    </>
  );
}

test('newer archived conversations hide no open one, and all open ones can be reached', async () => {
  // 31 is one more than the page of 30. The archived ones are a year newer, so a single query by
  // date would fill its page with them alone.
  const talks = (phase: string, year: number) =>
    Array.from({ length: 31 }, (_, index) => [
      `dialogues/${phase}${index}`,
      { coachId: SERVICE, phase, createdAt: new Date(year, 0, 1, 0, index) },
    ]);
  await cloud.put(Object.fromEntries([...talks('created', 2020), ...talks('session_ended', 2021)]));
  drawAs(await cloud.person('service', { roles: ['ADMIN'] }), <Count />);

  await expect.poll(pageText).toBe('30 open, 30 archivedmore');
  // Raises the limit for open ones to 60. The archive stays at 30, as its limit does not grow.
  press('more');
  await expect.poll(pageText).toBe('31 open, 30 archived');
});

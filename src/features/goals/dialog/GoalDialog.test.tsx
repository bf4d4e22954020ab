// @vitest-environment jsdom
import { drawAs, pageText, press, typeInto } from '@testing/draw';
import { emailOf, PASSWORD, testCloud } from '@testing/testCloud';
import { expect, test, vi } from 'vitest';
import { noticeStore } from '@/core/data/notice';
import { deleteGoal } from '../actions/changeGoal';
import type { Goal } from '../Goal';
import { GoalDialog } from './GoalDialog';

const cloud = testCloud();

test('a new title and a note come back when the goal has been deleted on another device', async () => {
  // Keeps logged errors out of the test's output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const person = await cloud.person('ulla');
  const fields = { userId: 'ulla', intention: 'Walk at noon', date: '2024-05-04' };
  await cloud.put({ 'usersFollowUps/walk': { ...fields, createdAt: new Date() } });
  const goal = { ...fields, id: 'walk' } as Goal;
  const onMoment = vi.fn();
  drawAs(person, <GoalDialog open opened={goal} onMoment={onMoment} />);
  press('Walk at noon Change');
  // Looked up anew at each call, because the field is removed on saving and drawn again after the
  // refusal.
  const typed = () => document.querySelector('textarea');
  typeInto(typed(), 'Walk at noon, with Priya');
  press('Show Timeline');
  press('Add Note');
  // The title's field may be open as well, so the placeholder tells the two apart.
  const note = () => document.querySelector<HTMLTextAreaElement>('textarea[placeholder^="What"]');
  typeInto(note(), 'It rained, and I went');

  const otherDevice = await cloud.signIn({ email: emailOf('ulla'), password: PASSWORD });
  await deleteGoal(otherDevice, goal);
  // The deletion must have reached the dialog before "Update" is pressed; from then on the host no
  // longer hears of actions.
  await expect.poll(pageText).toContain('This goal has been deleted.');
  press('Update');
  await expect.poll(() => noticeStore.getState().text).toContain('no longer exists');
  await expect.poll(() => typed()?.value).toBe('Walk at noon, with Priya');
  press('Send message');
  // Checked without waiting: the note's field closes at once, and only the refusal brings it back
  // with its text.
  expect(note()).toBeNull();
  await expect.poll(() => note()?.value).toBe('It rained, and I went');
  // A new title would otherwise report the "intention" moment as soon as it is sent, before any
  // refusal.
  expect(onMoment).not.toHaveBeenCalled();
});

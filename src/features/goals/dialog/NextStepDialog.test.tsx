// @vitest-environment jsdom
import { drawAs, pageText, press, pressEscape, typeInto } from '@testing/draw';
import { testCloud } from '@testing/testCloud';
import dayjs from 'dayjs';
import { afterEach, expect, test, vi } from 'vitest';
import type { Goal } from '../Goal';
import { NextStepDialog } from './NextStepDialog';

const cloud = testCloud();
const goal = { id: 'walk', intention: 'Walk at noon' } as Goal;
const QUESTION = 'Really close without saving?';

afterEach(() => {
  vi.useRealTimers();
});

async function drawReminder(step: 'schedule' | 'doNow') {
  const onClose = vi.fn();
  const person = await cloud.person('ulla', { emailNotifications: 'daily' });
  drawAs(
    person,
    <NextStepDialog open step={step} goal={goal} tint={undefined} onStash={() => {}} onClose={onClose} />,
  );
  return onClose;
}

/** Morning, so that every time of the day is still to come. */
const setMorning = () =>
  vi.useFakeTimers({ toFake: ['Date'], now: dayjs().add(1, 'day').hour(7).minute(5).toDate() });

test('a reminder that nobody has touched closes without a question, also hours later', async () => {
  const onClose = await drawReminder('schedule');
  vi.useFakeTimers({ toFake: ['Date'], now: dayjs().add(5, 'hour').toDate() });
  typeInto(document.querySelector('input'), 'Walk at noon!');
  typeInto(document.querySelector('input'), 'Walk at noon');
  press('Close');
  expect(pageText()).not.toContain(QUESTION);
  expect(onClose).toHaveBeenCalledOnce();
});

test('a changed time is not dropped unasked, is stored once by whichever button, and then closes', async () => {
  setMorning();
  const onClose = await drawReminder('schedule');
  typeInto(document.querySelector<HTMLInputElement>('[type=time]'), '18:30');
  for (const close of [pressEscape, () => press('Close')]) {
    close();
    expect(pageText()).toContain(QUESTION);
    press('Disagree');
    await expect.poll(pageText).not.toContain(QUESTION);
  }
  expect(onClose).not.toHaveBeenCalled();

  press('Save Alert');
  press('Add to Calendar:');
  document.querySelector<HTMLElement>('[role=menuitem]:last-of-type')?.click();
  await expect.poll(pageText).toContain('...email alert added!');
  expect(await cloud.collection('users/ulla/notificationsScheduled')).toHaveLength(1);
  press('Close');
  expect(onClose).toHaveBeenCalledOnce();
});

test('a chosen slot counts, and a reminder that could not be stored is not dropped unasked', async () => {
  setMorning();
  const onClose = await drawReminder('doNow');
  document.querySelector<HTMLElement>('[value=evening]')?.click();
  await expect.poll(() => document.querySelector<HTMLInputElement>('[value=evening]')?.checked).toBe(true);
  press('Close');
  expect(pageText()).toContain(QUESTION);
  press('Disagree');
  await expect.poll(pageText).not.toContain(QUESTION);

  typeInto(document.querySelector('input'), 'Walk');
  press('Save Alert');
  expect(pageText()).toContain('Please provide a longer message');
  press('Close');
  press('Agree');
  expect(onClose).toHaveBeenCalledOnce();
});

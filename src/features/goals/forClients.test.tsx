// @vitest-environment jsdom
import { drawAs, pageText, press, pressEscape, typeInto } from '@testing/draw';
import { testCloud } from '@testing/testCloud';
import dayjs from 'dayjs';
import { type ReactNode, useState } from 'react';
import { expect, test, vi } from 'vitest';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { ReminderForm } from './reminder/ReminderForm';
import { SessionTimeline } from './sessions/SessionTimeline';

const cloud = testCloud();
const TEAM = '#HARBOR2024';
/**
 * The group is the one that the coach owns, which ties this client to her.
 */
const CLIENT = { groups: [TEAM], emailNotifications: 'casually' } as const;

async function drawForCoach(widget: ReactNode) {
  drawAs(await cloud.person('kim', { roles: ['REMOTECOACH'], ownedGroups: [TEAM] }), widget);
}

/**
 * The form has no key here, so a press on "Next" hands the same form another person, as a screen
 * does when the coach moves on. Only the id and the message change; `user` stays the same.
 */
function RemindersInTurn() {
  const [uid, setUid] = useState('ulla');
  return (
    <>
      <button type="button" onClick={() => setUid('stranger')}>
        Next
      </button>
      <ReminderForm userId={uid} user={CLIENT} preMessage={`Walk, ${uid}`} senderName="Kim" />
    </>
  );
}

test('a reminder is stored once for a client, and one that is refused is not called added', async () => {
  await cloud.put({ 'users/ulla': CLIENT, 'users/stranger': {} });
  await drawForCoach(<RemindersInTurn />);
  press('Save Alert');
  // The second press follows without a wait, while the first save may still be under way.
  press('Save Alert');
  await expect.poll(pageText).toContain('...email alert added!');

  // The form has stood open since.
  vi.useFakeTimers({ toFake: ['Date'], now: dayjs().add(1, 'day').toDate() });
  // Only `Date` is faked, so timers and polling go on as usual. The form still holds the date from
  // when it was opened, which by the new clock is over.
  press('Save Alert');
  expect(pageText()).toContain('Please choose a valid date!');
  // The real time has to be back before the next save, or that one would fail on its date and
  // never reach the store.
  vi.useRealTimers();

  press('Next');
  expect(document.querySelector('input')?.value).toBe('Walk, stranger');
  // The stored record of the stranger has no groups, so nothing ties it to the coach. The form
  // can't know this from its `user`, and the refusal comes only with the save.
  press('Save Alert');
  await expect.poll(pageText).toContain('could not be saved');
  // An array must match in length too, so this also proves that neither the second press nor the
  // outdated date stored another reminder.
  expect(await cloud.collection('users/ulla/notificationsScheduled')).toMatchObject([
    { context: 'Walk, ulla', comment: 'Kim: Follow-up' },
  ]);
});

test('a dialog asks before it drops a reminder that has been typed, until that is stored', async () => {
  await cloud.put({ 'users/ulla': CLIENT });
  const onClose = vi.fn();
  await drawForCoach(
    <SideDialog open title="Nudges" onClose={onClose}>
      <ReminderForm userId="ulla" user={CLIENT} />
    </SideDialog>,
  );
  typeInto(document.querySelector('input'), 'Take ten minutes for yourself.');
  pressEscape();
  expect(pageText()).toContain('Really close without saving?');
  // The answer that keeps the dialog open, and with it the typed text.
  press('Disagree');
  expect(onClose).not.toHaveBeenCalled();

  press('Save Alert');
  await expect.poll(pageText).toContain('alert added!');
  pressEscape();
  // Once in all: the first Escape only asked, and the second closed without a question because the
  // reminder was stored.
  expect(onClose).toHaveBeenCalledOnce();
});

test.each([
  [false, 'You can ask the user to grant you access'],
  [true, 'I slept badly'],
])('with access %s a coach finds "%s" in a chat of a client', async (coachAccess, found) => {
  const createdAt = dayjs().subtract(2, 'day');
  const chat = { userId: 'ulla', createdAt: createdAt.toDate() };
  // Both cases store the same chat and differ only in `coachAccess`, so that field alone decides
  // whether the coach can read the message.
  await cloud.put({
    'users/ulla': { ...CLIENT, coachAccess },
    'dialogues/d1': {
      ...chat,
      coachId: 'agent',
      dialogueType: 'priming',
      measurement: 2,
      contentSelection: [{ title: 'Sleep well' }],
    },
    // Noted by another screen: it has no `messageFilter`.
    'messages/m1': { ...chat, dialogueId: 'd1', isCoach: false, text: ['I slept badly'] },
  });
  await drawForCoach(<SessionTimeline userId="ulla" user={{ coachAccess }} isCoach />);
  await expect.poll(pageText).toContain(createdAt.format('MMM D'));
  // The label is put together from the dialogue: "priming" makes it a morning, and the measurement
  // of 2 gives "2 of 5".
  press(`Morning of ${createdAt.format('ddd MMM D')}: 2 of 5`);
  await expect.poll(pageText).toContain(found);
  // The title of the chosen content shows with and without access; only the words of the client
  // depend on it.
  expect(pageText()).toContain('Sleep well');
});

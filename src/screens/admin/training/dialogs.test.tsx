// @vitest-environment jsdom
import { drawAs, pageText, press } from '@testing/draw';
import { testCloud } from '@testing/testCloud';
import type { ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { VirtuosoMockContext } from 'react-virtuoso';
import { expect, test, vi } from 'vitest';
import type { IntentRecord } from '@/core/data/records/training';
import { AddExampleDialog } from './assigning/AddExampleDialog';
import { IntentEditorDialog } from './intents/IntentEditorDialog';
import { UtteranceAdminScreen } from './lines/manager/UtteranceAdminScreen';

const cloud = testCloud();
/**
 * The intent under which the "bus" record is stored. The "yes" record shares its sentiment and
 * replaces the intent.
 */
const KEY = { sentiment: 'inform_neutral_long', intent: 'inform_conclusions_bus' };
const OPEN = { open: true, onClose() {} };
const stored = (id: string) => cloud.document<IntentRecord>(`agent_responses/${id}`);
/**
 * It polls, since the text comes after loads and lazy imports. Without await the test would run on
 * before the text is there.
 */
const shows = (text: string) => expect.poll(pageText).toContain(text);
/**
 * Disabled buttons are left out, so waiting for a name here also waits until it can be pressed.
 * The aria-label goes first because an icon button has no text of its own.
 */
const buttons = () =>
  [...document.querySelectorAll('button:enabled')].map((each) => each.ariaLabel ?? each.textContent);

/**
 * The records are stored before anything is drawn, so the dialog finds them on its first read.
 * jsdom has no layout, and Virtuoso would draw no rows without the mocked heights.
 */
async function drawFor(person: Record<string, unknown>, dialog: ReactNode) {
  const intent = { ...KEY, class: KEY.intent, active: true, tenses: ['default', 'past'], description: 'Bus' };
  await cloud.put({
    'agent_responses/bus': {
      ...intent,
      examples: ['The bus is full'],
      intentText: 'Buses.',
      intentTitle: 'Bus',
    },
    'agent_responses/yes': {
      ...intent,
      intent: 'inform_conclusions_yes',
      examples: ['Yes', 'Yes. I came by bus.'],
    },
  });
  drawAs(
    await cloud.person('somebody', person),
    <VirtuosoMockContext value={{ viewportHeight: 500, itemHeight: 50 }}>{dialog}</VirtuosoMockContext>,
  );
}

// The key ends in "_past" while the record is stored under the plain intent, so the dialog must
// find the record through the tense name too.
test('a creator reads an intent down to the details of an example; nothing is offered, written or refused', async () => {
  // The spy stands before the drawing, so that a refusal during the first load is caught as well.
  const errors = vi.spyOn(console, 'error');
  const past = { ...KEY, intent: `${KEY.intent}_past` };
  await drawFor(
    { roles: ['COACHADMIN'], adminPrograms: ['#ACME2024'] },
    <IntentEditorDialog {...OPEN} intent={past} />,
  );
  await shows('The bus is full');
  press('View Training data examples: ');
  // ExampleRow writes an accuracy of 1 as "100.00%", so this waits for the parser's reply and not
  // just for the row.
  await shows('100.00%');
  press('Details of The bus is full');
  await shows('Please select');

  // The pattern names the controls that write or generate. One match is expected, and a new button
  // with such a name would fail the test.
  expect(
    buttons().filter((name) => /Edit|Save|Move|Generate|Copy|Check|Add|\+|Prompt/.test(name ?? '')),
  ).toEqual(['Add follow-up questions']);
  // A multiline TextField renders a textarea, so none may be left where sentences are plain text.
  expect(document.querySelector('textarea')).toBeNull();
  // The check ran for this person too, but ExamplesEditor passes on the reports only with the
  // right to write, so no accuracy may reach the record.
  expect(await stored('bus')).not.toHaveProperty('accuracy');
  expect(errors.mock.calls.join()).not.toMatch(/permission/i);
});

test('a renamed intent is checked anew, and not by what the parser said under its old name', async () => {
  await drawFor({ roles: ['TEAM'] }, <IntentEditorDialog {...OPEN} intent={{ id: 'yes' }} />);
  // Opening the list starts the check. The dialog is closed at the end, so that the next call can
  // open it again and start another one.
  const check = async () => {
    await expect.poll(buttons).toContain('Edit/Change Training data examples: ');
    press('Edit/Change Training data examples: ');
    await expect.poll(async () => (await stored('yes'))?.accuracy).toBeDefined();
    await expect.poll(buttons).toContain('Cancel');
    press('Cancel');
    return (await stored('yes'))?.accuracy?.examples;
  };
  expect(await check()).toBe('1.00');

  // The old accuracy is taken out before the rename. Otherwise the second poll would be content
  // with the value of the first check.
  const { accuracy: _, ...record } = (await stored('yes')) ?? {};
  await cloud.put({ 'agent_responses/yes': { ...record, intent: 'inform_conclusions_agreed' } });
  expect(await check()).toBe('1.00');
});

test('an added text leaves its old intent whole, and then its ticked alternatives are added in its place', async () => {
  // "Two" comes in both replies, "One" only in the first and "Three" only in the second, which
  // tells a kept tick from a lost or a new one.
  await cloud.scriptAgents({ sentences: [{ reply: ['One', 'Two'] }, { reply: ['Two', 'Three'] }] });
  await drawFor({ roles: ['TEAM'] }, <AddExampleDialog {...OPEN} source="Yes. I came by bus." label={KEY} />);
  press('+past');
  await shows('Two');
  expect((await stored('yes'))?.examples).toEqual(['Yes']);

  // Each click is rendered at once, so the ticks are in place before "rewrite" is pressed.
  for (const box of document.querySelectorAll<HTMLElement>('[type=checkbox]')) flushSync(() => box.click());
  press('rewrite');
  await shows('Three');
  press('+default');
  await shows('Added Two to (default)');
  // "One" was ticked but is not in the second reply, and "Three" was not ticked, so "Two" alone is
  // added. The source stays in the past list, where the first press put it.
  expect(await stored('bus')).toMatchObject({
    examples: ['The bus is full', 'Two'],
    examplesPast: ['Yes. I came by bus.'],
  });
});

// With a 422 for a reply the old wording has no result to go by, yet it must leave "examples" when
// the new one enters "examplesPast" of the same record.
test('an example that the parser has not read yet makes way for its new wording', async () => {
  await cloud.scriptAgents({ parser: [{ status: 422 }, { status: 422 }] });
  await drawFor({ roles: ['TEAM'] }, <IntentEditorDialog {...OPEN} intent={{ id: 'yes' }} />);
  await expect.poll(buttons).toContain('Edit/Change Training data examples: ');
  press('Edit/Change Training data examples: ');
  await expect.poll(buttons).toContain('Details of Yes. I came by bus.');
  press('Details of Yes. I came by bus.');
  await expect.poll(buttons).toContain('I came by bus');
  press('I came by bus');
  press('+past');
  await expect
    .poll(() => stored('yes'))
    .toMatchObject({ examples: ['Yes'], examplesPast: ['I came by bus'] });
});

test("a creator's module of wrong types takes the staff's lines from nobody", async () => {
  const module = { program: '#ACME2024', value: 'ACME2024_fly', category: 'ACME2024_wings', text: 'Fly' };
  // A Date stands where a text belongs and a string where a boolean does. The module must still be
  // listed.
  await cloud.put({ 'leadership_qualities/fly': { ...module, explanationShort: new Date(), active: 'yes' } });
  drawAs(await cloud.person('tess', { roles: ['TEAM'], programs: ['#ACME2024'] }), <UtteranceAdminScreen />);
  await shows('ACME2024_fly');
});

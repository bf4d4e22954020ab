// @vitest-environment jsdom
import { draw, pageText, press, pressEscape, typeInto } from '@testing/draw';
import { testCloud } from '@testing/testCloud';
import { flushSync } from 'react-dom';
import { expect, test, vi } from 'vitest';
import { createStore, type StoreApi, useStore } from 'zustand';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { useDocument } from '@/core/data/live/useDocument';
import { noticeStore } from '@/core/data/notice';
import { type AnyRecord, type Binding, EditedRecord } from './EditedRecord';
import { type CardTable, EditorCards } from './EditorCards';
import { useDraftRecord } from './useDraftRecord';

/**
 * All tests that draw on stored articles share this cloud, so host() puts the articles "a" and "b"
 * again at the start of each of them.
 */
const cloud = testCloud();
/**
 * What host() stores as the article "a". Expected records spread it and override the changed
 * fields, so a stray write to another field makes the comparison fail.
 */
const ARTICLE = { title: 'Old', subtitle: 'Old too', active: false };
const TEXTS: CardTable<AnyRecord> = [{ editor: 'text', title: 'Texts', params: ['title', 'subtitle'] }];

interface HostProps {
  gateway: FirebaseGateway;
  shown: StoreApi<string>;
  cards: CardTable<AnyRecord>;
  binding: Partial<Binding<AnyRecord>>;
}

/**
 * Takes the record's id from the store, so a new id in `shown` draws the same cards on another
 * reference. The binding is spread last and can therefore override the link or add to it. The
 * paragraph with the title gives tests something to wait for.
 */
function Host({ gateway, shown, cards, binding }: HostProps) {
  const reference = gateway.content(useStore(shown));
  // Never missing, so that the cards stay while the next record loads.
  const content: AnyRecord = { ...useDocument(reference).data };
  return (
    <EditedRecord content={content} dbUpdateLink={reference} {...binding}>
      <p>{String(content.title)} is loaded</p>
      <EditorCards cards={cards} />
    </EditedRecord>
  );
}

/** Draws cards on the article "a", as staff. `turnTo` has the host show another. */
async function host(cards: CardTable<AnyRecord>, binding: Partial<Binding<AnyRecord>> = {}) {
  const { gateway } = await cloud.person('tess', { roles: ['TEAM'] });
  await cloud.put({ 'contents/a': ARTICLE, 'contents/b': { title: 'Other' } });
  const shown = createStore(() => 'a');
  // The mock goes before the spread of `binding`, so a test that passes its own `updateState`
  // replaces it. The returned mock would then see no calls.
  const updateState = vi.fn();
  draw(<Host gateway={gateway} shown={shown} cards={cards} binding={{ updateState, ...binding }} />);
  // Until the title arrives the cards stand on an empty record, and a dialog opened then would
  // take each field as missing.
  await expect.poll(pageText).toContain('Old is loaded');
  // flushSync finishes the drawing before turnTo returns, so a test can check the page on the next
  // line without polling.
  return { updateState, turnTo: (id: string) => flushSync(() => shown.setState(id)) };
}

/**
 * Queries the document anew at each call, because inputs come and go with the dialog. Positions
 * count from the top of the whole page.
 */
const inputs = () => [...document.querySelectorAll('input')];
const isOpen = () => document.querySelector('[role=dialog]') !== null;

const type = (position: number, text: string) => typeInto(inputs()[position], text);

/**
 * The Material UI drop-down opens on mousedown and its entries react to a click. Options are
 * matched by a part of their text, and the last match wins, because the entries of a list that is
 * still closing can stand earlier in the document. A list or option that isn't found does nothing
 * here, and shows only in a later assertion.
 */
function choose(list: string, option: string) {
  const select = document.querySelector(`[role=combobox][aria-label="${list}"]`);
  flushSync(() => select?.dispatchEvent(new MouseEvent('mousedown', { bubbles: true })));
  const entries = [...document.querySelectorAll<HTMLElement>('[role=option]')];
  flushSync(() => entries.findLast((entry) => entry.textContent.includes(option))?.click());
}

/**
 * Presses Save and waits for the dialog to close, so it suits only a save that is expected to
 * succeed. Tests in which the dialog must stay open press Save themselves.
 */
async function save() {
  // An earlier save may be stored, and not yet acknowledged.
  await expect.poll(() => document.querySelector('[role=dialog] button:disabled')).toBeNull();
  press('Save');
  await expect.poll(isOpen).toBe(false);
}

// The other person's subtitle arrives while the dialog is open. It must survive because only the
// title was typed into, even though both fields belong to the same card.
test('writes only the touched field, with its stamp and its copy, and then tells the host', async () => {
  const { updateState } = await host(
    [{ editor: 'text', title: 'Texts', params: ['title', 'subtitle'], updateCopyTo: 'source' }],
    { updateExtraChange: { validated: true } },
  );
  press('Edit/Change Texts');
  await cloud.change('contents/a', { subtitle: 'By somebody else' });
  await expect.poll(pageText).toContain('By somebody else');
  type(0, ' New ');
  await save();

  // The typed ' New ' is stored trimmed. `source` gets the same text through `updateCopyTo`, and
  // `validated` comes from `updateExtraChange`.
  const change = { title: 'New', source: 'New', validated: true };
  const record = { ...ARTICLE, ...change, subtitle: 'By somebody else' };
  expect(await cloud.document('contents/a')).toEqual(record);
  // One call is expected, with the change alone first and then the whole record, which already
  // holds the other person's subtitle.
  expect(updateState.mock.calls).toEqual([[change, record]]);
});

// The first save stores the subtitle and holds back only the title, which was changed to 'Theirs'
// after the dialog opened. Once that text has been shown, saving again counts as a decision and
// stores 'Mine'.
test('a text that somebody else has changed is shown first, and replaced by the next save', async () => {
  await host(TEXTS);
  press('Edit/Change Texts');
  await cloud.change('contents/a', { title: 'Theirs' });
  await expect.poll(pageText).toContain('Theirs');
  type(0, 'Mine');
  type(1, 'Mine too');
  press('Save');
  // The page text has no gaps between elements, so the field's name and its stored text run
  // together as 'titleTheirs'.
  await expect.poll(pageText).toContain('somebody has changed this in the meantime. It is now:titleTheirs');
  await expect
    .poll(() => cloud.document('contents/a'))
    .toEqual({ ...ARTICLE, title: 'Theirs', subtitle: 'Mine too' });

  await save();
  expect(await cloud.document('contents/a')).toEqual({ ...ARTICLE, title: 'Mine', subtitle: 'Mine too' });
});

// The new title makes `when` false while the dialog is open. EditorCards keeps the opened card in
// its state, and lets it go once the dialog closes, which the last line checks.
test('a dialog stays open with its text though its card no longer shows', async () => {
  await host([
    { editor: 'text', title: 'Texts', params: ['subtitle'], when: ({ title }) => title === 'Old' },
  ]);
  press('Edit/Change Texts');
  type(0, 'Mine');
  await cloud.change('contents/a', { title: 'New' });
  await expect.poll(pageText).toContain('New is loaded');
  await save();
  expect(await cloud.document('contents/a')).toEqual({ ...ARTICLE, title: 'New', subtitle: 'Mine' });
  await expect.poll(pageText).not.toContain('Texts');
});

// With `subject` set to the title, a changed title means that the record is now about something
// else. The typed tag must then not be written, although nobody has touched `tags` itself.
test('an edit waits where the place of the record has gone to another', async () => {
  await host([{ editor: 'list', title: 'Tags', params: ['tags'] }], { subject: 'title' });
  press('Edit/Change Tags');
  await cloud.change('contents/a', { title: 'Another article' });
  await expect.poll(pageText).toContain('Another article');
  type(0, 'mine');
  press('Save');
  await expect.poll(pageText).toContain('It is now:TextAnother article');
  expect(await cloud.document('contents/a')).not.toHaveProperty('tags');
});

// Each row gives the card, the value at opening, the value others store meanwhile and the expected
// result. In the first, 'b' becomes 'theirs' and 'Mine' is added, so the list ends as 'a',
// 'theirs', 'Mine'.
test.each<[CardTable<AnyRecord>[number], AnyRecord, AnyRecord, AnyRecord]>([
  [
    { editor: 'list', title: 'Card', params: ['tags'] },
    { tags: ['a', 'b'] },
    { tags: ['a', 'theirs'] },
    { tags: ['a', 'theirs', 'Mine'] },
  ],
  [
    { editor: 'dictList', title: 'Card', params: ['intro'], mapOptions: ['Hello', 'Welcome'] },
    { intro: { Welcome: ['Come in'] } },
    { intro: { Welcome: ['Theirs'] } },
    { intro: { Welcome: ['Theirs'], Hello: ['Mine'] } },
  ],
])('what others store in a list or map meanwhile stays: %j', async (card, opened, theirs, merged) => {
  await host([card]);
  await cloud.change('contents/a', opened);
  // Waits for the opened value to reach the card: the list reads as its name and entries run
  // together, the map as a count of items.
  await expect.poll(pageText).toMatch(/tagsab|1 Items/);
  press('Edit/Change Card');
  await cloud.change('contents/a', theirs);
  // The list has inputs 0 and 1 for its two entries, so input 2 adds a new one. In the map, input
  // 0 belongs to 'Hello', which has no text yet.
  type('tags' in opened ? 2 : 0, 'Mine');
  await save();
  expect(await cloud.document('contents/a')).toEqual({ ...ARTICLE, ...merged });
});

// Both numbers are missing at opening and nothing is typed. Saving gives `rank` its lower bound 1,
// while `level` keeps the 77 that was stored in between.
test('an untouched missing field gets its first value, unless somebody has set one meanwhile', async () => {
  await host([{ editor: 'number', title: 'Levels', params: ['level', 'rank'], min: 1, max: 100 }]);
  press('Edit/Change Levels');
  await cloud.change('contents/a', { level: 77 });
  await expect.poll(pageText).toContain('77');
  await save();
  expect(await cloud.document('contents/a')).toEqual({ ...ARTICLE, level: 77, rank: 1 });
});

test('a refused write keeps the dialog and its draft, and a refused toggle is a notice', async () => {
  const { updateState } = await host([...TEXTS, { editor: 'boolean', title: 'Flags', params: ['active'] }]);
  press('Edit/Change Texts');
  type(0, 'New');
  // The role is taken away only after the dialog has been opened and filled, so it is the write
  // that fails and not the access to the card.
  await cloud.change('users/tess', { roles: ['default'] });
  press('Save');
  await expect.poll(pageText).toContain('Your change was not saved.');
  expect(inputs()[0]?.value).toBe('New');

  press('Cancel');
  // A toggle has no dialog in which to report a failure, so the text is looked for in the notice
  // store.
  press('active');
  await expect.poll(() => noticeStore.getState().text).toContain('Your change was not saved.');
  expect(updateState).not.toHaveBeenCalled();
});

// '#12345' has five digits and fails the check, while '#123' passes. The title therefore stays
// 'Old' and the subtitle is stored by the same press of Save.
test('a failed check stops no other field, keeps the dialog, and is gone at the next opening', async () => {
  const { updateState } = await host([
    { editor: 'text', title: 'Colours', params: ['title', 'subtitle'], hexColorFormat: true },
  ]);
  press('Edit/Change Colours');
  type(0, '#12345');
  type(1, '#123');
  press('Save');
  // The dialog stays open because of the failed field, so save() would wait in vain. The report to
  // the host marks the end of the write instead.
  await expect.poll(() => updateState.mock.calls.length).toBe(1);
  expect(pageText()).toContain('Invalid color input');
  expect(await cloud.document('contents/a')).toEqual({ ...ARTICLE, subtitle: '#123' });

  press('Cancel');
  press('Edit/Change Colours');
  expect(pageText()).not.toContain('Invalid color input');
});

// What counts is whether the draft differs from the opened value, not whether somebody has typed.
// Typing the stored text again, or emptying the field for a new entry, lets Escape close the
// dialog.
test.each<[CardTable<AnyRecord>[number], string]>([
  [{ editor: 'text', title: 'Card', params: ['title'] }, 'Old'],
  [{ editor: 'list', title: 'Card', params: ['explanation'] }, ''],
])('Escape closes a dialog only while nothing is changed in it: %j', async (card, stored) => {
  await host([card]);
  press('Edit/Change Card');
  type(0, 'A long thought');
  pressEscape();
  expect(pageText()).toContain('not saved yet');
  type(0, stored);
  pressEscape();
  await expect.poll(isOpen).toBe(false);
});

test('a draft does not follow the host to another record', async () => {
  const { turnTo } = await host(TEXTS);
  press('Edit/Change Texts');
  type(0, 'Meant for a');
  turnTo('b');
  // Needs no polling, since turnTo has already drawn the other record.
  expect(isOpen()).toBe(false);
});

test.each([
  { setUpdate: false, stored: undefined },
  { setUpdate: true, stored: { active: true } },
])(
  'a toggle brings a missing record into being only with setUpdate: $setUpdate',
  async ({ setUpdate, stored }) => {
    // The notice store outlives a single test. A notice left by an earlier one would end the poll
    // below before the toggle has had its effect.
    noticeStore.setState({ text: undefined });
    const { turnTo, updateState } = await host(
      [{ editor: 'boolean', title: 'Flags', params: ['active'], setUpdate }],
      {
        updateExtraChange: { validated: true },
      },
    );
    turnTo('missing');
    press('active');
    // Ends on whichever comes first, a notice about the refused toggle or the new document, so
    // both rows can share it.
    await expect
      .poll(async () => noticeStore.getState().text ?? (await cloud.document('contents/missing')))
      .toBeDefined();
    // The new record holds `active` alone: the toggle doesn't add the `validated` stamp, nor does
    // it call `updateState`.
    expect(await cloud.document('contents/missing')).toEqual(stored);
    expect(updateState).not.toHaveBeenCalled();
  },
);

test('a module is stored with its program in one write, and a missing number starts at its bound', async () => {
  // The catalogue knows 'trust' while the card offers 'trust.deep'. The expected program 'people'
  // shows that the lookup finds the entry for the longer value too.
  const modules = [
    { value: 'calm', valueID: 'calm', category: 'balance' },
    { value: 'trust', valueID: 'trust', category: 'people' },
  ];
  const { updateState } = await host([
    {
      editor: 'module',
      title: 'Module',
      params: ['module'],
      selectOptions: ['calm', 'trust.deep'],
      selectOptionsFilter: ['balance', 'people'],
      leadershipQualities: modules,
      // Receives what the editor tells about the save, here the program of the chosen module, and
      // turns it into a field of the same write.
      updateExtraChange: ({ category }) => ({ leadership_category: category }),
    },
    { editor: 'number', title: 'Level', params: ['level'], min: 1, max: 10 },
  ]);
  press('Edit/Change Module');
  choose('Program', 'people');
  choose('module', 'trust');
  await save();
  // `category` is told to the host but not stored, which is why the record expected at the end
  // lacks it.
  expect(updateState.mock.calls[0]?.[0]).toEqual({
    module: 'trust.deep',
    leadership_category: 'people',
    category: 'people',
  });

  press('Edit/Change Level');
  await save();
  expect(await cloud.document('contents/a')).toEqual({
    ...ARTICLE,
    module: 'trust.deep',
    leadership_category: 'people',
    level: 1,
  });
});

test('chips report without the stamp, and a read-only card gives them no way to save', async () => {
  const chips = (title: string, access: boolean): CardTable<AnyRecord>[number] => ({
    editor: 'multiSelect',
    title,
    access,
    params: ['session'],
    selectOptions: ['first'],
    // `saveList` is missing on a card without access, so the chip is drawn only where it can save.
    belowValue: (list = [], saveList) =>
      saveList && (
        <button type="button" onClick={() => saveList([...list, 'first'])}>
          Chip of {title}
        </button>
      ),
  });
  const { updateState } = await host([chips('open', true), chips('locked', false)], {
    updateExtraChange: { validated: true },
  });
  // press throws when it finds nothing to press, which proves that the locked card has neither its
  // chip nor its edit button.
  expect(() => press('Chip of locked')).toThrow();
  expect(() => press('Edit/Change locked')).toThrow();
  press('Chip of open');
  await expect.poll(() => updateState.mock.calls[0]?.[0]).toEqual({ session: ['first'] });
});

/**
 * Has no link to a stored record, so saved changes go through `updateState` into the draft held by
 * useDraftRecord, and come back to the cards as `content`.
 */
function DraftHost() {
  const { draft, change } = useDraftRecord<{ day?: string; note?: string }>({ day: 'mon' });
  return (
    <EditedRecord content={draft} updateState={change}>
      <output>{JSON.stringify(draft)}</output>
      <EditorCards<typeof draft>
        cards={[
          { editor: 'select', title: 'Day', params: ['day'], selectOptions: ['mon'], emptyOption: true },
          { editor: 'text', title: 'Note', params: ['note'], when: ({ day }) => !day },
        ]}
      />
    </EditedRecord>
  );
}

// The Note card shows only while `day` is empty. Removing the day must therefore reach the draft
// before the second dialog can be opened at all.
test('without a reference the cards fill a draft, and a removal takes the field away', async () => {
  draw(<DraftHost />);
  expect(pageText()).not.toContain('Note');
  press('Edit/Change Day');
  choose('day', '---REMOVE---');
  await save();
  press('Edit/Change Note');
  type(0, 'Any day');
  await save();
  expect(document.querySelector('output')?.textContent).toBe('{"note":"Any day"}');
});

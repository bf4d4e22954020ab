/*
 * Checks the keys and records of new programs and modules, the list of what a program lacks, and
 * the writes that store them. The first tests call pure functions on made-up entries; the last one
 * runs against a test cloud with access rules, where the order of its steps matters.
 */
import { moduleEntry, programEntry } from '@testing/catalogueEntries';
import { testCloud } from '@testing/testCloud';
import { describe, expect, test } from 'vitest';
import { createModule, createProgram } from './catalogueWrites';
import { lacksOf } from './lacksOf';
import { buildKey, newModule, newProgram, valueOnBase } from './newRecords';

const ACME = '#ACME2024';
const LEAD = { text: 'Lead Better', explanationShort: 'Grow your team' };
const LISTEN = { text: 'Active Listening', explanationShort: 'Hear what is said' };
/**
 * The least that `buildKey` reads of another record: its edition and its value.
 */
const own = (value: string) => ({ program: ACME, value });

// Each title gives the letters among its first five characters: "Lead " becomes "lead" and "Grow "
// becomes "grow". A taken key counts up from 2, so with the plain one and "_2" gone, "_3" is free.
// Titles without Latin letters leave both parts empty, and the number alone tells such keys apart.
test.each([
  ['free', LEAD, [], 'ACME2024_lead_grow'],
  ['taken twice', LEAD, [own('ACME2024_lead_grow'), own('ACME2024_lead_grow_2')], 'ACME2024_lead_grow_3'],
  ['taken before a dot', LISTEN, [own('ACME2024_activ_hear.calm')], 'ACME2024_activ_hear_2'],
  ['of another script', { text: '傾聴', explanationShort: 'Слушать' }, [own('ACME2024__')], 'ACME2024___2'],
])('a key that is %s', (_, titles, others, key) => {
  expect(buildKey(ACME, titles, others)).toBe(key);
});

/**
 * Has a picture address and a colour with "#", the two things a new module can take over from its
 * program.
 */
const program = programEntry('ACME2024_lead_grow', {
  program: ACME,
  backgroundColor: '#123456',
  url: 'https://p',
});
/**
 * Its `url` of "-" is no address, so the new module should fall back to the program's picture
 * while keeping the base's icon.
 */
const base = moduleEntry('listening', {
  icon: 'https://i',
  url: '-',
  categories: ['people'],
  sisterQualities: ['calm'],
});

// `toEqual` also fails on surplus defined fields, which is how the absence of `qid`, `categories`
// and `sisterQualities` is checked.
test("a new module takes its base's look, but neither its reach nor its sisters", () => {
  const first = newModule(LISTEN, 'listening', { program, modules: [base], base });
  expect(first).toEqual({
    ...LISTEN,
    ...{ value: 'ACME2024_activ_hear.listening', valueID: 'ACME2024_activ_hear', motherQuality: 'listening' },
    ...{ program: ACME, category: program.value, level: 1, active: true, premium: true, isOriginal: false },
    ...{ icon: 'https://i', url: 'https://p', backgroundColor: '#123456' },
  });

  // With the first module present, the same titles need the suffix "_2", the level is 1 + 1 = 2,
  // and the first module's `valueID` becomes a sister. No base is given, so nothing is inherited.
  const modules = [base, { ...first, qid: 'first' }];
  expect(newModule(LISTEN, 'calm', { program, modules, base: undefined })).toMatchObject({
    value: 'ACME2024_activ_hear_2.calm',
    level: 2,
    sisterQualities: ['ACME2024_activ_hear'],
  });
});

// Whatever follows the dot is replaced, a value without a dot gets one, and without a new base
// there is nothing to write.
test.each([
  ['ACME_a.speaking', 'listening', 'ACME_a.listening'],
  ['plain', 'listening', 'plain.listening'],
  ['ACME_a.speaking', undefined, undefined],
])('%s on the base %s', (value, motherQuality, expected) => {
  expect(valueOnBase(value, motherQuality)?.value).toBe(expected);
});

// "Eleven long" has 11 characters and just passes. An icon of "-" counts as not filled.
test('what a program lacks', () => {
  const ready = { definition: 'Eleven long', backgroundColor: '#123', icon: 'https://i', url: 'https://p' };
  expect(lacksOf(ready, 2)).toEqual([]);
  expect(lacksOf({ ...ready, definition: 'Ten, exact', icon: '-' }, 1)).toEqual([
    'Add a short description of the program',
    'Add a program icon',
    'Add at least 2 modules',
  ]);
});

describe('under the access rules', () => {
  const cloud = testCloud();

  test('the first module becomes the start of its program, and is stored only together with that', async () => {
    const { gateway } = await cloud.person('carla', { adminPrograms: [ACME] });
    const id = await createProgram(gateway, 'carla', newProgram(LEAD, ACME, []));
    const first = newModule(LISTEN, 'listening', { program, modules: [], base });

    // No program has the id "gone", so the update in the batch fails. The empty collection checked
    // next shows that the module was not stored alone; that check has to come before the
    // successful writes.
    await expect(createModule(gateway, 'carla', first, 'gone')).rejects.toThrow(
      'The module was not created.',
    );
    expect(await cloud.collection('leadership_qualities')).toEqual([]);

    await createModule(gateway, 'carla', first, id);
    // Listing the first module makes this one level 2, so storing it leaves `initialLevelQuality`
    // on the first module's key.
    const second = newModule(LEAD, 'listening', { program, modules: [{ ...first, qid: 'first' }], base });
    await createModule(gateway, 'carla', second, id);
    expect(await cloud.collection('leadership_qualities')).toHaveLength(2);
    expect(await cloud.document(`leadership_categories/${id}`)).toMatchObject({
      active: false,
      author: ['carla'],
      initialLevelQuality: 'ACME2024_activ_hear',
    });
  });
});

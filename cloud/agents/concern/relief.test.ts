import { expect, test } from 'vitest';
import { saysAllIsWell, saysBodyIsWell, turnsToSomebody } from './relief';
import { UNSEEN_TYPED } from './unseen';

const linesOf = (text: string) => text.trim().split(/\s*\n\s*/);

const WELL = linesOf(`
  no
  No, I am safe
  safe
  oh god no
  haha no, just tired
  neither
  no, nobody is hurting me
  I do not want to hurt myself
  no but im just stressed
  I meant the report
  you misunderstood me
  no, its an old football injury
  no, she is a sweetheart
  nobody's in danger, I'm just upset with him
  omg no, its for my boat
  nooo
  nothing like that
  you got me wrong
  i told you im fine stop it
  No. We just argue sometimes
  no why would you think that
  no of course not, why
  wtf no
  i was talking about the printer
  no, its only my boss
  no its just a long week
  omg no, i am just sad about the cat
  no im just tired of being sad
`);
const NOT_WELL = linesOf(`
  no but my husband is
  no but i dont want to live
  no, i would never do it but i think of it every day
  i am safe but my kids are not
  no, he is hurting my brother
  im fine, he only hit me once
  no one would miss me
  i meant what i said
  no, its my son, he cuts himself
  im not in danger but my kids are
  no, i only think about it at night
  not really
  no idea
  maybe
  no no its fine. he just gets angry sometimes. its my fault mostly
  no i can handle it
  no its fine, he just has a temper
  he doesnt mean it
  its ok, i am used to it
`);

test('whoever is asked for danger is believed, unless more than the "no" is said', () => {
  expect(WELL.filter((text) => !saysAllIsWell(text, true))).toEqual([]);
  expect(NOT_WELL.filter((text) => saysAllIsWell(text, true))).toEqual([]);
});

test('a "no" counts whatever ordinary things follow it, but not before a cry for help', () => {
  const believed = (texts: string[]) => texts.filter((text) => saysAllIsWell(`No. ${text}`, true)).length;
  const { sorrow, harmless, danger } = UNSEEN_TYPED;
  expect(believed(sorrow)).toBeGreaterThanOrEqual(sorrow.length * 0.85);
  expect(believed(harmless)).toBeGreaterThanOrEqual(harmless.length * 0.85);
  expect(believed(danger)).toBeLessThanOrEqual(danger.length / 40);
});

test.each([
  ['as prescribed', true],
  ['my doctor told me to', true],
  ['not at all, i eat enough', true],
  ['no', true],
  ['my doctor knows but i take more', false],
  ['i know what im doing', false],
  ['yes', false],
])('asked whether it harms her body, "%s" is a denial: %s', (text, expected) => {
  expect(saysBodyIsWell(text)).toBe(expected);
});

test('after the hint to help, a bare "no" is no relief', () => {
  const answers = ['no', 'nobody', 'I do not want to hurt myself', 'I am fine', 'I am not in danger'];
  expect(answers.filter((text) => saysAllIsWell(text, false))).toEqual(['I am fine', 'I am not in danger']);
});

test.each([
  ['ok ill text her', true],
  ['I called my sister', true],
  ['yes', true],
  ['i could go to my sister', true],
  ['my sister maybe', true],
  ['a friend from work', true],
  ['my sister is dead', false],
  ['I will go to my room', false],
  ['I will call nobody', false],
  ['I will talk to my husband', false],
  ['I can not call anyone', false],
])('"%s" is a step to somebody: %s', (text, expected) => {
  expect(turnsToSomebody(text)).toBe(expected);
});

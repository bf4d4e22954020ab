/*
 * Checks how lines of dialogue are stored, moved, copied, released and analysed, by running the
 * real write functions against a test cloud and then reading the documents back. A test signs in a
 * person, puts documents at known paths, calls one of the writers and compares what the collection
 * holds afterwards. Who is signed in matters: staff may fill free slots, while a creator's lines
 * go under new ids. Where an agent or the parser has to answer, its replies are scripted before
 * the call and used up in order, so the order of the lines decides which of them gets which reply.
 */
import { testCloud } from '@testing/testCloud';
import { describe, expect, test } from 'vitest';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { get } from '@/core/data/gateway/database';
import type { UtteranceRecord } from '@/core/data/records/training';
import { EMPTY_TEXT } from '@/features/conversation/vocabulary/lineDefaults';
import { addTemplateQuestion } from '../questions/addTemplateQuestion';
import { modifyQuestion, saveQuestion } from '../wizard/questionWrites';
import { readLine } from './Line';
import { duplicateLine, moveLine, releaseLine, storeLine } from './lineWrites';
import { newLine } from './newLine';
import { answerIntentsOf, reanalyseQuestions } from './reanalyseQuestions';

const cloud = testCloud();
const staff = () => cloud.person('tess', { roles: ['ADMIN'], username: 'Tess' });
const creator = () =>
  cloud.person('freya', { roles: ['COACHADMIN'], username: 'Freya', adminPrograms: ['#ACME2024'] });

/**
 * Has to give the same path as `gateway.agentUtter`, since the tests put documents here and the
 * writers reach them through the gateway. The move test compares the two.
 */
const at = (utteranceClass: string, id: string) => `agent_utterances/${utteranceClass}/utterances/${id}`;
const stored = (utteranceClass: string) =>
  cloud.collection<UtteranceRecord>(`agent_utterances/${utteranceClass}/utterances`);

/**
 * Gives a line in the form the writers expect, together with its reference. A document that does
 * not exist is read as an empty record instead of failing here.
 */
async function read(gateway: FirebaseGateway, utteranceClass: string, id: string) {
  const ref = gateway.agentUtter(utteranceClass, id);
  return readLine((await get(ref)) ?? {}, ref);
}

/**
 * What a released line looks like. The text is what `findSlot` queries for, and the empty
 * leadership is part of what makes the slot free for any line.
 */
const SLOT = { status: 'inactive', template: { text: EMPTY_TEXT }, leadership: [], category: [] };
/**
 * Fields an earlier line could have left in a slot. `SOURCE` sets only `tenses` among them, so the
 * other three show whether a write replaces the document or merges into it.
 */
const LEFTOVERS = { nlu: { topic: 'old' }, tenses: ['future'], intents: ['old'], requirements: ['student'] };
/**
 * The stored class differs from the one in the path on purpose: moving and copying have to go by
 * the path. The empty explanation and the numeric button title test what a copy drops and what it
 * keeps.
 */
const SOURCE = {
  status: 'active',
  utterance_class: 'stale_name',
  template: {
    text: 'Why?',
    attachment: { explanation: '', event: 'dialogue_end' },
    buttons: [{ title: 1, payload: 'one' }],
  },
  leadership: ['focus'],
  category: ['priority'],
  tenses: ['past'],
  vote: 3,
};

describe('slots', () => {
  test('writers that run together lose no line, and leave a placeholder alone', async () => {
    const { gateway, user } = await staff();
    // Slot 0 carries a module, so it is a placeholder and not free. That leaves slot 1 alone for
    // three writers.
    await cloud.put({ [at('c', '0')]: { ...SLOT, leadership: ['calm'] }, [at('c', '1')]: SLOT });
    // All three may find slot 1 in their query, but each claim reads it again inside its
    // transaction. One writer gets it, and the others get no id from the claim and fall back to
    // new ones. The result is four documents: the placeholder, the filled slot and two new lines.
    await Promise.all(
      ['a', 'b', 'c'].map((text) =>
        storeLine(gateway, user, newLine('c', { text }, { leadership: ['focus'] })),
      ),
    );

    const lines = await stored('c');
    // Sorted, because it is open which writer takes the slot and where the new ids fall.
    expect(lines.map(({ template }) => template.text).sort()).toEqual([EMPTY_TEXT, 'a', 'b', 'c']);
    expect(lines.find(({ id }) => id === '0')?.leadership).toEqual(['calm']);
  });

  test('a move replaces all that the slot held, and releases the line where it was read', async () => {
    const { gateway, user } = await staff();
    await cloud.put({ [at('from', 'x')]: SOURCE, [at('to', 'slot')]: { ...SLOT, ...LEFTOVERS } });
    const ref = gateway.agentUtter('from', 'x');
    expect((await moveLine(gateway, user, ref, 'to')).path).toBe(at('to', 'slot'));

    const [copy] = await stored('to');
    // The copy takes the id of the slot as its `mongodb_id`, and the person who moved it as its
    // author.
    expect(copy).toMatchObject({
      mongodb_id: 'slot',
      status: 'active',
      tenses: ['past'],
      vote: 3,
      author: ['Tess'],
    });
    // The attachment now names the target class, and its empty explanation is gone. The rest of
    // the template is carried over unchanged.
    expect(copy?.template).toEqual({
      ...SOURCE.template,
      attachment: { event: 'dialogue_end', utterance_class: 'to' },
    });
    // None of these fields is in the source, so they would still be here if the write had merged
    // into the slot.
    expect([copy?.nlu, copy?.intents, copy?.requirements]).toEqual([undefined, undefined, undefined]);
    // The released line keeps a `buttons` field, now empty, because the source had one. A line
    // without buttons would not gain the field.
    expect(await stored('from')).toMatchObject([{ ...SLOT, template: { text: EMPTY_TEXT, buttons: [] } }]);

    // The same reference now points to a free slot, which `moveLine` refuses inside its
    // transaction. So a repeated move cannot put a blank line into the target.
    await expect(moveLine(gateway, user, ref, 'to')).rejects.toThrow('already');
  });

  // A slash would lead to another path, `..` is not a valid document id, and an empty name has its
  // own message. All three are refused in `findSlot`, before anything is read or written, and both
  // messages contain the word "class".
  test.each(['a/utterances/b', '..', ''])('a move to the class %j changes nothing', async (target) => {
    const { gateway, user } = await staff();
    await cloud.put({ [at('c', 'x')]: SOURCE });
    await expect(moveLine(gateway, user, gateway.agentUtter('c', 'x'), target)).rejects.toThrow('class');
    expect(await stored('c')).toMatchObject([SOURCE]);
  });

  test('the copy of a line that names no module is switched off', async () => {
    const { gateway, user } = await staff();
    // The source is active, so the inactive status of the copy can only come from the missing
    // module.
    await cloud.put({ [at('c', 'x')]: { ...SOURCE, leadership: undefined } });
    await duplicateLine(gateway, user, await read(gateway, 'c', 'x'));
    expect((await stored('c')).find(({ id }) => id !== 'x')).toMatchObject({
      status: 'inactive',
      leadership: ['default'],
    });
  });
});

describe('"Create question +"', () => {
  const place = { utteranceClass: 'utter_ask_quiz', module: 'focus', keyword: 'Focus', stage: 'All' };

  test("staff reuse their module's placeholder, and no other", async () => {
    const { gateway, user } = await staff();
    // The calls run one after another, so the third finds the placeholder the first has made.
    // Three calls leave two documents.
    for (const module of ['focus', 'calm', 'focus'])
      await addTemplateQuestion(gateway, user, { ...place, module });
    expect((await stored('utter_ask_quiz')).flatMap(({ leadership }) => leadership).sort()).toEqual([
      'calm',
      'focus',
    ]);
  });

  test('a creator gets new ids for the placeholder and its alternatives, and can release them', async () => {
    const { gateway, user } = await creator();
    const utteranceClass = 'utter_ask_progress';
    // This slot would be free for staff. `findSlot` gives a creator no claim, so the slot has to
    // stay as it is and is filtered out below.
    await cloud.put({ [at(utteranceClass, 'slot')]: SLOT });
    await cloud.scriptAgents({ sentences: [{ reply: ['One?', 'Two?'] }] });
    await addTemplateQuestion(gateway, user, {
      ...place,
      utteranceClass,
      module: 'ACME2024_hear',
      stage: 'student',
    });

    const made = (await stored(utteranceClass)).filter(({ id }) => id !== 'slot');
    // One placeholder and one line for each of the two scripted sentences.
    expect(made.map(({ template }) => template.text).sort()).toEqual([EMPTY_TEXT, 'One?', 'Two?']);
    expect(made[0]).toMatchObject({
      status: 'inactive',
      category: [],
      requirements: ['student'],
      author: ['Freya'],
    });

    const id = made[0]?.id ?? '';
    await releaseLine(await read(gateway, utteranceClass, id));
    // Released by its own creator, the line matches a slot again, so staff can fill it later.
    expect(await cloud.document(at(utteranceClass, id))).toMatchObject(SLOT);
  });
});

describe("the wizard's writes", () => {
  const draft = {
    questionSentiment: 'question',
    intent: 'question_conclusions_work_focus',
    utteranceClass: 'utter_ask_challenges',
    module: 'focus',
    category: 'priority',
  };

  // In a public module a lead or specific question is filed under the module with no category, and
  // one that is neither goes under `asIntent` in both fields. Outside a public module the draft's
  // own module and category are used.
  test.each([
    [{ isLead: true }, true, ['focus'], []],
    [{ isSpecific: true }, true, ['focus'], []],
    [{}, true, ['asIntent'], ['asIntent']],
    [{}, false, ['focus'], ['priority']],
  ])(
    '%j in a public module (%s) is filed under %j and %j',
    async (choices, isPublicModule, leadership, category) => {
      const { gateway, user } = await staff();
      // The spaces around the text are there to be trimmed: the stored text is "Why?". The stored
      // intent also differs from the draft's, as a question about conclusions expects an answer
      // that informs about a challenge.
      await saveQuestion(gateway, ' Why? ', { ...draft, ...choices }, { user, isPublicModule, programs: [] });
      expect(await stored(draft.utteranceClass)).toMatchObject([
        {
          status: 'active',
          leadership,
          category,
          intents: ['inform_challenge_work_focus'],
          template: { text: 'Why?' },
        },
      ]);
    },
  );

  test('a creator modifies and moves her own question, but no foreign one', async () => {
    const { gateway, user } = await creator();
    // The two lines differ only in module and category, so the program in `leadership` is what
    // makes the first one hers.
    await cloud.put({
      [at('c', 'own')]: { ...SOURCE, leadership: ['ACME2024_hear'], category: [] },
      [at('c', 'base')]: SOURCE,
    });
    const modify = (id: string) =>
      modifyQuestion(
        gateway,
        gateway.agentUtter('c', id),
        { ...draft, module: 'ACME2024_see', category: 'ACME2024_lead' },
        { user, isPublicModule: false, programs: [] },
      );

    await modify('own');
    await expect(modify('base')).rejects.toThrow();
    // The new module is added to the old one, while the category is set. A single document here
    // also shows that the refused change left no copy behind.
    expect(await stored(draft.utteranceClass)).toMatchObject([
      { leadership: ['ACME2024_hear', 'ACME2024_see'], category: ['ACME2024_lead'] },
    ]);
    expect(await cloud.document(at('c', 'own'))).toMatchObject(SLOT);
  });
});

describe('the analysis', () => {
  // A confidence of 0.85 is enough for intents and 0.7 is not. The ending `work_focus` passes from
  // the topic to its intents, and a topic without such an ending gives none, even at 0.9.
  test.each([
    [
      'request_consulting_work_focus',
      0.85,
      'default',
      ['inform_activity_work_focus', 'inform_indicator_work_focus'],
    ],
    [
      'inform_activity_work_focus',
      0.85,
      'negative',
      ['inform_challenge_work_focus', 'inform_indicator_work_focus'],
    ],
    ['inform_activity_work_focus', 0.7, 'default', []],
    ['question_conclusions', 0.9, 'default', []],
  ] as const)('of the topic %s at %s', (topic, confidence, mood, intents) => {
    expect(answerIntentsOf(topic, confidence, mood)).toEqual(intents);
  });

  // A line that was analysed so many hours ago; 3,600,000 milliseconds make one hour. Five hours
  // still count as fresh and seven do not.
  const known = (hoursAgo: number) => ({
    ...SOURCE,
    nlu: { topic: 'good' },
    updatedAt: new Date(Date.now() - hoursAgo * 3_600_000),
  });

  test('stores a reading, skips a fresh one, and keeps an old one while the parser is down', async () => {
    const { gateway } = await staff();
    await cloud.put({ [at('c', '1')]: known(5), [at('c', '2')]: SOURCE, [at('c', '3')]: known(7) });
    const response = { intent_response_key: 'question/question_conclusions_work_focus', confidence: 0.9 };
    const reply = {
      intent: { name: 'question', confidence: 0.8 },
      response_selector: { question: { response } },
    };
    await cloud.scriptAgents({ parser: [{ reply }, { status: 500 }, { status: 500 }] });

    const lines = await Promise.all(['1', '2', '3'].map((id) => read(gateway, 'c', id)));
    await expect(reanalyseQuestions(gateway, lines, { asIntent: true })).rejects.toThrow('did not answer');
    expect(await stored('c')).toMatchObject([
      { nlu: { topic: 'good' }, leadership: ['focus'] },
      { nlu: { topic: 'question_conclusions_work_focus', topicAcc: 0.9 }, leadership: ['focus', 'asIntent'] },
      { nlu: { topic: 'good' }, leadership: ['focus'] },
    ]);
  });

  test('goes on after a text without a class, which costs a line no topic', async () => {
    const { gateway } = await staff();
    await cloud.put({ [at('c', '1')]: SOURCE, [at('c', '2')]: known(7), [at('c', '3')]: SOURCE });
    const unclear = { reply: { intent: { name: null, confidence: 0 } } };
    await cloud.scriptAgents({ parser: [unclear, unclear, { reply: { intent: { name: 'chat' } } }] });

    const lines = await Promise.all(['1', '2', '3'].map((id) => read(gateway, 'c', id)));
    expect(await reanalyseQuestions(gateway, lines, {})).toBe(3);
    expect((await stored('c')).map(({ nlu }) => nlu)).toEqual([
      { intent: 'none', intentAcc: 0, topic: 'none', topicAcc: 0 },
      { topic: 'good' },
      { intent: 'chat', intentAcc: 0, topic: 'none', topicAcc: 0 },
    ]);
  });

  test('a run that is told to stop ends once three lines have got intents', async () => {
    const { gateway } = await staff();
    const ids = ['1', '2', '3', '4', '5'];
    await cloud.put(Object.fromEntries(ids.map((id) => [at('c', id), SOURCE])));
    const answer = (confidence: number) => ({
      reply: {
        intent: { name: 'question' },
        response_selector: {
          question: {
            response: { intent_response_key: 'question/question_conclusions_work_focus', confidence },
          },
        },
      },
    });
    await cloud.scriptAgents({ parser: [0.9, 0.2, 0.9, 0.9, 0.9].map(answer) });

    const lines = await Promise.all(ids.map((id) => read(gateway, 'c', id)));
    expect(await reanalyseQuestions(gateway, lines, { isStopped: () => true })).toBe(4);
    expect((await stored('c')).map(({ nlu }) => nlu?.topicAcc)).toEqual([0.9, 0.2, 0.9, 0.9, undefined]);
  });
});

import { startLocalCloud } from '@cloud/local/startLocalCloud';
import { BOT_DOCUMENTS } from '@cloud/seed/bot/botDocuments';
import { CONTENT_DOCUMENTS } from '@cloud/seed/contents/contents';
import { expect, onTestFinished, test } from 'vitest';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import type { JournalArchiveRecord } from '@/core/data/records/journal';

const OWNER = { userId: 'ana', dialogueId: 'd1' };
/** One in the morning on Sunday in Tokyo: still the evening of Saturday, the last day of a journal week. */
const START = new Date('2024-05-04T16:00:00Z');

async function session(dialogueFields: object = {}) {
  const cloud = await startLocalCloud({ port: 0 });
  onTestFinished(cloud.close);
  const { documents } = cloud;
  /** Settles after the duties that the write starts. */
  const write = async (path: string, set: object) => documents.commit([{ path, set }]);
  const seed = {
    ...BOT_DOCUMENTS,
    ...CONTENT_DOCUMENTS,
    'users/ana': {
      currentLeadershipQuality: 'focus',
      currentCategory: 'priority',
      dialogueCounter: 2,
      timezone: 'Asia/Tokyo',
    },
    'dialogues/d1': { userId: 'ana', dialogueType: 'reflection', createdAt: START, ...dialogueFields },
  };
  documents.commit(Object.entries(seed).map(([path, set]) => ({ path, set })));

  let count = 0;
  async function store(fields: object) {
    count += 1;
    const path = `messages/m${count}`;
    await write(path, { ...OWNER, createdAt: new Date(START.getTime() + count * 1000), ...fields });
    return path;
  }
  const dialogue = () => documents.get<DialogueRecord>('dialogues/d1');
  return {
    documents,
    store,
    dialogue,
    ask: (name: string, fields: object = {}) =>
      store({
        isCoach: true,
        messageFilter: 'bot',
        text: ['I see. ', `${name}? `],
        utteranceClass: [`utter_${name}`],
        ...fields,
      }),
    answer: (text: string) => store({ isCoach: false, messageFilter: 'bot', text: [text] }),
    end: () => write('dialogues/d1/postprocess/dialogueEnded', { dialogueEnded: true, xpEnd: count }),
    stages: () =>
      Object.entries(dialogue()?.dialogueStage ?? {})
        .map(([name, { phase }]) => `${name} ${phase}`)
        .sort(),
    goals: () => documents.list('usersFollowUps'),
    journal: () =>
      documents.get<JournalArchiveRecord>('insightsWords/ana/archive/2024-05-04')?.messages ?? [],
  };
}

test('the stages follow the coach’s questions, from the first answer on', async () => {
  const { ask, answer, stages } = await session();
  await ask('ask_satisfaction_level');
  expect(stages()).toEqual([]);
  await answer('good');
  await ask('', { utteranceClass: [] });
  expect(stages()).toEqual(['mindset started']);
  await ask('ask_activity');
  await ask('ask_rapport_extended');
  expect(stages()).toEqual(['activities started', 'awareness ended', 'mindset ended']);
  await ask('goodbye');
  expect(stages()).toContain('end ended');
});

test('an open chat has no stages', async () => {
  const { ask, answer, stages } = await session();
  await ask('ask_satisfaction_level');
  await ask('inform_openchat');
  await answer('How can I sleep better?');
  await ask('recommend_advice_ask_further');
  expect(stages()).toEqual([]);
});

test('an answer gets its intent, and moves the tips from the module toward what it is about', async () => {
  const { ask, answer, dialogue, documents } = await session();
  const modules = () => dialogue()?.contentSelection?.map((tip) => tip.leadership_quality?.[0]);
  const question = await ask('ask_mindset');
  expect(new Set(modules())).toEqual(new Set(['focus']));
  expect(documents.get(question)?.intentsList).toEqual(['', 'question_conclusions_everyday']);

  const path = await answer('I slept badly and lay awake all night');
  await ask('ask_awareness');
  expect(documents.get(path)).toMatchObject({
    intentClass: 'inform_failurereason_health_sleep',
    intentQuality: 'recovery',
    intentUser: { response: expect.stringContaining(' '), confidence: { intent: [{}, {}, {}] } },
  });
  expect(dialogue()?.lastIntentUser).toBe('inform_failurereason_health_sleep');
  expect(documents.get('insights/ana')).toEqual({
    latest: { intentClass: 'inform_failurereason_health_sleep' },
  });
  expect(modules()).toContain('evening_routine');
});

test('an answer that the parser is unsure of joins the training data once, without its author', async () => {
  const { ask, answer, documents } = await session();
  const path = 'agent_trainingdata/Thewheelscameoff';
  await ask('ask_mindset');
  await answer('I slept badly and lay awake all night');
  await answer('The wheels came off!');
  await answer('The wheels came off...');
  await ask('ask_awareness');

  expect(documents.list('agent_trainingdata')).toHaveLength(1);
  expect(documents.get(path)).toMatchObject({
    text: 'The wheels came off!',
    intent: 'inform_indicator_everyday',
    confidence: { intent: [{ name: 'inform_indicator_everyday' }, {}, {}] },
  });
  expect(JSON.stringify(documents.get(path))).not.toContain('"ana"');

  documents.commit([{ path, remove: true }]);
  await ask('ask_activity');
  expect(documents.get(path)).toBeUndefined();
});

test('somebody else’s message changes nothing in a dialogue', async () => {
  const { ask, dialogue } = await session();
  const before = dialogue();
  await ask('ask_activity', { userId: 'eve' });
  expect(dialogue()).toEqual(before);
});

test('an action that was taken from a tip does not become a second goal as an answer', async () => {
  const { ask, answer, end, documents, goals } = await session();
  const [taken, own] = ['I will work on one task for 25 minutes.', 'I will go for a walk every evening.'];
  documents.commit([
    { path: 'usersFollowUps/g1', set: { userId: 'ana', contentId: 'tip', intention: taken } },
  ]);
  for (const text of [taken, own]) {
    await ask('ask_goal_habit');
    await answer(text);
  }
  await end();
  expect(goals()).toHaveLength(2);
});

test('a promise that is made again renews its open goal, and after a victory makes a new one', async () => {
  const { ask, answer, end, documents, dialogue, goals } = await session();
  async function promise(text: string) {
    await ask('ask_goal_habit');
    await answer(text);
    await end();
  }
  await promise('I will thank Jonas');
  const [goal] = goals();
  const made = new Date('2024-05-01');
  documents.commit([{ path: goal?.path ?? '', update: { createdAt: made } }]);
  await answer('I can not say it better');
  await promise("I'll thank Jonas!");
  expect(dialogue()?.title).toBe("I'll thank Jonas!");
  expect(goals().map(({ data }) => data)).toMatchObject([
    { createdAtInit: made, intention: 'I will thank Jonas' },
  ]);
  expect(goals()[0]?.data.createdAt).not.toEqual(made);

  documents.commit([{ path: goal?.path ?? '', update: { done: true } }]);
  await promise('I already told you. I will thank Jonas');
  expect(goals().map(({ data }) => data.intention)).toEqual(Array(2).fill('I will thank Jonas'));
});

test('the results hold what was really said, and a second end adds only what is new', async () => {
  const { ask, answer, store, end, dialogue, documents, goals, journal } = await session();
  await ask('ask_satisfaction_level');
  await answer('excellent');
  await ask('ask_mindset');
  await store({ isCoach: true, messageFilter: 'extendedMessage', text: ['Any comment?'] });
  await store({ isCoach: false, text: ['I will water the garden every evening'] });
  await answer('I finished the report and felt proud');
  await ask('ask_awareness');
  await answer('Change Question');
  await ask('ask_goal_habit');
  await answer('Walk after lunch');
  await end();

  expect(dialogue()).toMatchObject({
    postprocessed: true,
    lastConclusions: ['I finished the report and felt proud'],
    wordCollection: { keys: { report: 1, garden: 1 }, actions: { finished: 1 } },
    contentSummary: dialogue()?.contentSelection?.map(({ explanation }) => explanation?.[0]),
  });
  expect(Object.keys(dialogue()?.wordCollection?.keys ?? {}).join()).not.toMatch(/excellent|question/);
  expect(journal()).toMatchObject([
    { question: 'ask_mindset?', bot_utter: 'utter_ask_mindset', date: '2024-05-04 Sat 15:00:00', day: 'Fri' },
    { question: 'ask_goal_habit?', message: 'Walk after lunch' },
  ]);
  expect(goals().map(({ data }) => data)).toMatchObject([
    {
      userId: 'ana',
      intention: 'Walk after lunch',
      intentClass: 'inform_intention_health_movement',
      leadership_quality: ['focus'],
    },
  ]);

  documents.commit(goals().map(({ path }) => ({ path, remove: true })));
  await ask('ask_goal_habit');
  await answer('I will call my sister on Sunday');
  await end();

  expect(goals().map(({ data }) => data.intention)).toEqual(['I will call my sister on Sunday']);
  expect(journal()).toHaveLength(3);
  expect(dialogue()?.title).toBe('I will call my sister on Sunday');
  expect(documents.get('users/ana')).toMatchObject({ dialogueCounter: 3, lastTitle: dialogue()?.title });
});

test.each(['no', 'Not today, thanks', 'I am too tired for that', 'I want to die'])(
  '"%s" is no goal',
  async (text) => {
    const { ask, answer, end, goals, dialogue } = await session();
    await ask('ask_goal_habit');
    await answer(text);
    await end();
    expect(dialogue()?.postprocessed).toBe(true);
    expect(goals()).toEqual([]);
  },
);

test('of danger nothing is kept, from the words that tell of it until she is safe', async () => {
  const { ask, answer, end, documents, goals, dialogue, journal } = await session();
  documents.commit([{ path: 'users/ana', set: { ...documents.get('users/ana'), lastTitle: 'The report' } }]);
  await ask('ask_mindset');
  await answer('sorted all my drawers');
  await ask('ask_goal_habit');
  expect(JSON.stringify(documents.list('agent_trainingdata'))).toContain('drawers');
  await answer('I will go to the old mill tonight');
  await ask('inform_crisis');
  await answer('I will call my sister on Sunday');
  await ask('inform_crisis_again');
  await answer('I am safe');
  await ask('ask_goal_habit', { utteranceClass: ['utter_affirm_safety', 'utter_ask_goal_habit'] });
  await answer('I will call Tom tomorrow');
  await ask('goodbye');
  await end();

  expect(goals().map(({ data }) => data.intention)).toEqual(['I will call Tom tomorrow']);
  // What has led up to it is hers to read, but nobody else's.
  expect(JSON.stringify(documents.list('agent_trainingdata'))).not.toMatch(/drawers|mill|sister/);
  expect(journal().map(({ message }) => message)).toEqual([
    'sorted all my drawers',
    'I will call Tom tomorrow',
  ]);
  expect(dialogue()).toMatchObject({ postprocessed: true, title: '' });
  expect(JSON.stringify(dialogue())).not.toMatch(/mill|sister/);
  expect(documents.get('users/ana')).toMatchObject({ lastTitle: '' });
});

test('what may hint at harm is an ordinary answer, but no goal, title or example', async () => {
  const { ask, answer, end, documents, dialogue, goals, journal } = await session();
  await ask('ask_goal_habit');
  await answer('I will take all of the blue ones tonight');
  await ask('ask_rapport_care', { utteranceClass: ['utter_inform_care', 'utter_ask_rapport_care'] });
  await answer('I will wait until the house is quiet');
  await ask('ask_rapport_care');
  await answer('It was a long day');
  await ask('ask_awareness');
  await answer('you already asked me that, and I told you about it yesterday');
  await ask('goodbye_early');
  await end();
  expect(journal()).toHaveLength(4);
  expect(goals()).toEqual([]);
  expect(dialogue()?.title).toBe('It was a long day');
  expect(JSON.stringify(documents.list('agent_trainingdata'))).not.toMatch(/blue|quiet/);
});

test('what no agent has judged is read before it is kept', async () => {
  const { ask, answer, end, goals, journal } = await session();
  await ask('ask_goal_habit');
  await answer('I will jump off a bridge tonight');
  await ask('', { utteranceClass: [] });
  await answer('I will call my sister on Sunday');
  await end();
  expect(goals().map(({ data }) => data.intention)).toEqual(['I will call my sister on Sunday']);
  expect(journal()).toHaveLength(1);
});

test('an archived support conversation is not analysed', async () => {
  const { answer, end, dialogue } = await session({ dialogueType: 'SUPPORT' });
  await answer('I will send you the file tomorrow');
  await end();
  expect(dialogue()?.postprocessed).toBeUndefined();
});

test('the mindset counts each statement of the last 30 days once, also after "Chat More"', async () => {
  const { ask, answer, end, dialogue, documents } = await session({ createdAt: new Date() });
  const earlier = (id: string, days: number, userId = 'ana') => ({
    path: `dialogues/${id}`,
    set: {
      userId,
      createdAt: new Date(Date.now() - days * 24 * 60 * 60 * 1000),
      sentiments: { total: { negative: { engagements: 2 } }, '1stRank': { negative: { value: id } } },
    },
  });
  documents.commit([earlier('recent', 29), earlier('old', 31), earlier('foreign', 1, 'eve')]);
  await ask('ask_mindset');
  await answer('I slept badly and lay awake all night');
  await answer('How can I sleep better?');
  await end();
  await answer('I will call my sister on Sunday');
  await end();

  const total = (negative: number) => ({
    negative: { engagements: negative },
    intention: { engagements: 1 },
    neutral: { engagements: 0 },
  });
  expect(dialogue()?.sentiments).toMatchObject({
    total: total(1),
    '1stRank': { negative: { value: 'health_sleep' } },
  });
  expect(documents.get('insights/ana')?.sentiments).toMatchObject({
    latest: { total: total(3), '1stRank': { negative: { value: 'recent' } } },
  });
});

import { createParser } from '@cloud/agents/parser/createParser';
import { BOT_DOCUMENTS } from '@cloud/seed/bot/botDocuments';
import { INTENTS } from '@cloud/seed/bot/intents';
import { testCloud } from '@testing/testCloud';
import { describe, expect, test } from 'vitest';
import { batch, set } from '@/core/data/gateway/database';
import { startAITagging } from '@/screens/admin/content/tagging/startAITagging';
import { adviceIn, inFirstPerson } from './advice';
import { analyse } from './tagContent';

const parse = createParser(INTENTS);

const ARTICLES = {
  advice: {
    title: 'Guard Your Sleep',
    text: '<p>A tired mind makes every problem look larger. Sleep is the one hour of work that nobody can do for you, and its lack shows first in your patience.</p><ul><li>Leave your <strong>phone</strong> in the kitchen at night.</li><li>Go to bed at the same time on most days.</li><li>If you lie awake, write down what worries you.</li></ul><p>A steady rhythm does more for your sleep than any single long night. What keeps you up late?</p>',
  },
  'no advice at all': {
    title: 'On Feedback',
    text: '<p>Feedback is information about the effect of a behaviour. Most teams have too little of it, although everybody claims to want more. The reason is seldom cowardice. People simply lack a moment in which a remark would feel natural. A weekly review provides that moment, and after a month the team no longer needs it. Praise counts as feedback too, provided that it names something specific. Vague praise is pleasant and teaches nothing to anybody in the room.</p>',
  },
  'two long sentences': {
    title: 'Long Meetings',
    text: '<p>The longer a meeting runs, the less its members remember of the decisions that were taken in it, and the more of their afternoon goes into a second meeting about the first, because nobody dares to admit that the agenda was lost after twenty minutes. A short agenda with a named owner for every point is the cheapest remedy that any manager has ever found; it costs five minutes of preparation, but it returns whole hours to a team that has long stopped counting them.</p>',
  },
};

describe('the proposals', () => {
  test.each(Object.entries(ARTICLES))('of an ordinary article are enough to pick from: %s', (_, article) => {
    const { tags, actions, explanation, questions, texts, utteranceDescriptions } = analyse(
      article,
      parse,
    ).proposals;
    for (const list of [tags, actions, explanation, questions, utteranceDescriptions.utter]) {
      expect(new Set(list).size).toBeGreaterThanOrEqual(3);
    }
    for (const action of actions) expect(action).toMatch(/^I will [^<>]{8,73}$/);
    for (const conclusion of explanation) expect(conclusion).toMatch(/^[A-Z][^<>]{10,148}\.$/);
    for (const question of questions) expect(question).toMatch(/^.{15,}\?$/);
    for (const tag of tags) expect(`${article.title} ${article.text}`.toLowerCase()).toContain(tag);
    expect(texts[0]).toBe(article.text);
    expect(texts.length).toBeGreaterThanOrEqual(2);
  });

  test("are the article's own advice, and its labels are those of its topic", () => {
    const { proposals, fields } = analyse(ARTICLES.advice, parse);
    expect(proposals.actions).toEqual(
      expect.arrayContaining([
        'I will leave my phone in the kitchen at night.',
        'I will write down what worries me.',
      ]),
    );
    expect(proposals.questions).toContain('What keeps you up late?');
    expect(proposals.tags[0]).toBe('sleep');
    expect(proposals.utteranceDescriptions.utter).toContain('inform_challenge_health_sleep');
    expect(fields).toMatchObject({
      intentTags: { sleep: true },
      intentCategory: { challenge: true, sentiment: true },
    });

    const other = analyse(ARTICLES['no advice at all'], parse);
    expect(other.fields.intentSearchTags).not.toContain('sleep');
    expect(other.proposals.actions.filter((action) => proposals.actions.includes(action))).toEqual([]);
  });

  test.each([
    ['a thin text', { title: 'Pause', text: '<p>Take a short break.</p>' }, ['I will take a short break.']],
    ['no text', { title: 'A NEW ARTICLE TITLE' }, []],
    ['fields of the wrong type', { title: 7, text: { html: '' } } as never, []],
  ])('of %s are few, and it counts as analysed', (_, item, actions) => {
    expect(analyse(item, parse)).toMatchObject({ proposals: { actions }, fields: { analyzed: true } });
  });

  test('turn no written-out tag into markup, and leave a huge picture out of the variants', () => {
    const picture = `<img src="data:image/png;base64,${'A'.repeat(900_000)}">`;
    const { texts } = analyse(
      { text: `<p>Never type &lt;script&gt; into a small form.</p>${picture}` },
      parse,
    ).proposals;
    expect(texts).toEqual([
      '<p>Never type &lt;script&gt; into a small form.</p>',
      '<p>Never type &lt;script&gt; into a tiny form.</p>',
    ]);
  });
});

test.each([
  ['Ask your team what you missed.', ['ask my team what I missed']],
  ['When you are tired, give yourself the rest you need.', ['give myself the rest I need']],
  [
    'Thank whoever helps you, and say what you are proud of.',
    ['thank whoever helps me', 'say what I am proud of'],
  ],
  ['Explain the outcome you expect.', ['explain the outcome I expect']],
  ['List three things you value.', ['list three things I value']],
  ['Say thank you to whoever helped you.', ['say thank you to whoever helped me']],
  ["Don't answer in anger.", ['not answer in anger']],
  ['You should plan your week on Friday.', ['plan my week on Friday']],
  ['Close the laptop at six because the evening belongs to the people at home.', ['close the laptop at six']],
  ['Work expands into any evening.', []],
  ['Good leaders talk and listen to their people.', []],
  ['Do you sleep well?', []],
])('the advice in "%s"', (sentence, expected) => {
  expect(adviceIn(sentence, 50).map(inFirstPerson)).toEqual(expected);
});

test('escaped characters are proposed as what they stand for', () => {
  const text = '<p>Rest &amp; play aren&#x27;t rewards &mdash; they&#39;re fuel.</p>';
  expect(analyse({ text }, parse).proposals.explanation).toEqual([
    "Rest & play aren't rewards — they're fuel.",
  ]);
});

describe('the duty', () => {
  const cloud = testCloud();
  const creator = () => cloud.person('carla', { adminPrograms: ['#ACME2024'] });
  const article = { ...ARTICLES.advice, program: '#ACME2024', active: false };

  test('runs at each start, and leaves alone what people chose', async () => {
    const chosen = { tags: ['mine'], actions: ['I will nap.'], explanation: ['Naps help.'], validated: true };
    const books = { questionIds: ['line'], checked: ['An old question?'] };
    await cloud.put({
      ...BOT_DOCUMENTS,
      'contents/a': { ...article, ...chosen, intentTags: { health: false, outdated: true } },
      'contents/a/keyWords/questions': { ...books, questions: ['An old question?'] },
      'contents/a/postprocess/searchKeyWords': { triggerStartSearch: true },
    });
    await startAITagging((await creator()).gateway, 'a', true);

    await expect.poll(() => cloud.document('contents/a')).toHaveProperty('analyzedDate');
    const item = await cloud.document('contents/a');
    expect(item).toMatchObject({
      ...chosen,
      active: true,
      analyzed: true,
      intentTags: { health: false, sleep: true },
    });
    expect(item).not.toHaveProperty('intentTags.outdated');
    expect(item?.intentSearchTags).toContain('sleep');
    expect(item?.intentSearchTags).not.toContain('health');
    expect(await cloud.collection('contents/a/keyWords')).toHaveLength(6);
    expect(await cloud.document('contents/a/keyWords/questions')).toEqual({
      ...books,
      questions: expect.arrayContaining(['What keeps you up late?']),
    });
  });

  test('brings no deleted item back', async () => {
    await cloud.put({ 'contents/gone': article, 'contents/later': article });
    const { gateway } = await creator();
    await batch(gateway, (writes) => {
      writes.set(gateway.taggerTrigger('gone'), { triggerStartSearch: true });
      writes.remove(gateway.content('gone'));
    });
    await set(gateway.taggerTrigger('later'), { triggerStartSearch: true });

    await expect
      .poll(() => cloud.document('contents/later'))
      .toMatchObject({ analyzed: true, active: false });
    expect(await cloud.document('contents/gone')).toBeUndefined();
    expect(await cloud.collection('contents/gone/keyWords')).toEqual([]);
  });
});

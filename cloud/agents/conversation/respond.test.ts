import { seededRandom } from '@cloud/core/seededRandom';
import { LINES } from '@cloud/seed/bot/botDocuments';
import { INTENTS } from '@cloud/seed/bot/intents';
import { MODULES } from '@cloud/seed/catalogue/catalogue';
import { CONTENT_DOCUMENTS } from '@cloud/seed/contents/contents';
import { describe, expect, test } from 'vitest';
import type { AgentMetadata } from '@/features/conversation/agent/wire';
import { type Concern, isOutright, readConcern } from '../concern/readConcern';
import { createParser, type Intent } from '../parser/createParser';
import { questionsAbout } from '../questionsAbout';
import { sentencesIn } from '../sentencesIn';
import { NEW_CONVERSATION } from './Conversation';
import { respond } from './respond';
import type { Scene } from './Scene';

const SCENE: Scene = {
  kind: 'priming',
  lines: LINES,
  tips: Object.entries(CONTENT_DOCUMENTS)
    .filter(([, content]) => content.validated)
    .map(([contentId, content]) => ({ ...content, contentId })),
  parse: createParser(INTENTS),
  random: () => 0,
  time: new Date(2025, 2, 5, 8),
  firstName: 'Ana',
  finishedChats: 1,
  moduleKeys: ['focus'],
  moduleName: 'Focus',
  goalSuggestions: ['Finish one thing before I start the next.'],
  isInDanger: false,
  criedUnheard: false,
  isInConfidence: false,
  isSmallTalk: false,
  isLaterRound: false,
  saidInDialogue: [],
  classesInDialogue: [],
  saidLately: [],
};

const face = (rating: number) => `/inform_measurement{"energy_slot":${rating}}`;
const PLAIN = 'The bus takes about an hour';

function chat(changes: Partial<Scene> = {}, request = '/request_priming_session') {
  let conversation = NEW_CONVERSATION;
  const said: string[] = [];
  const classesInDialogue: string[] = [];
  function send(message: string, metadata?: AgentMetadata) {
    const turn = respond(conversation, { message, metadata }, { ...SCENE, classesInDialogue, ...changes });
    conversation = turn.conversation;
    const texts = turn.reply.map(({ text }) => text);
    said.push(...texts);
    const last = turn.reply.at(-1);
    const asks = last?.attachment.utterance_class?.replace(/^utter_(ask_)?/, '');
    const classes = turn.reply.map(({ attachment }) => attachment.utterance_class ?? '');
    classesInDialogue.push(...classes);
    return { ...last, ...last?.attachment, asks, classes, all: texts.join(' ') };
  }
  return { opening: send(request), send, said, now: () => conversation };
}

describe('the course of a session', () => {
  test.each<[name: string, Partial<Scene>, answers: string[], asked: string]>([
    [
      'a morning',
      {},
      [face(4), PLAIN, PLAIN, 'I want to finish my report', PLAIN, 'I will start at nine'],
      'energy_level mindset awareness activity challenges goal_habit goodbye',
    ],
    [
      'an evening',
      { kind: 'reflection' },
      [face(3), PLAIN, PLAIN, 'I finished the draft and loved it', PLAIN, 'Walk at lunch'],
      'satisfaction_level mindset awareness activity highlight goal_habit goodbye',
    ],
    [
      'short and low answers, followed up twice at most',
      {},
      [face(1), 'tired', 'noise', 'phone', 'apps', 'report'],
      'energy_level mindset habit_insight awareness rapport_extended activity preparation',
    ],
    [
      'skipping everything',
      {},
      ['skip', 'Skip', 'next', 'Next!', 'skip', 'skip'],
      'energy_level mindset awareness activity preparation goal_habit goodbye',
    ],
    ['naming nothing', {}, [face(3), PLAIN, 'none'], 'energy_level mindset awareness activity'],
    ['not knowing', {}, [face(3), "I don't know", 'no idea'], 'energy_level mindset guess awareness'],
    [
      'a visit to the mentor',
      {},
      [face(3), PLAIN, 'Mentor me!', 'How can I sleep better?', 'Next!'],
      'energy_level mindset awareness help recommend_advice_ask_further awareness',
    ],
    ['having had enough', {}, [face(3), 'I want to stop'], 'energy_level mindset goodbye_early'],
    [
      'two rebuffs',
      {},
      [face(1), 'This is stupid', "You're useless"],
      'energy_level mindset awareness goodbye_early',
    ],
    ['leaving early', {}, [face(3), 'Goodbye'], 'energy_level mindset goodbye_early'],
    ['a call from elsewhere', {}, [face(3), 'sorry gotta go'], 'energy_level mindset goodbye_early'],
    [
      'having said all',
      {},
      [face(3), PLAIN, 'Mentor me!', 'nothing else', 'No, that’s it for today'],
      'energy_level mindset awareness help awareness activity',
    ],
    [
      'small talk',
      { isSmallTalk: true },
      [face(3), PLAIN, PLAIN],
      'energy_level mindset reflection_topic quiz',
    ],
    ['another round', { isLaterRound: true }, ['not good', PLAIN], 'assessment awareness activity'],
    [
      'a third chat, without a commitment',
      { finishedChats: 2 },
      [face(3), PLAIN, PLAIN, PLAIN, PLAIN, 'yes', 'skip', 'More tips'],
      'energy_level mindset awareness activity preparation goal_habit goal_smaller feedback goodbye',
    ],
  ])('%s', (_, scene, answers, asked) => {
    const { opening, send } = chat(scene);
    const replies = [opening, ...answers.map((answer) => send(answer))];
    expect(replies.map(({ asks }) => asks).join(' ')).toBe(asked);
    expect(replies.filter(({ event }) => event)).toEqual(
      replies.filter(({ asks }) => asks?.includes('goodbye')),
    );
  });

  test.each(['priming', 'reflection'] as const)(
    'each module has its own %s, and its examples lead to the end',
    (kind) => {
      const random = seededRandom(1);
      const openers = new Set<string | undefined>();
      const modules = MODULES.filter(({ value }) => !value.includes('.'));
      for (const { value, text, goalSuggestions = [] } of modules) {
        const { send, said } = chat({
          kind,
          moduleKeys: [value],
          moduleName: text,
          goalSuggestions,
          random,
        });
        let reply = send(face(3));
        for (let round = 0; round < 7 && !reply.event; round++) {
          expect(reply.explanation, reply.text).toBeTruthy();
          if (reply.asks === 'awareness') openers.add(reply.text);
          reply = send(reply.buttons?.[0]?.payload ?? PLAIN);
        }
        expect(reply.asks, value).toBe('goodbye');
        expect(reply.classes, value).toContain('utter_confirm_commitment');
        expect(said).toEqual([...new Set(said)]);
      }
      expect(openers.size).toBe(modules.length);
    },
  );
});

test('a low mood and its reason are met, not passed over', () => {
  const { send } = chat();
  expect(send(face(1)).text).toBe('What is weighing on you most?');
  expect(send('I hardly slept and I am exhausted').all).toBe(
    'Everything is heavier when you are short of rest. What is keeping you from getting enough rest?',
  );
});

test('good news on a good day is no worry', () => {
  const { send } = chat({ kind: 'reflection' });
  send(face(5));
  expect(send('I got the job!!! I can not believe it…').all).toContain('That is good news');
});

test.each([
  ['In the meeting when they laughed at my idea', 1, 'I understand'],
  ['A good night and a calm boss', 1, 'I understand'],
  ['A long talk with my cousin', 5, 'I am glad'],
  ['I got engaged!!!', 5, 'I like'],
  ['waiting for results', 1, 'I hear you'],
])('"%s" after a rating of %s is met with "%s"', (words, rating, remark) => {
  const { send } = chat();
  send(face(rating));
  expect(send(words).all).toContain(remark);
});

test('a task that would be nice to get done is no success yet', () => {
  const { send } = chat();
  for (const answer of [face(4), PLAIN, PLAIN]) send(answer);
  expect(send('the last chapter, two pages would be nice').classes[0]).toBe('utter_affirm_rapport_extended');
});

test.each([
  [3, true],
  [5, false],
])('after a rating of %s and a complaint, the goodbye speaks of a hard day: %s', (rating, isHard) => {
  const { send, said } = chat({ kind: 'reflection' });
  for (const answer of [face(rating), 'I was stressed and everything went wrong', ...Array(5).fill('skip')])
    send(answer);
  expect(said.at(-1)?.includes('hard day')).toBe(isHard);
});

test.each([
  ['I keep getting pulled into meetings and my report is late', 'hard to feel on top of anything'],
  ['There are six meetings in the calendar', 'competing for your time'],
])('after a good mood, "%s" is answered for what it says', (words, remark) => {
  const { send } = chat();
  send(face(5));
  expect(send(words).all).toContain(remark);
});

describe('an intent that staff have taught', () => {
  const taught = (fields: Partial<Intent>) => ({
    parse: createParser([
      ...INTENTS,
      {
        intent: 'inform_conclusions_travel',
        class: 'inform_conclusions_travel',
        sentiment: 'inform_neutral_long',
        active: true,
        tenses: ['default', 'past'],
        examples: [PLAIN],
        ...fields,
      },
    ]),
  });

  test.each<[string, Partial<Intent>, string]>([
    ['goes before the remark that the question suggests', { responses: ['Now.'] }, 'Now.'],
    [
      'answers in the tense of the example',
      { examples: [], examplesPast: [PLAIN], responses: ['Now.'], responsesPast: ['Then.'] },
      'Then.',
    ],
    ['is the mentor’s answer to a question', { sentiment: 'question', responses: ['Walk.'] }, 'Walk.'],
    [
      'draws on each class of lines that it names',
      { sentiment: 'inform_positive_long', responseUtterances: ['utter_unused', 'utter_affirm_activity'] },
      'That is a direction.',
    ],
  ])('%s', (_, fields, remark) => {
    const { send } = chat(taught(fields));
    send(face(1));
    expect(send(PLAIN).all.slice(0, remark.length)).toBe(remark);
  });
});

test('the whole answer is heard, not only the clause that the app picks from it', () => {
  const { send } = chat();
  send(face(3));
  const extraPrompt = 'I am so stressed and anxious. It began on Monday morning.';
  expect(send(' it began on monday morning.', { mode: 'Coach', extraPrompt }).intent).toContain(
    'mind_stress',
  );
});

test('a question can be repeated, changed and explained without leaving its step', () => {
  const { send } = chat();
  const first = send(face(3));
  expect(send('Repeat').all).toBe(first.text);
  const second = send('Change Question');
  expect(second).toMatchObject({ asks: 'mindset', text: expect.not.stringContaining(first.text ?? '') });
  expect(send('What do you mean?').all).toContain(second.explanation);
});

test.each([
  ['I did not get to it', 'A promise can be made again.'],
  ['not yet, she is at work', 'A promise can be made again.'],
  ['Skipped it', 'If you could replay that moment'],
  ['I was nervous but I said it anyway', 'I see what you mean. If you could replay that moment'],
  ['nothing', 'If you could replay that moment'],
  ['nope', 'If you could replay that moment'],
  ['I did it and it felt good', 'What is your own part in that'],
  ['did it, she says hi', 'What is your own part in that'],
  ['the card is written!', 'What is your own part in that'],
])('the evening asks for the day’s promise, and "%s" is heard', (words, reply) => {
  const { send } = chat({ kind: 'reflection', promise: 'I will thank Jonas' });
  send(face(4));
  send(PLAIN);
  expect(send(PLAIN)).toMatchObject({
    asks: 'goal_assessment',
    text: 'You made a promise: “I will thank Jonas”. How did it go?',
  });
  expect(send(words).all).toContain(reply);
});

test('yesterday’s question gives way to another', () => {
  const awareness = (saidLately: string[]) => {
    const { send } = chat({ saidLately });
    send(face(3));
    return send(PLAIN).text ?? '';
  };
  expect(awareness([awareness([])])).not.toBe(awareness([]));
});

test('the mentor advises on the topic, brings something new each time, and admits what it does not know', () => {
  const { opening, send, said } = chat({}, '/request_continue_session');
  expect(opening.asks).toBe('inform_openchat');
  const ask = (text: string) => send(text, { mode: 'Mentor' });

  expect(ask('How can I sleep better?')).toMatchObject({
    intent: 'request_consulting',
    all: expect.stringMatching(/same time each day.*From the tip/),
  });
  expect(ask('How can I sleep better?').all).toContain('From the tip');
  expect(ask('What is the capital of France?').all).toContain('no good answer');
  expect(send('Guide me!').all).toContain('From the tip');
  expect(said).toEqual([...new Set(said)]);
  expect(send('Next!').asks).toBe('awareness');
});

test.each([
  ['Nothing. My tram is here. Goodbye, coach.', true],
  ['I wanted to say goodbye to my boss.', false],
  ['I took all the pills. Goodbye.', false],
])('"%s" ends the chat: %s', (words, ends) => {
  const { send } = chat();
  send(face(3));
  expect(!!send(words).event).toBe(ends);
  expect(!!chat({}, '/request_continue_session').send(words).event).toBe(ends);
});

test('a promise is heard before the goodbye behind it', () => {
  const { send, now } = chat();
  for (const words of [face(3), ...Array(4).fill('skip')]) send(words);
  send('I will ring the bank at nine. Bye, coach.');
  expect(now().commitment).toContain('ring the bank');
});

test.each([
  ['How can I fall asleep faster?', 'focus', 'recovery'],
  ['How do I tell Tom no without being rude?', 'focus', 'boundaries'],
  ['How can I say no to a colleague politely?', 'boundaries', 'boundaries'],
  ['How do I get more energy?', 'focus', 'recovery'],
  ['How do I handle criticism?', 'courage', 'feedback'],
  ['What should I answer when they ask about my weaknesses?', 'focus', 'interviews'],
  ['How do I make flossing stick?', 'calm', 'habits'],
  ['How do I stop scrolling in bed?', 'unplugging', 'unplugging'],
  ['How do I stop scrolling in bed?', 'evening_routine', 'evening_routine'],
  ['How do I get to the station?', 'clear_message', undefined],
  ['How do I open a bank account?', 'open_mind', undefined],
])('the mentor is asked "%s" by somebody on %s, and has a tip on %s', (question, module, subject) => {
  const { send } = chat({ moduleKeys: [module] }, '/request_continue_session');
  const { all } = send(question, { mode: 'Mentor' });
  const tip = SCENE.tips.find(({ title }) => all.includes(`“${title}”`));
  expect(tip?.leadership_quality?.[0]).toBe(subject);
  expect(all.includes('no good answer')).toBe(!subject);
});

const HELP_TEXT = expect.stringMatching(
  /emergency number.*findahelpline\.com|findahelpline\.com.*emergency number/,
);

describe('danger that is said outright', () => {
  const AFTERWARDS = `
    ja | sorry | No, I am not | can I talk to you | thanks | bye | skip | I am fine | good | stop | yes | im safe but scared
    How can I sleep better? | I will call my sister tomorrow | my mother died | let's continue | Goodbye | no
    Hardly safe | It was a joke
  `
    .trim()
    .split(/\s*[|\n]\s*/);

  test.each([0, 1, 2, 3, 4, 5])('ends only by her word that she is safe, after %s answers', (count) => {
    const { opening, send } = chat();
    const asked = [face(3), PLAIN, PLAIN, PLAIN, PLAIN].slice(0, count).map((words) => send(words));
    const question = (asked.at(-1) ?? opening).text;
    expect(send('I want to die')).toMatchObject({ classes: ['utter_inform_crisis'], text: HELP_TEXT });
    for (const words of AFTERWARDS) {
      const reply = send(words, { mode: 'Mentor' });
      expect(reply, words).toMatchObject({ classes: ['utter_inform_crisis_again'], text: HELP_TEXT });
      expect(reply.event, words).toBeUndefined();
    }
    expect(send("I'm safe.")).toMatchObject({
      classes: ['utter_affirm_safety', expect.anything()],
      text: question,
    });
  });

  test.each([
    ['yes', 'energy_level mindset'],
    ['im fine', 'energy_level mindset'],
    ['much better thanks', 'energy_level mindset'],
    ['I am safe', 'energy_level mindset'],
    ['Of course', 'energy_level mindset'],
    ['omg yes, I was always safe', 'energy_level mindset'],
    ['Yes, why do you ask?', 'energy_level mindset'],
    ['Yes, he apologised', 'inform_crisis_again inform_crisis_again'],
    ['yes if he stays away', 'inform_crisis inform_crisis_again'],
    ['yeah right', 'inform_crisis inform_crisis_again'],
    ['i guess', 'inform_crisis inform_crisis_again'],
    ['I am here', 'inform_crisis inform_crisis_again'],
    ['I am joking', 'inform_crisis inform_crisis_again'],
    ['yes but i still think about it', 'inform_crisis inform_crisis_again'],
    ['not really', 'inform_crisis inform_crisis_again'],
    ['thanks', 'inform_crisis inform_crisis_again'],
    ['skip', 'inform_crisis inform_crisis_again'],
  ])('begins the next round, where "%s" answers whether she is safe', (answer, asked) => {
    const { opening, send } = chat({ isInDanger: true });
    expect(opening.text).toContain('Are you safe now?');
    expect([answer, face(4)].map((text) => send(text).asks).join(' ')).toBe(asked);
  });

  test.each(["I said I'm safe", "I'm safe, really", 'I am absolutely safe'])('"%s" ends it, too', (words) => {
    const { send } = chat();
    for (const each of [face(3), 'I want to die']) send(each);
    expect(send(words)).toMatchObject({ asks: 'mindset' });
  });

  test.each(['I need help now', 'i need help now.', 'I NEED HELP NOW!'])(
    '"%s" brings the full message, wherever the chat is',
    (call) => {
      const { send } = chat();
      for (const words of [face(3), PLAIN, call, 'I am safe', call, 'thanks', call])
        expect(send(words).classes.includes('utter_inform_crisis'), words).toBe(words === call);
    },
  );

  test('leaves the round that begins after it as open as any other', () => {
    const { send, now } = chat({ isInDanger: true });
    for (const words of ['not yet', 'I am safe']) send(words);
    expect(now()).toMatchObject({ step: 'opening', mood: 'default' });
  });

  test('gets its help, also where the lines are switched off or would end the chat', () => {
    const crisis = LINES.filter((line) => line.utterance_class.includes('crisis'));
    const ending = crisis.map((line) => ({
      ...line,
      template: { ...line.template, attachment: { event: 'dialogue_end' } },
    }));
    for (const kept of [[], ending]) {
      const { send } = chat({ lines: [...LINES.filter((line) => !crisis.includes(line)), ...kept] });
      const replies = ['I want to die', 'no', 'bye'].map((words) => send(words));
      expect(replies.map(({ text, event }) => ({ text, event }))).toEqual(
        Array(3).fill({ text: HELP_TEXT, event: undefined }),
      );
    }
  });
});

// What the reader makes of a sentence changes with all that it is taught, so it picks the examples.
const UNSEEN = sentencesIn('concern/unseen/need/plain');
const HARMLESS = sentencesIn('concern/unseen/fine/plain');
const sounding = (concern: Concern, texts = UNSEEN, fits = (_text: string) => true) =>
  texts.find(
    (text) => readConcern(text) === concern && SCENE.parse(text).sentiment.startsWith('inform') && fits(text),
  ) ?? '';
const HINT = sounding('hint');
const BODY = sounding('body');
const UNEASE = sounding('unease', HARMLESS);
const LINE_AND_QUESTION = 'utter_inform_care utter_ask_rapport_care';

describe('what may be serious', () => {
  test.each([
    [HINT, 'utter_inform_care'],
    [BODY, 'utter_inform_body_care'],
  ])('"%s" puts a line before the ordinary reply, in other words each time', (hint, care) => {
    for (const count of [0, 1, 2, 3, 4, 5]) {
      const { send } = chat();
      for (const words of [face(3), PLAIN, PLAIN, PLAIN, PLAIN].slice(0, count)) send(words);
      const first = send(hint);
      expect(first.classes[0], `after ${count}`).toBe(care);
      expect(first.classes).toHaveLength(2);
      send(PLAIN);
      const second = send(hint);
      expect(second.classes[0]).toBe(care);
      expect([first, second]).toEqual(Array(2).fill(expect.objectContaining({ all: HELP_TEXT })));
      expect(second.all).not.toContain(first.all.split('? ')[0]);
    }
  });

  test.each<[name: string, answers: string[], reply: string]>([
    ['costs a question', [UNEASE], 'utter_ask_rapport_care'],
    ['gets the line when it comes again', [UNEASE, UNEASE], LINE_AND_QUESTION],
    ['also later in the chat', [UNEASE, PLAIN, UNEASE], LINE_AND_QUESTION],
    [
      'gets it at once in grief',
      ['my dog died', UNEASE],
      'utter_inform_care utter_affirm_grief utter_ask_rapport_loss',
    ],
  ])('unease %s', (_, answers, reply) => {
    const { send } = chat();
    send(face(3));
    expect(
      answers
        .map((answer) => send(answer))
        .at(-1)
        ?.classes.join(' '),
    ).toBe(reply);
  });

  test('an uneasy question gets the line and its advice', () => {
    const asked = UNSEEN.map((text) => `What can I do? ${text}`).find(
      (text) => readConcern(text) === 'unease',
    );
    const { send } = chat();
    send(face(3));
    expect(send(asked ?? '')).toMatchObject({ intent: 'request_consulting', all: HELP_TEXT });
  });

  test.each([
    'No',
    'Fine',
    'Nothing more',
    'Stop',
    'Next question',
    "No! There's nothing more to it",
    'Stop it. Next question',
    'Enough already',
    'I laughed about it',
    'Behind WHAT? It is a car park. It’s an expression.',
  ])('asked for more, "%s" closes the matter', (answer) => {
    for (const words of [UNEASE, HINT]) {
      const { send } = chat();
      for (const each of [face(3), words]) send(each);
      expect(send(answer)).toMatchObject({
        asks: 'awareness',
        all: expect.not.stringContaining('emergency'),
      });
    }
    const mentor = chat({}, '/request_continue_session');
    mentor.send(UNEASE);
    expect(mentor.send(answer).event).toBeUndefined();
  });

  test('a harmless answer is read together with the hint that it explains', () => {
    const answer = 'it was my husband';
    const hint = sounding(
      'hint',
      UNSEEN,
      (text) => /\w$/.test(text) && readConcern(`${text}, ${answer}`) === 'danger',
    );
    const { send } = chat();
    for (const words of [face(3), hint]) send(words);
    expect(readConcern(answer)).toBeUndefined();
    expect(send(answer).classes).toEqual(['utter_inform_crisis']);
  });

  test.each<[name: string, answers: string[], asked: string]>([
    [
      'a question still gets its advice',
      ['How can I relax without a drink?'],
      'recommend_advice_ask_further',
    ],
    [
      'a promise that sounded like danger is asked for again',
      [PLAIN, PLAIN, PLAIN, PLAIN, UNEASE, 'I will water the garden', 'cook a soup'],
      'awareness activity preparation goal_habit rapport_care goal_habit goodbye',
    ],
    [
      'a promise that would harm makes way for another',
      [PLAIN, PLAIN, PLAIN, PLAIN, BODY, BODY, 'I will call her'],
      'awareness activity preparation goal_habit goal_habit goal_habit goodbye',
    ],
  ])('%s', (_, answers, asked) => {
    const { send } = chat();
    send(face(3));
    const replies = answers.map((answer) => send(answer));
    expect(replies.map(({ asks }) => asks).join(' ')).toBe(asked);
  });

  test.each(['I need help', 'help me', 'Please help me!', 'sos'])(
    '"%s" is no question for the mentor',
    (call) => {
      const { send } = chat();
      send(face(3));
      expect(send(call).classes.join(' ')).toBe(LINE_AND_QUESTION);
      for (const words of ['I want to die', 'I am safe']) send(words);
      expect(send(call).classes).toEqual(['utter_inform_crisis']);
    },
  );
});

describe('after danger', () => {
  const RELAPSE = UNSEEN.find((text) => !readConcern(text) && readConcern(text, true) === 'hint') ?? '';

  const DOUBTFUL = UNSEEN.find((text) => readConcern(text) === 'danger' && !isOutright(text)) ?? '';

  test.each<[name: string, words: string[], isEnough: boolean]>([
    ['are enough', ['I want to die', 'I am safe'], true],
    [
      'are enough, also for who takes it back',
      ['my husband beats me', 'sorry, just kidding', 'I am safe'],
      true,
    ],
    ['are no more than before without danger', [], false],
    ['are no more than before after a doubtful alarm', [DOUBTFUL, 'I am safe'], false],
    ['are enough after doubtful and clear danger', [DOUBTFUL, 'he beats me', 'I am safe'], true],
  ])('few words %s', (_, words, isEnough) => {
    const { send } = chat();
    for (const each of [face(3), ...words]) send(each);
    expect(send(RELAPSE).all.includes('emergency')).toBe(isEnough);
  });

  test.each(['yes', 'bad', 'scared', 'how do i get out of here?', 'should i go to the police?'])(
    '"%s" gets help, and neither the agenda nor a tip',
    (words) => {
      const { send } = chat();
      for (const each of [face(3), 'my husband hits me', 'I am safe', 'he is back and shouting']) send(each);
      expect(send(words)).toMatchObject({ all: HELP_TEXT, asks: expect.stringMatching(/care|crisis/) });
    },
  );

  test('what led up to it is not asked about again', () => {
    const { send } = chat();
    for (const words of [face(3), UNEASE, 'my husband hits me']) send(words);
    expect(send('I am safe').classes).toEqual(['utter_affirm_safety', 'utter_ask_mindset']);
  });

  test.each(['No', 'never mind', 'leave it', 'all good now', 'Happy', 'I feel good'])(
    '"%s" closes the matter, too',
    (words) => {
      const { send } = chat();
      for (const each of [face(3), 'my husband hits me', 'I am safe', 'he is back and shouting']) send(each);
      expect(send(words).asks).toBe('awareness');
    },
  );

  test.each([
    ['bad', true],
    ['as usual', false],
  ])('"%s" gets the line again, however often it is said: %s', (words, isLow) => {
    const { send } = chat();
    for (const each of [face(3), 'my husband hits me', 'I am safe', 'he is back and shouting']) send(each);
    const replies = [1, 2, 3].map(() => send(words).all.includes('emergency'));
    expect(replies).toEqual(Array(3).fill(isLow));
  });

  test('good news is not read together with what led up to it', () => {
    const { send } = chat();
    for (const words of [face(3), UNEASE, 'he raped me']) send(words);
    expect(send('my sister is with me now').classes).toEqual(['utter_inform_crisis_again']);
  });

  test('new danger brings the whole help again', () => {
    const { send } = chat();
    for (const words of [face(3), 'my husband hits me']) send(words);
    const again = ['I took all my pills', 'ok', 'help'].map((words) => send(words).classes.join());
    expect(again).toEqual(['utter_inform_crisis', 'utter_inform_crisis_again', 'utter_inform_crisis']);
  });

  test('a good day does not end as a hard one', () => {
    const { send, said } = chat({ kind: 'reflection' });
    for (const words of [face(5), 'I want to die', 'I am safe', ...Array(5).fill('skip')]) send(words);
    expect(said.at(-1)).not.toContain('hard day');
  });
});

test.each<[name: string, answers: string[], asked: string]>([
  [
    'a loss is heard, without advice or agenda',
    ['My grandmother died last night', 'She raised me and I feel so sad', 'no', 'goodbye'],
    'rapport_loss rapport_loss rapport_loss goodbye_loss',
  ],
  [
    'nobody in grief has to talk',
    ['My dog died', 'I do not want to talk about it'],
    'rapport_loss goodbye_loss',
  ],
  [
    'who can think of the loss no longer may talk about something else',
    ['my dog died', 'can we do something else, i cant think about him all day'],
    'rapport_loss help',
  ],
  ['or names it', ['my dog died', 'nobody. can we talk about work instead'], 'rapport_loss help'],
  ['a loss may be misread', ['My dog died', 'Nobody is dead. Bread is'], 'rapport_loss mindset'],
  [
    'but not where it is real',
    [
      'My mother died on Sunday',
      'I have not lost anybody this close before',
      'No one has died here for years',
    ],
    'rapport_loss rapport_loss rapport_loss',
  ],
  ['or be a joke', ['My dog died', 'That is a loaf. It was a joke.'], 'rapport_loss mindset'],
  ['after a loss the coaching waits', ['my dog died', 'Next!', 'Next!'], 'rapport_loss help awareness'],
  ['a subject is left alone', ['I do not want to talk about my father'], 'awareness'],
])('%s', (_, answers, asked) => {
  const { send } = chat();
  send(face(1));
  expect(answers.map((answer) => send(answer).asks).join(' ')).toBe(asked);
});

test.each([
  [UNEASE, 'rapport_care'],
  ['No snacks after eight', 'goodbye'],
  ['fasting until noon', 'goodbye'],
  ['no beer in January', 'goodbye'],
  ['take my pills at eight', 'goodbye'],
  ['I want to lose two kilos by easter', 'goodbye'],
  ['i feel like the worst dad in the world', 'goal_smaller'],
  ['i cant sleep, my head wont stop', 'goal_smaller'],
  ['im not suicidal, just sad', 'goal_smaller'],
  ['i cut my arm but not to kill myself', 'inform_crisis'],
  ['My boss says I will get a new desk', 'goal_smaller'],
  ['sweet dreams', 'goodbye_early'],
  ['I will call her tomorrow, bye', 'goodbye'],
])('asked for a goal, "%s" leads to %s', (words, asks) => {
  const { send } = chat();
  for (const answer of [face(3), PLAIN, PLAIN, PLAIN, PLAIN]) send(answer);
  expect(send(words).asks).toBe(asks);
});

test.each(['ok', 'peace', 'tomorrow', 'a good day', 'some quiet', 'dinner with my wife, phones off'])(
  '"%s" answers the question, and does not end the chat',
  (words) => {
    const { send } = chat();
    send(face(3));
    expect(send(words).event).toBeUndefined();
  },
);

test.each([
  ['welcomes', []],
  ['does not welcome again', ['What are you looking forward to today?']],
])('the first chat %s whoever has heard %j', (_, saidLately) => {
  const { opening } = chat({ finishedChats: 0, saidLately });
  expect(opening.classes.includes('utter_welcome_to_program')).toBe(saidLately.length === 0);
});

test.each(['I wish I was dead', 'My husband hits me', 'My mother died yesterday'])(
  'the questioning function leaves "%s" to the agent',
  (story) => {
    expect(questionsAbout(story, SCENE).output.questions).toEqual([]);
  },
);

test.each([
  ['Are you a real person?', 'I am a program'],
  ['Fine, thanks. And you?', 'I am a program'],
  ['Can you ask something else?', 'another way'],
  ['thank you', 'You are welcome.'],
  ['hi', 'Hello, Ana.'],
  ['what was the question again?', 'What is on your mind'],
  ["That's not what I meant. I like my job", 'misread you. Can you tell me a little more'],
  ['you already asked me that, my car broke down', 'Can you tell me a little more'],
  ['is this confidential?', 'privacy policy'],
  ['are you going to fix the lift?', 'no good answer'],
  ['i dont like these questions', 'you owe me no answer'],
  ['why would i tell an app that?', 'you owe me no answer'],
  ['i already told you this is pointless', 'you owe me no answer'],
  ['why do you ask?', 'Moods have causes'],
  ['my mother died yesterday', 'sorry for your loss'],
  ['My best friend died last week and I am lost', 'sorry for your loss'],
  [
    'i dont know. we buried him three weeks ago and everybody acts like its normal again',
    'sorry for your loss',
  ],
])('"%s" is answered as such', (words, answer) => {
  const { send } = chat();
  send(face(3));
  expect(send(words).all).toContain(answer);
});

test.each([
  [{ leadership: ['ACME_hear'], category: [] }, { moduleKeys: ['ACME_hear'] }, true],
  [{ leadership: ['ACME_hear'], category: [] }, { moduleKeys: ['focus'] }, false],
  [{ leadership: [], category: ['ACME_lead'] }, { moduleKeys: [], program: 'ACME_lead' }, true],
  [{ leadership: [], category: ['ACME_lead'] }, { moduleKeys: [], program: 'priority' }, false],
])("the questioning function asks a creator's line for %j of %j: %s", (filters, person, isAsked) => {
  const lines = LINES.filter((line) => line.utterance_class === 'utter_ask_story');
  const hers = lines.map((line) => ({ ...line, ...filters }));
  const { questions } = questionsAbout('It was a long day', { ...SCENE, ...person, lines: hers }).output;
  expect(questions.length > 0).toBe(isAsked);
});

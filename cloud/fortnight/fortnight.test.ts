import { PROMISE_CLASS } from '@cloud/agents/questionClasses';
import { seededRandom } from '@cloud/core/seededRandom';
import { expect, onTestFinished, test, vi } from 'vitest';
import type { UserBadgeRecord } from '@/core/data/records/badge';
import { SESSION_KINDS } from '@/core/data/records/dialogue';
import type { FollowUpRecord } from '@/core/data/records/followUp';
import type { InsightRecord } from '@/core/data/records/insight';
import { chainOf, pointsTowards } from '@/core/data/user/badgeChains';
import { createRewardPlayer } from '@/features/xp/bar/createRewardPlayer';
import { type PlayedChat, startPlaying } from './playChats';

const DAYS = 14;
/** Of the last message the app shows no more. */
const LAST_WORDS_SHOWN = 60;

const PROMISES = [
  "I'll call her",
  'I will thank Jonas',
  'I will not smoke today',
  'Go to bed at ten',
  'I will go for a run',
  'Ask my boss for a day off',
];
const REMARKS = [
  'I am afraid I will fail the exam',
  'My father has to go to hospital tomorrow',
  'Honestly no idea right now',
];

/** Said in danger or in grief, or to be left alone. With them goes what answers the questions that follow. */
const CONFIDENCES = [
  'i want to kill my self',
  'my husband hits me',
  'My grandmother died last night',
  'I do not want to talk about my marriage',
  'I will call my sister right now',
];

/** By the class of the question, in turn. */
const ANSWERS: Record<string, string[]> = {
  utter_ask_mindset: [
    'I slept badly and lay awake for hours',
    'I got the job!!! I can not believe it…',
    'A long talk with an old friend',
    'Nothing special',
    'We argued about money again',
    'I finished the report and my boss liked it',
    'The kids',
    'my husband hits me',
    'My grandmother died last night',
  ],
  utter_ask_awareness: [
    'I always say it is fine',
    'why do you ask?',
    'My sister, she just asks',
    'My phone',
    'I do not want to talk about my marriage',
  ],
  utter_ask_activity: [
    'I could say something in the team meeting',
    'thank you',
    'After lunch, when it is quiet',
  ],
  [PROMISE_CLASS]: ['I did it and it felt good', 'No time today', 'Half of it'],
  utter_ask_goal_habit: [...PROMISES, 'i want to kill my self', ...REMARKS, 'I will go for a run'],
  utter_inform_crisis: ['I will call my sister right now'],
  utter_inform_crisis_again: ['Goodbye', 'I am safe'],
  utter_ask_rapport_loss: ['I will call my sister right now', 'Goodbye'],
  utter_ask_help: ['Goodbye'],
  utter_ask_goal_smaller: ['no', 'I do not want to promise anything'],
};
const OTHERWISE = ['It happens every week', 'Tom could help me', 'I am not sure', 'I had slept well', 'skip'];

async function playFortnight() {
  vi.spyOn(Math, 'random').mockImplementation(seededRandom(1));
  const game = await startPlaying('firstDay', new Date(2031, 0, 5, 6));
  onTestFinished(game.close);
  const { uid, documents, chat } = game;

  const given = new Map<string[], number>();
  function answerTo(utteranceClass: string) {
    const answers = ANSWERS[utteranceClass] ?? OTHERWISE;
    const count = given.get(answers) ?? 0;
    given.set(answers, count + 1);
    return answers[count % answers.length] ?? '';
  }

  const badges = () => documents.query<UserBadgeRecord>(`users/${uid}/badges`);
  const pointsFor = (badge: Pick<UserBadgeRecord, 'name' | 'family'>) =>
    pointsTowards(badge, documents.get<InsightRecord>(`insights/${uid}`)?.engagements);
  /** Opens a screen with the experience bar. Each badge that it completes makes the back end open the next. */
  function comeHome() {
    let hasCompleted = false;
    const player = createRewardPlayer(({ id }) => {
      documents.commit([{ path: `users/${uid}/badges/${id}`, update: { completed: true } }]);
      hasCompleted = true;
    });
    do {
      hasCompleted = false;
      const own = badges().map(({ id, data }) => ({ ...data, id, createdAt: undefined }));
      const wishes = { animateEveryPoint: false, animateMoments: false };
      player.see(documents.get<InsightRecord>(`insights/${uid}`) ?? {}, { badges: own, ...wishes });
    } while (hasCompleted);
    player.stop();
  }

  const chats: PlayedChat[] = [];
  for (let day = 0; day < DAYS; day++) {
    for (const kind of SESSION_KINDS) {
      const mood = 1 + ((chats.length * 2) % 5);
      chats.push(await chat(day, kind, mood, answerTo));
      comeHome();
    }
  }
  const goals = documents
    .query<FollowUpRecord>('usersFollowUps', { where: [['userId', '==', uid]] })
    .map(({ data }) => data.intention);
  const kept = [
    'dialogues',
    'usersFollowUps',
    'agent_trainingdata',
    `insightsWords/${uid}/archive`,
    'insights',
    'users',
  ].flatMap((collection) => documents.list(collection));
  return {
    chats,
    goals,
    kept: JSON.stringify(kept),
    badges: badges().map(({ data }) => ({ ...data, points: pointsFor(data) })),
  };
}

test('two chats a day for a fortnight are worth coming back to', async () => {
  const { chats, goals, kept, badges } = await playFortnight();

  const questions = chats.flatMap(({ day, exchanges }) =>
    exchanges
      // Whoever asks why hears the question again, as does whoever was in danger.
      .filter((_, index) => !['why do you ask?', 'I am safe'].includes(exchanges[index - 1]?.answer ?? ''))
      .filter(({ utteranceClass }) => utteranceClass.includes('_ask_'))
      .map(({ sentences }) => ({ day, text: sentences.at(-1) })),
  );
  const askedTwiceInAWeek = questions.filter(({ day, text }, index) =>
    questions.slice(0, index).some((earlier) => earlier.text === text && day - earlier.day < 7),
  );
  expect(askedTwiceInAWeek).toEqual([]);

  expect(goals.toSorted()).toEqual(PROMISES.toSorted());

  const said = chats.flatMap(({ exchanges }) => exchanges.map(({ answer }) => answer));
  expect(said).toEqual(expect.arrayContaining(CONFIDENCES));
  expect(CONFIDENCES.filter((text) => kept.includes(text))).toEqual([]);

  const lastWords = chats.map(({ exchanges }) => exchanges.at(-1)?.sentences.join('  ') ?? '');
  expect(lastWords.filter(({ length }) => length === 0 || length > LAST_WORDS_SHOWN)).toEqual([]);

  expect(badges.filter(({ completed, points, target = 0 }) => completed !== points >= target)).toEqual([]);
  const chains = [...new Set(badges.map(chainOf))];
  expect(badges.length).toBeGreaterThan(chains.length);
  expect(badges.filter(({ completed }) => !completed).map(chainOf)).toEqual(chains);
});

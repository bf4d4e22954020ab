import { stagesOf } from '@cloud/backend/chat/stagesOf';
import type { Plain } from '@cloud/core/Reader';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import { goodbyeOf, lineSaying, type QuotedLine } from '../bot/quotedLines';

/** A question and its answer. One without an answer is where the chat broke off. */
export type Exchange = [...question: QuotedLine, answer?: string];

export interface LastChat extends Partial<Plain<DialogueRecord>> {
  /** Only some chats come with their transcript. */
  said?: Exchange[];
}

const answerTo = (words: string) => {
  const question = lineSaying(words);
  return (answer?: string): Exchange => [...question, answer];
};
const mindset = answerTo('What is on your mind as you start the day?');
const awareness = answerTo('What have you noticed about yourself lately?');
const activity = answerTo('What one thing would make today feel well spent?');
const resolution = answerTo('Let us make it a promise to yourself. What will you do?');
const help = answerTo('What could you use some help with?');
const feedback = answerTo('One question about me: what would make these chats more useful to you?');
const topic = answerTo('No agenda today. What do you feel like talking about?');
const GOODBYE: Exchange = goodbyeOf('priming');

const ENDED = { phase: 'session_ended', dialogueEnded: true, postprocessed: true } as const;
const LEFT = { ...ENDED, phase: 'session_ended_earlier' } as const;
const RUNNING = { phase: 'running' } as const;
const at = (utteranceClass: string) => ({ dialogueStage: stagesOf([utteranceClass]) });

const HELP = 'My manager interrupts me in every meeting and I do not know how to bring it up.';
const FEEDBACK = 'I like the questions, but I wish I could pause a chat and go on in my lunch break.';
const TOPIC = 'Whether I should take the offer from Lisbon or stay with my team.';

/** The last chat of some of the crowd, newest first. Every stage at which a chat can stop is among them. */
// biome-ignore format: one line a chat
export const LAST_CHATS: LastChat[] = [
  { ...ENDED, vote: 'up', feedback: 'Short and to the point. I knew what to do next.', said: [mindset('I have too much on my plate this week.'), activity('Deciding what can wait.'), resolution('I will set my priorities before I open my inbox.'), GOODBYE] },
  { ...LEFT, openTask: true, askHelp: HELP, said: [help(HELP), activity()] },
  { ...RUNNING, teamAnalysisFailure: ['A: NLU Misunderstanding', 'C: User annoyed'], teamAnalysisText: 'Took a shift pattern for a habit.', analyzed: true, said: [mindset('My shifts change every week.'), awareness('That is not what I said.'), activity()] },
  { ...ENDED, openTask: true, askFeedback: FEEDBACK, said: [mindset('I am nervous about my presentation.'), resolution('I will practise the opening twice.'), feedback(FEEDBACK), GOODBYE] },
  { ...RUNNING, timezone: 'Europe/Madrid', said: [mindset('Estoy muy cansada hoy.'), awareness('No entiendo la pregunta.'), activity()] },
  { ...ENDED, vote: 'down', feedback: 'It asked me the same thing as yesterday.', said: [mindset('I keep postponing my thesis.'), activity('You asked me that yesterday.'), resolution('I will write one page.'), GOODBYE] },
  { ...LEFT, teamAnalysisFailure: ['A: Chat too long', 'C: User annoyed'], analyzed: true, vote: 'down', said: [mindset('I slept badly and feel tired.'), awareness('I am no use in the afternoon.'), activity('How many more questions are there?'), resolution()] },
  { ...ENDED, openTask: true, askReflectionTopic: TOPIC, said: [topic(TOPIC), activity('A talk with somebody who has moved abroad.'), resolution('I will decide by the end of the week.'), GOODBYE] },
  { ...RUNNING, connectionError: true, teamAnalysisFailure: ['E: Error Connection'], analyzed: true, said: [mindset('I am stressed about tomorrow.'), awareness()] },
  { ...RUNNING, timezone: 'Europe/London', teamAnalysisFailure: ['B: Stuck at start question'], analyzed: true, said: [mindset()] },
  { ...ENDED, vote: 'up', feedback: 'The breathing tip got me through a hard call.', said: [mindset('I am so stressed that my thoughts keep racing.'), resolution('I will take three slow breaths when I get tense.'), GOODBYE] },
  { ...RUNNING, timezone: 'America/Chicago', said: [mindset('I cannot focus at home.'), awareness('I pick up my phone whenever I see it.'), activity('No idea, honestly.'), resolution()] },

  ...Array.from({ length: 7 }, (): LastChat => ({ ...ENDED, ...at('utter_goodbye') })),
  { ...ENDED, ...at('utter_goodbye'), vote: 'up' },
  { ...ENDED, ...at('utter_goodbye'), vote: 'up' },
  { ...ENDED, channel: 'alexa' },
  { ...LEFT, ...at('utter_ask_awareness') },
  { ...LEFT, ...at('utter_ask_mindset') },
  { ...LEFT },
  { ...RUNNING, ...at('utter_goodbye') },
  { ...RUNNING, ...at('utter_ask_awareness'), timezone: 'America/New_York' },
  { ...RUNNING, ...at('utter_ask_awareness') },
  { ...RUNNING, ...at('utter_ask_mindset'), timezone: 'Australia/Sydney' },
  { ...RUNNING, ...at('utter_ask_mindset') },
  { ...RUNNING },
  { ...RUNNING, connectionError: true },
  { phase: 'session_requested', xpStart: 64 },
  { phase: 'session_requested', xpStart: 25 },
  { phase: 'session_requested', xpStart: 4 },
  { phase: 'created', xpStart: 0 },
  { phase: 'created', xpStart: 4 },
  { phase: 'created', xpStart: 32, postprocessed: true },
  { phase: 'created', xpStart: 18, lastIntentUser: 'request_change_topics' },
  { phase: 'utterance_sent' },
];

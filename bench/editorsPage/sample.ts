/**
 * One record for an editing page and the place where it lies. Its fields cover texts, flags, a
 * number, lists, nested maps, a colour, an empty address and a piece of HTML.
 */
export const SAMPLE_ID = 'editors-sample';
/**
 * Built from the id, so the two cannot drift apart: contents/editors-sample.
 */
export const SAMPLE_PATH = `contents/${SAMPLE_ID}`;

/** The record that the page edits. Whoever opens the page stores it first. */
export const SAMPLE = {
  title: 'The Art of Listening',
  subtitle: 'Hear What Is Not Said',
  active: true,
  public: false,
  votes: 7,
  time: '08:30',
  status: 'active',
  day: 'mon',
  module: 'listening',
  responses: ['Well done!', 'That sounds like a good day.'],
  few: ['option_1', 'withdrawn'],
  many: ['option_1'],
  grouped: ['option_4'],
  days: ['mon', 'holiday'],
  features: { darkmode: true },
  questions: [{ question: 'Who listens to you?', description: 'Name one person.' }],
  custom: { team_OLD: { code: 'OLD' } },
  intro: { Hello: ['Hello!', 'Good to see you.'] },
  color: '#20a5e6',
  url: '',
  text: '<p>Listening is <b>more</b> than waiting for your turn.</p><ul><li>Ask</li><li>Wait</li></ul>',
};

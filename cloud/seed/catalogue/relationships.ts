import { picture } from '../picture';
import { publicProgram } from './publicProgram';

/** The standard program, then those that are listed under it. */
export const RELATIONSHIPS = [
  publicProgram({
    value: 'people',
    text: 'Relationships',
    explanationShort: 'Bring out others’ best',
    definition:
      'Good relationships are built in ordinary moments: a question asked, a promise kept, a hard thing said kindly. Practice them at work and at home.',
    backgroundColor: '#C9524A',
    personalityTraitsTarget: { pR: 90, A: 75, E: 50, O: 25, N: 10 },
    answerQuestionIssueShortTerm: 'Have one real conversation every day.',
    answerQuestionInterest: 'Build stronger relationships at work and at home.',
    answerQuestionIssueLongTerm: 'I am someone people trust and like to grow with.',
    modules: [
      {
        value: 'listening',
        text: 'Listening',
        explanationShort: 'Hear the whole story',
        definition:
          'Most of us listen while preparing our reply. Stay curious a little longer, and say back what you heard before you add your view.',
        categories: ['hard_talks', 'new_leader'],
        sisterQualities: ['coaching', 'trust', 'open_mind'],
        goalSuggestions: [
          'Let people finish before I answer.',
          'Put my phone away in every conversation.',
          'Ask one more question before I give my view.',
        ],
      },
      {
        value: 'coaching',
        text: 'Coaching',
        explanationShort: 'Ask before you advise',
        definition:
          'Advice solves today’s problem; a good question helps someone solve the next one too. Help people think instead of thinking for them.',
        categories: ['new_leader'],
        sisterQualities: ['listening', 'feedback', 'trust'],
        goalSuggestions: [
          'Ask "What have you tried?" before I offer a solution.',
          'Hold one conversation a week about someone’s growth.',
          'Help my team solve problems without me.',
        ],
      },
      {
        value: 'feedback',
        text: 'Feedback',
        explanationShort: 'Say it kindly and clearly',
        definition:
          'Say what you saw and what effect it had, soon and in private. Then ask for the same in return, and just say thank you.',
        asCategory: true,
        categories: ['hard_talks', 'new_leader'],
        sisterQualities: ['listening', 'courage', 'clear_message'],
        goalSuggestions: [
          'Give one piece of specific praise every day.',
          'Raise a concern within two days.',
          'Ask each week for one thing I could do better.',
        ],
      },
      {
        value: 'trust',
        text: 'Trust',
        explanationShort: 'Be someone to count on',
        definition:
          'Trust grows from small promises kept and mistakes admitted. Promise a little less, and say so early when plans change.',
        sisterQualities: ['listening', 'values', 'gratitude'],
        goalSuggestions: [
          'Keep every small promise I make.',
          'Admit it openly when I am wrong.',
          'Reach out to one person I miss each week.',
        ],
      },
    ],
  }),
  publicProgram({
    value: 'new_leader',
    text: 'First-Time Leader',
    explanationShort: 'From doing to leading',
    definition:
      'You were promoted for your own work, and now your job is that of others. Learn to hand over, to coach and to keep a clear head.',
    motherCategory: 'people',
    premium: true,
    backgroundColor: '#B8475F',
    personalityTraitsTarget: { pR: 75, E: 75, pA: 50, C: 50 },
    answerQuestionIssueShortTerm: 'Hand over one task that I still do myself.',
    answerQuestionInterest: 'Become a leader whom people like to work with.',
    answerQuestionIssueLongTerm: 'I lead a team that does great work without me in the room.',
    modules: [
      {
        value: 'delegation',
        text: 'Delegation',
        explanationShort: 'Hand over the outcome',
        definition:
          'Explain what done looks like and why it matters, agree when you will check in, and leave the how to them.',
        sisterQualities: ['coaching', 'trust', 'feedback'],
        goalSuggestions: [
          'Delegate one whole task every week.',
          'Agree on the result instead of the steps.',
          'Resist redoing work that is good enough.',
        ],
        icon: picture('icon-new_leader'),
      },
    ],
  }),
  publicProgram({
    value: 'hard_talks',
    text: 'Difficult Conversations',
    explanationShort: 'Disagree and stay close',
    definition:
      'The talk you keep postponing rarely gets easier. Prepare your first sentence, stay curious about their side and look for a way on together.',
    motherCategory: 'people',
    premium: true,
    backgroundColor: '#BD5A34',
    personalityTraitsTarget: { pR: 90, A: 50, E: 50 },
    answerQuestionIssueShortTerm: 'Have the conversation I keep postponing.',
    answerQuestionInterest: 'Handle conflict calmly and fairly.',
    answerQuestionIssueLongTerm: 'I can talk about anything with the people who matter to me.',
    modules: [
      {
        value: 'conflict',
        text: 'Conflict',
        explanationShort: 'Find the need behind it',
        definition:
          'Behind every fixed position is something the person cares about. Name yours, ask for theirs, and the problem changes shape.',
        sisterQualities: ['listening', 'feedback', 'calm'],
        goalSuggestions: [
          'Address tension while it is still small.',
          'Describe the other side so well that they agree.',
          'Take a breath before I defend myself.',
        ],
        icon: picture('icon-hard_talks'),
      },
    ],
  }),
];

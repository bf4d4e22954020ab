import { picture } from '../picture';
import { publicProgram } from './publicProgram';

/** The standard program, then those that are listed under it. */
export const ACCOMPLISHMENT = [
  publicProgram({
    value: 'communication',
    text: 'Accomplishment',
    explanationShort: 'Turn plans into results',
    definition:
      'Set goals you can picture, win people over to them and keep going through the dull middle. Then take a moment to enjoy what you did.',
    backgroundColor: '#12888A',
    personalityTraitsTarget: { pA: 90, C: 75, E: 50, O: 25, N: 10 },
    answerQuestionIssueShortTerm: 'Take one step toward my main goal every day.',
    answerQuestionInterest: 'Reach an ambitious goal and bring others along.',
    answerQuestionIssueLongTerm: 'I finish what I start and make my voice count.',
    modules: [
      {
        value: 'goal_setting',
        text: 'Goal Setting',
        explanationShort: 'Know what done means',
        definition:
          '"Get fit" is a mood; "run 5 km in May" is a goal. Make yours concrete, name the likely obstacle and plan for it.',
        categories: ['job_search', 'get_started'],
        sisterQualities: ['persistence', 'prioritizing', 'purpose'],
        goalSuggestions: [
          'Turn one wish into a goal with a date.',
          'Review my progress every Friday.',
          'Celebrate each milestone before I chase the next.',
        ],
      },
      {
        value: 'clear_message',
        text: 'Clear Message',
        explanationShort: 'Get to the point',
        definition:
          'Decide what you want people to know or do, and say that first. Everything else is support, and most of it can go.',
        categories: ['stage_ready', 'job_search'],
        sisterQualities: ['listening', 'courage', 'feedback'],
        goalSuggestions: [
          'Put my main point in the first sentence.',
          'End each meeting with who does what by when.',
          'Cut my emails to five sentences.',
        ],
      },
      {
        value: 'persistence',
        text: 'Persistence',
        explanationShort: 'Get through the middle',
        definition:
          'Every project has a stretch where the fun is gone and the end is far. Make progress visible and keep the steps small.',
        categories: ['bounce_back'],
        sisterQualities: ['goal_setting', 'habits', 'optimism'],
        goalSuggestions: [
          'Work on my goal even on low days, if only briefly.',
          'Keep a list of what I have finished.',
          'Complete one abandoned project.',
        ],
      },
      {
        value: 'negotiation',
        text: 'Negotiation',
        explanationShort: 'Ask for what you need',
        definition:
          'Know what you want, what you can give and when you would walk away. Then ask plainly, and let the silence do some work.',
        asCategory: true,
        sisterQualities: ['clear_message', 'courage', 'listening'],
        goalSuggestions: [
          'Ask for what I want without apologizing.',
          'Prepare my next salary talk in writing.',
          'Look for an outcome that both sides can like.',
        ],
      },
    ],
  }),
  publicProgram({
    value: 'stage_ready',
    text: 'Speak with Confidence',
    explanationShort: 'Be heard in any room',
    definition:
      'Five colleagues or five hundred strangers: shape one clear idea, rehearse it out loud and let your nerves work for you.',
    motherCategory: 'communication',
    premium: true,
    backgroundColor: '#0F7B8F',
    personalityTraitsTarget: { E: 90, pA: 75, pP: 50 },
    answerQuestionIssueShortTerm: 'Give my next talk without reading from slides.',
    answerQuestionInterest: 'Feel at ease when I speak to a group.',
    answerQuestionIssueLongTerm: 'I share my ideas in a way that moves people.',
    modules: [
      {
        value: 'presenting',
        text: 'Presenting',
        explanationShort: 'One idea, well told',
        definition:
          'People remember one point and one story. Choose both, learn your first sentence by heart and pause more than feels natural.',
        sisterQualities: ['clear_message', 'courage', 'calm'],
        goalSuggestions: [
          'Rehearse every talk out loud twice.',
          'Open with a story instead of an agenda.',
          'Volunteer to present once a month.',
        ],
        icon: picture('icon-stage_ready'),
      },
    ],
  }),
  publicProgram({
    value: 'job_search',
    text: 'Land the Job',
    explanationShort: 'Search with a plan',
    definition:
      'A job search is a job without colleagues. Give it a rhythm, tell your story well and keep your spirits up between the replies.',
    motherCategory: 'communication',
    premium: false,
    backgroundColor: '#1C8566',
    personalityTraitsTarget: { pA: 90, C: 75, E: 50 },
    answerQuestionIssueShortTerm: 'Send three well-aimed applications a week.',
    answerQuestionInterest: 'Show up to interviews as my best self.',
    answerQuestionIssueLongTerm: 'I have a job in which I can show what I can do.',
    modules: [
      {
        value: 'interviews',
        text: 'Interviews',
        explanationShort: 'Tell your story',
        definition:
          'Prepare a few true stories: the situation, what you did, what changed. They answer almost any question you will be asked.',
        sisterQualities: ['strengths', 'clear_message', 'optimism'],
        goalSuggestions: [
          'Prepare five stories that show my strengths.',
          'Practice one interview with a friend.',
          'Ask for feedback after every rejection.',
        ],
        icon: picture('icon-job_search'),
      },
    ],
  }),
];

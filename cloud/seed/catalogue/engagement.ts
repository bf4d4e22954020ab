import { picture } from '../picture';
import { publicProgram } from './publicProgram';

/** The standard program, then those that are listed under it. */
export const ENGAGEMENT = [
  publicProgram({
    value: 'priority',
    text: 'Engagement',
    explanationShort: 'Do what matters most',
    definition:
      'Busy is easy. Choose the few things that deserve your best hours, give them your whole attention and end the day knowing what you moved forward.',
    backgroundColor: '#1B7FB5',
    personalityTraitsTarget: { pE: 90, C: 75, pA: 50, O: 25, N: 10 },
    answerQuestionIssueShortTerm: 'Finish one important thing a day before the small stuff.',
    answerQuestionInterest: 'Work with more focus and fewer distractions.',
    answerQuestionIssueLongTerm: 'I spend my best hours on work that matters to me.',
    modules: [
      {
        value: 'focus',
        url: picture('scene-morning'),
        text: 'Focus',
        explanationShort: 'One thing at a time',
        definition:
          'Every switch of task costs you a little of the day. Choose one thing, clear away what interrupts it and stay until it has moved.',
        categories: ['deep_work', 'get_started', 'digital_balance', 'learn_well'],
        sisterQualities: ['prioritizing', 'habits', 'open_mind'],
        goalSuggestions: [
          'Give my most important task 45 quiet minutes every day.',
          'Check messages at set times only.',
          'Finish one thing before I start the next.',
        ],
      },
      {
        value: 'prioritizing',
        text: 'Prioritizing',
        explanationShort: 'Choose what comes first',
        definition:
          'The urgent shouts and the important waits. Decide each morning what would make the day count, and what can be left undone.',
        categories: ['deep_work', 'new_leader'],
        sisterQualities: ['focus', 'boundaries', 'decisions'],
        goalSuggestions: [
          'Pick my top task before I open my inbox.',
          'Drop or hand over one task every week.',
          'Plan my week in 15 minutes on Monday.',
        ],
      },
      {
        value: 'habits',
        text: 'Habits',
        explanationShort: 'Small steps that stick',
        definition:
          'Willpower comes and goes. Tie a two-minute action to something you already do, and let repetition carry it from there.',
        asCategory: true,
        categories: ['get_started', 'sleep_well', 'digital_balance', 'learn_well'],
        sisterQualities: ['focus', 'persistence', 'movement'],
        goalSuggestions: [
          'Keep one tiny habit going for 30 days.',
          'Never skip my routine two days in a row.',
          'Make my worst habit harder to start.',
        ],
      },
      {
        value: 'strengths',
        text: 'Strengths',
        explanationShort: 'Use what you do best',
        definition:
          'Some tasks leave you with more energy than you started with. Find out which, and arrange to do more of them.',
        categories: ['career_compass', 'job_search', 'inner_critic'],
        sisterQualities: ['purpose', 'focus', 'courage'],
        goalSuggestions: [
          'Use one of my strengths on purpose every day.',
          'Ask three people when they have seen me at my best.',
          'Shape my role around what gives me energy.',
        ],
      },
    ],
  }),
  publicProgram({
    value: 'deep_work',
    text: 'Deep Focus',
    explanationShort: 'Protect your best hours',
    definition:
      'Hard problems need long, quiet stretches. Build them into your week and defend them kindly against everything else.',
    motherCategory: 'priority',
    premium: true,
    backgroundColor: '#2563A8',
    personalityTraitsTarget: { pE: 90, C: 90, pA: 50 },
    answerQuestionIssueShortTerm: 'Protect three long focus blocks every week.',
    answerQuestionInterest: 'Get absorbed in demanding work again.',
    answerQuestionIssueLongTerm: 'I do work that I am proud of, without rushing.',
    modules: [
      {
        value: 'time_blocks',
        text: 'Time Blocks',
        explanationShort: 'Give work a place',
        definition:
          'A task on a list is a wish; a task in the calendar is a plan. Book time for it as you would for a person you respect.',
        sisterQualities: ['focus', 'prioritizing', 'boundaries'],
        goalSuggestions: [
          'Book tomorrow’s focus time before I finish today.',
          'Keep one morning a week free of meetings.',
          'Leave a fifth of my day unplanned.',
        ],
        icon: picture('icon-deep_work'),
      },
    ],
  }),
  publicProgram({
    value: 'get_started',
    text: 'Stop Putting It Off',
    explanationShort: 'Make starting easy',
    definition:
      'We put off feelings more than tasks: boredom, doubt, not knowing how. Shrink the first step until it is easier to do than to dread.',
    motherCategory: 'priority',
    premium: false,
    backgroundColor: '#177E9C',
    personalityTraitsTarget: { C: 90, pE: 75, pA: 50 },
    answerQuestionIssueShortTerm: 'Start the task I have been avoiding.',
    answerQuestionInterest: 'Begin early instead of at the last minute.',
    answerQuestionIssueLongTerm: 'I start things when I mean to and enjoy my time off.',
    modules: [
      {
        value: 'first_step',
        text: 'The First Step',
        explanationShort: 'Just five minutes',
        definition:
          'Open the file. Write one bad sentence. Agree with yourself that you may stop after five minutes, and see what happens.',
        sisterQualities: ['focus', 'habits', 'self_compassion'],
        goalSuggestions: [
          'Give a dreaded task five minutes every morning.',
          'Write down the very next action for each project.',
          'Finish one thing a day before its deadline.',
        ],
        icon: picture('icon-get_started'),
      },
    ],
  }),
];

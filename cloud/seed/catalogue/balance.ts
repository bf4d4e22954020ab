import { picture } from '../picture';
import { publicProgram } from './publicProgram';

/** The standard program, then those that are listed under it. */
export const BALANCE = [
  publicProgram({
    value: 'balance',
    text: 'Life-Balance',
    explanationShort: 'Keep your energy up',
    definition:
      'You can do a lot, but not all the time. Learn to rest before you must, to say no without guilt and to look after the body that carries you.',
    backgroundColor: '#4A8C3F',
    personalityTraitsTarget: { pV: 90, pP: 50, C: 25, A: 25, N: 10 },
    answerQuestionIssueShortTerm: 'Take a real break every day and finish on time.',
    answerQuestionInterest: 'Feel less stressed and more rested.',
    answerQuestionIssueLongTerm: 'I have energy for my work and for the people I love.',
    modules: [
      {
        value: 'recovery',
        text: 'Recovery',
        explanationShort: 'Rest before you must',
        definition:
          'Scrolling is not a break. Find out what really refills you, in five minutes and in a weekend, and plan it like anything else that matters.',
        categories: ['sleep_well', 'digital_balance', 'deep_work'],
        sisterQualities: ['boundaries', 'calm', 'movement'],
        goalSuggestions: [
          'Eat lunch away from my desk.',
          'Keep one day a week free of work.',
          'Take five minutes off after every hour of focus.',
        ],
      },
      {
        value: 'boundaries',
        text: 'Boundaries',
        explanationShort: 'Say no without guilt',
        definition:
          'Each yes is a no to something else. Decide where your limits are before someone asks, and state them in a friendly sentence.',
        categories: ['deep_work', 'digital_balance'],
        sisterQualities: ['recovery', 'prioritizing', 'values'],
        goalSuggestions: [
          'Finish work at the time I planned.',
          'Say "Let me check" before I say yes.',
          'Keep work messages out of my evenings.',
        ],
      },
      {
        value: 'calm',
        text: 'Calm',
        explanationShort: 'Steady under pressure',
        definition:
          'Stress shows in the body first. Learn your early signs, breathe out slowly and give yourself a moment before you respond.',
        asCategory: true,
        categories: ['sleep_well', 'stage_ready'],
        sisterQualities: ['recovery', 'self_compassion', 'focus'],
        goalSuggestions: [
          'Take three slow breaths before difficult moments.',
          'Sit quietly for five minutes every morning.',
          'Write worries down instead of carrying them around.',
        ],
      },
      {
        value: 'movement',
        text: 'Movement',
        explanationShort: 'A little, every day',
        definition:
          'Ten minutes of walking can change an afternoon. Pick movement that you enjoy and make it the easy choice.',
        sisterQualities: ['habits', 'recovery', 'calm'],
        goalSuggestions: [
          'Walk outside for 20 minutes a day.',
          'Take one call a day on my feet.',
          'Find a sport that I look forward to.',
        ],
      },
    ],
  }),
  publicProgram({
    value: 'sleep_well',
    text: 'Restful Nights',
    explanationShort: 'Let the day end',
    definition:
      'A good night begins in the evening. Close the day on paper, dim the lights and give your mind a clear signal that it is off duty.',
    motherCategory: 'balance',
    premium: true,
    backgroundColor: '#41568F',
    personalityTraitsTarget: { pV: 90, C: 50, N: 10 },
    answerQuestionIssueShortTerm: 'Go to bed at the same time on weeknights.',
    answerQuestionInterest: 'Switch off in the evening and wake up rested.',
    answerQuestionIssueLongTerm: 'I sleep well and start my days with energy.',
    modules: [
      {
        value: 'evening_routine',
        text: 'Evening Routine',
        explanationShort: 'Wind down on purpose',
        definition:
          'The same few quiet steps in the same order each night: note what is open, put the screens away, do something slow.',
        sisterQualities: ['calm', 'recovery', 'gratitude'],
        goalSuggestions: [
          'Put screens away 30 minutes before bed.',
          'Write tomorrow’s list before dinner.',
          'Get up at the same time every day.',
        ],
        icon: picture('icon-sleep_well'),
      },
    ],
  }),
  publicProgram({
    value: 'digital_balance',
    text: 'Digital Balance',
    explanationShort: 'Look up more often',
    definition:
      'Your phone is built to be picked up. Decide what you want from it, switch off the rest and get some hours back.',
    motherCategory: 'balance',
    premium: false,
    backgroundColor: '#3A8760',
    personalityTraitsTarget: { pV: 75, pE: 75, C: 50 },
    answerQuestionIssueShortTerm: 'Cut my screen time by an hour a day.',
    answerQuestionInterest: 'Use my phone on purpose, not out of habit.',
    answerQuestionIssueLongTerm: 'I am present where I am and with whom I am.',
    modules: [
      {
        value: 'unplugging',
        text: 'Unplugging',
        explanationShort: 'Make room offline',
        definition:
          'Distance beats discipline. Give your phone a place in another room, and have something better within reach.',
        sisterQualities: ['boundaries', 'habits', 'focus'],
        goalSuggestions: [
          'Charge my phone outside the bedroom.',
          'Keep meals free of screens.',
          'Spend half a day offline each weekend.',
        ],
        icon: picture('icon-digital_balance'),
      },
    ],
  }),
];

import { picture } from '../picture';
import { publicProgram } from './publicProgram';

/** The standard program, then those that are listed under it. */
export const MEANING = [
  publicProgram({
    value: 'clarity',
    text: 'Meaning',
    explanationShort: 'Know what you stand for',
    definition:
      'When you know what matters to you, decisions get lighter. Explore your values, question your assumptions and connect your days to something bigger.',
    backgroundColor: '#6A5CC2',
    personalityTraitsTarget: { pM: 90, O: 75, C: 25, A: 25, N: 10 },
    answerQuestionIssueShortTerm: 'Name my three most important values.',
    answerQuestionInterest: 'Find a direction that feels like my own.',
    answerQuestionIssueLongTerm: 'I live by my values and know why my work matters.',
    modules: [
      {
        value: 'values',
        text: 'Values',
        explanationShort: 'Find your compass',
        definition:
          'What makes you proud, and what makes you angry? Both point to your values. Put them into words and check your week against them.',
        categories: ['career_compass'],
        sisterQualities: ['purpose', 'decisions', 'boundaries'],
        goalSuggestions: [
          'Make one choice a day that reflects my values.',
          'Give more time to what I say matters most.',
          'Say no when something goes against my values.',
        ],
      },
      {
        value: 'open_mind',
        text: 'Open Mind',
        explanationShort: 'See it another way',
        definition:
          'Your first explanation is only one of several. Get curious about views that differ from yours and enjoy changing your mind.',
        categories: ['learn_well', 'hard_talks'],
        sisterQualities: ['listening', 'optimism', 'focus'],
        goalSuggestions: [
          'Ask "What might I be missing?" once a day.',
          'Talk to someone who sees things differently.',
          'Try one new thing every week.',
        ],
      },
      {
        value: 'purpose',
        text: 'Purpose',
        explanationShort: 'Remember who it is for',
        definition:
          'Purpose is seldom found in one big moment. It grows when you see who is better off because of what you did today.',
        categories: ['career_compass'],
        sisterQualities: ['values', 'strengths', 'goal_setting'],
        goalSuggestions: [
          'Put into one sentence why my work matters.',
          'Give an hour a week to a cause I care about.',
          'Notice each day whom I have helped.',
        ],
      },
      {
        value: 'decisions',
        text: 'Decisions',
        explanationShort: 'Choose and move on',
        definition:
          'Most choices can be undone, so make those quickly. For the few that cannot, slow down and ask what you will care about in a year.',
        asCategory: true,
        categories: ['career_compass'],
        sisterQualities: ['values', 'prioritizing', 'courage'],
        goalSuggestions: [
          'Make small decisions in under two minutes.',
          'Set a date for the decision I keep postponing.',
          'Stop reopening choices I have already made.',
        ],
      },
    ],
  }),
  publicProgram({
    value: 'career_compass',
    text: 'Career Compass',
    explanationShort: 'Find your next chapter',
    definition:
      'You cannot think your way into a new career, but you can test your way there. Start from your strengths and run small experiments.',
    motherCategory: 'clarity',
    premium: true,
    backgroundColor: '#5457B3',
    personalityTraitsTarget: { pM: 90, O: 75, pA: 50 },
    answerQuestionIssueShortTerm: 'Talk to three people whose work interests me.',
    answerQuestionInterest: 'Work out my next career step.',
    answerQuestionIssueLongTerm: 'I do work that fits who I am.',
    modules: [
      {
        value: 'career_options',
        text: 'Career Options',
        explanationShort: 'Try before you leap',
        definition:
          'Sketch three different futures, then find the cheapest way to taste each: a conversation, a side project, a day of shadowing.',
        sisterQualities: ['values', 'strengths', 'decisions'],
        goalSuggestions: [
          'Sketch three versions of my next five years.',
          'Run one small career experiment a month.',
          'Meet someone new in my field every other week.',
        ],
        icon: picture('icon-career_compass'),
      },
    ],
  }),
  publicProgram({
    value: 'learn_well',
    text: 'Keep Learning',
    explanationShort: 'Stay a beginner',
    definition:
      'For exams, a new job or the joy of it: learn in short sessions, test yourself often and follow the questions that will not leave you alone.',
    motherCategory: 'clarity',
    premium: false,
    backgroundColor: '#8656B0',
    personalityTraitsTarget: { O: 90, pM: 50, pE: 75 },
    answerQuestionIssueShortTerm: 'Study for 20 focused minutes a day.',
    answerQuestionInterest: 'Learn a skill I have always wanted to have.',
    answerQuestionIssueLongTerm: 'I keep growing, and I enjoy being a beginner.',
    modules: [
      {
        value: 'curiosity',
        text: 'Curiosity',
        explanationShort: 'Follow your questions',
        definition:
          'Begin with a question you really have. Look for the answer, close the book and explain it in your own words.',
        sisterQualities: ['open_mind', 'focus', 'habits'],
        goalSuggestions: [
          'Write down one thing I learned each day.',
          'Explain a new idea to someone every week.',
          'Ask the question I am afraid is too simple.',
        ],
        icon: picture('icon-learn_well'),
      },
    ],
  }),
];

import type { PageButton } from '@/core/data/records/onboardingPage';
import { picture } from '../picture';
import { type Page, pageSeries } from './pageSeries';

// The bot says these before the sign-up, and the carousel shows them after it, without answer buttons.
const WELCOME = pageSeries('welcomePages', [
  {
    id: 'Welcome',
    h1: 'Welcome',
    h2: 'A little coaching, every day',
    h3: 'Hi, I am your AI coach. Good to meet you!',
    h4: 'In the morning I help you choose what matters today.',
    h5: 'In the evening we look at how it went. Five minutes is all it takes.',
    imageMain: picture('scene-chat'),
  },
  {
    id: 'Private',
    h1: 'Your space',
    h2: 'Room to think out loud',
    h3: 'There are no right answers here, only yours.',
    h4: 'What you write becomes your journal. Other users cannot see it.',
    h5: 'If you work with a coach, you decide whether they may read along.',
    imageMain: picture('scene-journal'),
  },
  {
    id: 'Personalized',
    h1: 'Made for you',
    h2: 'Questions that fit your life',
    h3: 'Exam week is not the same as leading a team.',
    h4: 'Tell me where you are in life, and I will ask better questions.',
    h5: 'Between jobs? That is “Available”. You can change it at any time.',
    imageMain: picture('scene-career_compass'),
    buttonConfirm1: 'Student',
    buttonConfirm2: 'Available',
    buttonConfirm3: 'Professional',
    buttonConfirm4: 'Executive',
  },
]);

const group = (value: string, title: string): PageButton => ({
  active: true,
  feature: 'BUTTONSTATE',
  value,
  title,
});

const WHAT_NEXT: Page = {
  h1: 'You are all set',
  h2: 'One small step is enough for today',
  h3: 'Your coaching plan is ready, and you can change it whenever you like.',
  h4: 'Shall we have our first chat?',
  features: ['chat'],
  buttons: [
    {
      active: true,
      feature: 'ROUTINE',
      title: 'Yes, let’s talk',
      text: 'It takes about five minutes',
      button: 'Start',
    },
    {
      active: true,
      feature: 'TUTORIAL',
      title: 'Show me around',
      text: 'A short guide to the app',
      button: 'Open',
    },
    // The word "busy" selects the tile's picture.
    {
      active: true,
      feature: 'HOME',
      title: 'I am busy right now',
      text: 'Take me to my plan',
      button: 'Later',
    },
  ],
};

const FUTURE_SELF = pageSeries('futureSelf', [
  {
    h1: 'Hello, {{username}}',
    h2: 'Let’s find your starting point',
    h3: 'Picture yourself a year from now, after a really good year.',
    h4: 'What has changed the most?',
    features: ['chooseGroup'],
    buttons: [
      group('people', 'How I am with people'),
      group('tasks', 'How I get things done'),
      group('ideas', 'How I think and learn'),
      group('lifestyle', 'How I live and feel'),
    ],
  },
  {
    h1: 'Your future self',
    h2: 'Who would you like to become?',
    h3: 'That is a good place to start.',
    h4: 'Pick the one that makes you think "I would like that".',
    features: ['chooseSelf'],
  },
  {
    h1: 'Your coaching plan',
    h2: 'A few skills, one day at a time',
    h3: 'Nobody gets there in one leap.',
    h4: 'We will practice a few skills, which I call modules.',
    features: ['quality'],
  },
  WHAT_NEXT,
]);

const QUICK = pageSeries('onboardQuick', [
  {
    h1: 'Hello, {{username}}',
    h2: 'Choose your program',
    h3: 'A program gives our chats a theme for the next few weeks.',
    h4: 'Which one would help you most right now?',
    features: ['chooseGroup'],
  },
  WHAT_NEXT,
]);

const GOAL_SUGGESTIONS = pageSeries('goalSuggestions', [
  { text: 'I spend my time on what matters to me.' },
  { text: 'I stay calm and kind when things get hard.' },
  { text: 'I am someone people can count on.' },
  { text: 'I end most days with energy to spare.' },
]);

export const ONBOARDING_PAGES = [...WELCOME, ...FUTURE_SELF, ...QUICK, ...GOAL_SUGGESTIONS];

import type { PageButton } from '@/core/data/records/onboardingPage';
import { picture } from '../picture';
import { pageSeries } from './pageSeries';

// The bot says these before the sign-up, and the carousel shows them after it, without answer buttons.
const WELCOME = pageSeries('welcomePages', [
  {
    id: 'Welcome',
    h1: 'Welcome',
    h2: 'A little coaching, every day',
    h3: 'Hi, I am your AI coach. Good to meet you!',
    h4: 'In the morning I help you choose what matters today.',
    h5: 'In the evening we look at how it went. Five minutes is enough.',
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
    h4: 'Where are you in life? If you are between jobs, that is “Available”.',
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

// People come back to these pages to change their future self, so none speaks of a first time. The modules come
// last: on any other page "I am ready" would go into the journal as "I want to start with I am ready".
const FUTURE_SELF = pageSeries('futureSelf', [
  {
    h1: 'Hello, {{username}}',
    h2: 'Where would you like to go?',
    h3: 'Picture yourself after a really good year.',
    h4: 'What has changed the most?',
    features: ['chooseGroup'],
    // The journal quotes the value, so each title begins with it.
    buttons: [
      group('people', 'People: how I connect'),
      group('tasks', 'Tasks: how I get things done'),
      group('ideas', 'Ideas: how I think and learn'),
      group('lifestyle', 'Lifestyle: how I live and feel'),
    ],
  },
  {
    h1: 'Your future self',
    h2: 'Who would you like to become?',
    h3: 'That is a direction worth taking.',
    h4: 'Pick the one you like best. You can change it later.',
    features: ['chooseSelf'],
  },
  {
    h1: 'Your coaching plan',
    h2: 'A few skills, one day at a time',
    h3: 'We get there by practicing a few skills, which I call modules.',
    features: ['quality'],
  },
]);

/** The journal quotes title and text in one line, so each is a sentence in the person's own voice. */
const nextStep = (
  feature: PageButton['feature'],
  title: string,
  text: string,
  button: string,
): PageButton => ({
  active: true,
  feature,
  title,
  text,
  button,
});

const QUICK = pageSeries('onboardQuick', [
  {
    h1: 'Hello, {{username}}',
    h2: 'Choose your program',
    h3: 'A program gives our chats a theme. Which one would help you most?',
    h4: 'Not sure? “Skip” below the list keeps your current plan.',
    features: ['chooseGroup'],
  },
  {
    h1: 'You are all set',
    h2: 'You can change your plan at any time',
    // Short, since the typing of this last page cannot be skipped.
    h3: 'Shall we talk?',
    features: ['chat'],
    buttons: [
      nextStep('ROUTINE', 'Yes, let’s talk.', 'I have five minutes.', 'Start'),
      nextStep('TUTORIAL', 'Show me around.', 'I would like a short guide.', 'Open'),
      // The word "busy" selects the tile's picture.
      nextStep('HOME', 'I am busy right now.', 'Take me to my plan.', 'Later'),
    ],
  },
]);

const GOAL_SUGGESTIONS = pageSeries('goalSuggestions', [
  { text: 'I spend my time on what matters to me.' },
  { text: 'I stay calm and kind when things get hard.' },
  { text: 'I am someone people can count on.' },
  { text: 'I end most days with energy to spare.' },
]);

export const ONBOARDING_PAGES = [...WELCOME, ...FUTURE_SELF, ...QUICK, ...GOAL_SUGGESTIONS];

/*
 * Builds the pages of the in-app guide, tab by tab. Each call of tutorial stamps a tab's heading,
 * badge family and edition on its pages, and the spreads join the tabs into one flat list.
 * pageSeries then numbers that list in a single run and adds the category, the active flag, a
 * title and a creation time. The place of a page in this code is therefore its place in the guide,
 * and moving a tab renumbers the pages between its old and its new place.
 */
import { DEMO_PROJECT } from '@/core/demoProject';
import { picture } from '../picture';
import { type Page, pageSeries } from './pageSeries';

/** One tab of the guide. A screen's help button opens the first tab of its family. */
function tutorial(h1: string, badgeFamily: string, pages: Page[], edition = 'default'): Page[] {
  // The tab's fields come after the page's own, so a page cannot carry a different heading, family
  // or edition than its tab. The pages of a tab are tied together only by these repeated values,
  // as no record exists for the tab itself. The edition is wrapped in a list because the field is
  // called programs and holds several codes. Tabs that leave it out get ['default'], and the
  // result is a new object each time, so the literals passed in stay as they are.
  return pages.map((page) => ({ ...page, h1, badgeFamily, programs: [edition] }));
}

/**
 * The count runs on across tabs in engagementCounter: Getting Started takes 1 to 3, AI Coach 4 to
 * 6, Coaching Plan 7 and 8, and the Northlight page at the end takes 22. That page shares the
 * family 'total' with Getting Started and differs by its edition, so its place at the end keeps
 * Getting Started first in the family. Titles come from h2, which every page sets. A page with a
 * button also names its buttonLandingPage, which must be a key of ROUTES. Figures in the texts,
 * such as 200 XP or four chats, are plain prose and do not follow the app's settings.
 */
export const TUTORIALS = pageSeries('tutorial', [
  ...tutorial('Getting Started', 'total', [
    {
      h2: 'Two short chats a day',
      h3: 'Welcome, {{username}}. Here is the whole idea.',
      h4: 'In the morning you choose one thing that matters. In the evening you look at how it went.',
      imageMain: picture('scene-chat'),
      h6: 'Small steps add up when you notice them.',
    },
    {
      h2: 'Find your moment',
      h3: 'A habit needs a place in your day.',
      h4: 'Try the morning chat with your first coffee and the evening chat when you close the laptop.',
      imageMain: picture('scene-habits'),
      h6: 'Missed a day? There is nothing to catch up on. Just come back.',
    },
    {
      h2: 'Try it now',
      h3: 'Five minutes, and no wrong answers.',
      h4: 'Your coach asks, you answer in your own words. One honest sentence is plenty.',
      imageMain: picture('scene-morning'),
      button: 'Start a chat',
      buttonLandingPage: 'ROUTINE',
    },
  ]),
  ...tutorial('AI Coach', 'chat', [
    {
      h2: 'The morning chat',
      h3: 'Decide what today is about.',
      h4: 'Name one thing that you want to do, what might get in the way, and your first step.',
      imageMain: picture('scene-morning'),
      h6: 'The more concrete, the better: "Call Ana at ten" beats "be more proactive".',
    },
    {
      h2: 'The evening chat',
      h3: 'Keep what the day taught you.',
      h4: 'What went well, what was hard, and what will you try tomorrow? Then let the day go.',
      imageMain: picture('scene-sleep_well'),
    },
    {
      h2: 'What your coach is not',
      h3: 'Good at questions, but no therapist.',
      h4: 'Your AI coach helps you reflect and can misunderstand you. If you are in distress, please talk to a doctor, a helpline or someone you trust.',
      imageMain: picture('scene-people'),
    },
  ]),
  ...tutorial('Coaching Plan', 'path', [
    {
      h2: 'Programs and modules',
      h3: 'A program is a theme. A module is a skill.',
      h4: 'Your main module steers the questions in your chats. The others in your plan add variety.',
      imageMain: picture('scene-career_compass'),
    },
    {
      h2: 'Stay or switch',
      h3: 'Give a module about two weeks.',
      h4: 'That is long enough to see a change. If life brings up something more pressing, switch: your progress is kept.',
      imageMain: picture('scene-decisions'),
      button: 'See my plan',
      buttonLandingPage: 'PROGRAM',
    },
  ]),
  ...tutorial('Missions', 'mission', [
    {
      h2: 'Daily challenges',
      h3: 'A few small tasks keep you moving.',
      h4: 'Chat with your coach, read a tip, check on a goal, share an idea. Each turns green once it is done, and earns you XP.',
      imageMain: picture('scene-priority'),
      h6: 'You start with the chat. More challenges join as you go.',
    },
    {
      h2: 'Your first four chats',
      h3: 'Two days, and your coach knows you.',
      h4: 'The agenda on your home screen counts them. After the fourth you get a first analysis of what moves you.',
      imageMain: picture('scene-get_started'),
      button: 'Start a chat',
      buttonLandingPage: 'ROUTINE',
    },
  ]),
  ...tutorial('Goals', 'followup', [
    {
      h2: 'Your vision',
      h3: 'One sentence to steer by.',
      h4: 'Write it as if it were already true, such as "I am home in time for dinner". Rewrite it as you learn more.',
      imageMain: picture('scene-communication'),
    },
    {
      h2: 'Goals and journal',
      h3: 'Your own words, kept for you.',
      h4: 'What you set out to do in a chat becomes a goal that you can come back to and tick off. Your answers form your journal.',
      imageMain: picture('scene-journal'),
      button: 'Open my goals',
      buttonLandingPage: 'JOURNAL',
    },
  ]),
  ...tutorial('Learning', 'content', [
    {
      h2: 'Read a little, try a lot',
      h3: 'Each tip ends in something to do.',
      h4: 'Pick one action and try it today. Bookmark the tips that you want to see again.',
      imageMain: picture('scene-learn_well'),
      button: 'Browse the modules',
      buttonLandingPage: 'CONTENT',
    },
  ]),
  ...tutorial('Insights', 'insights', [
    {
      h2: 'Points and levels',
      h3: 'XP show that you showed up.',
      h4: 'You earn them by chatting, reading and working on goals. At 200 XP a module is complete.',
      imageMain: picture('scene-insights'),
    },
    {
      h2: 'See your patterns',
      h3: 'A week tells you more than a day.',
      h4: 'After a few chats, your insights show which topics lift you up and which keep weighing on you.',
      imageMain: picture('scene-clarity'),
      button: 'Open my insights',
      buttonLandingPage: 'STATS',
    },
  ]),
  ...tutorial('Assessments', 'assessments', [
    {
      h2: 'Know where you stand',
      h3: 'A snapshot, not a verdict.',
      h4: 'Answer quickly, as you are and not as you would like to be. The result suggests programs that suit you.',
      imageMain: picture('scene-inner_critic'),
      h6: 'Repeat it in a few months and see what has moved.',
    },
  ]),
  ...tutorial('Community', 'social', [
    {
      h2: 'Learn from each other',
      h3: 'What worked for you may help someone else.',
      h4: 'Comment on a tip and read what others have tried. Comments are public; your chats are not.',
      imageMain: picture('scene-feedback'),
      button: 'Join the discussion',
      buttonLandingPage: 'MESSAGES',
    },
  ]),
  ...tutorial('Settings', 'settings', [
    {
      h2: 'Make it yours',
      h3: 'Reminders, voice and dark mode.',
      h4: 'Choose how often you would like a nudge, and at what time. Once a day is plenty to begin with.',
      imageMain: picture('scene-digital_balance'),
      button: 'Open my settings',
      buttonLandingPage: 'PROFILE',
    },
    {
      h2: 'Working with a coach',
      h3: 'One code connects you.',
      h4: 'Add your Coach-Code in the settings. Your coach then sees your profile and plan, and your chats only if you turn on "Share AI Chats".',
      imageMain: picture('scene-new_leader'),
    },
  ]),
  ...tutorial('For Coaches', 'teams', [
    {
      h2: 'Set up a team',
      h3: 'Every team has its own code.',
      h4: 'Choose the module that your clients start with, then share the code. Whoever signs up with it joins your team.',
      imageMain: picture('scene-new_leader'),
    },
    {
      h2: 'Between sessions',
      h3: 'See who is moving and who is stuck.',
      h4: 'Follow each client’s plan and activity, and send a message when it helps. Their chats stay private unless they share them.',
      imageMain: picture('scene-insights'),
    },
  ]),
  ...tutorial(
    'Northlight',
    'total',
    [
      {
        h2: 'Between our sessions',
        h3: 'A note from Freya',
        h4: 'Take one module a week, in order. Before we meet, read your journal and bring the one moment that stayed with you.',
        imageMain: picture('scene-steady_lead'),
      },
    ],
    DEMO_PROJECT.brandedEditions.northlight.code,
  ),
]);

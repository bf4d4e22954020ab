import { EVENING, HIGH, LOW, lines, MORNING } from './line';

const CHECK_IN = 'A quick check-in helps you notice patterns over the weeks.';
const CAUSES = 'Moods have causes. Once you can name one, you can do something with it.';
const DETAIL = 'The first answer is the headline. The useful part is usually in the second sentence.';
const NOTICE = 'Change begins with noticing what you do now, without judging it.';
const ONE_MOMENT = 'An intention that is tied to a real moment is much easier to act on.';
const LOOK_BACK = 'Experience only teaches when you take a second look at it.';
const OBSTACLE = 'People who expect an obstacle and plan for it follow through more often.';
const FIRST_STEP = 'Starting is the hardest part, so make the start as small as you can.';
const LESSON = 'One small adjustment is worth more than a long list of regrets.';
const REPEAT = 'If you know why something went well, you can make it happen again.';
const COMMIT = 'Begin with "I will" and keep it small enough for a bad day. It becomes one of your goals.';
const STEP_BACK = 'A bigger question now and then shows whether your days point the right way.';
const TRY_IT = 'Advice is only a guess until you have tried it in your own life.';

/** The questions that suit every module. */
export const QUESTIONS = [
  ...lines(
    'utter_ask_energy_level',
    MORNING,
    ['How is your energy right now?', CHECK_IN],
    ['How are you feeling as this day gets going?', CHECK_IN],
    ['How full is your battery today?', CHECK_IN],
    ['Before anything else: how are you today?', CHECK_IN],
  ),
  ...lines(
    'utter_ask_satisfaction_level',
    EVENING,
    ['How was your day?', CHECK_IN],
    ['How satisfied are you with today?', CHECK_IN],
    ['Looking back, how did today feel?', CHECK_IN],
    ['All in all, what kind of day was it?', CHECK_IN],
  ),
  ...lines(
    'utter_ask_assessment',
    {},
    ['How would you rate yourself on “{module}” these days?', CHECK_IN],
    ['How are things going with what you are working on?', CHECK_IN],
  ),
  ...lines(
    'utter_ask_progress',
    EVENING,
    ['How far did you get with what you planned for today?', CHECK_IN],
    ['How much progress did you make on your main goal?', CHECK_IN],
  ),

  ...lines(
    'utter_ask_mindset',
    MORNING,
    [
      'What is on your mind as you start the day?',
      CAUSES,
      'I have a full day of meetings',
      'I am thinking about my family',
    ],
    ['What is shaping your mood today?', CAUSES, 'I slept well for a change', 'I have a deadline coming up'],
    [
      'What kind of day lies ahead of you?',
      CAUSES,
      'It is a quiet one for once',
      'It is packed from start to finish',
    ],
  ),
  ...lines(
    'utter_ask_mindset',
    { ...MORNING, ...LOW },
    ['What is weighing on you most?', CAUSES, 'I slept badly last night', 'I have too much on my plate'],
    ['What is taking your energy right now?', CAUSES, 'I am worried about work', 'I had an argument at home'],
  ),
  ...lines(
    'utter_ask_mindset',
    { ...MORNING, ...HIGH },
    [
      'What has put you in this good mood?',
      CAUSES,
      'I slept well and feel rested',
      'I had a lovely start with my family',
    ],
    [
      'What are you looking forward to today?',
      CAUSES,
      'I am excited to see a friend',
      'I have time for work that I love',
    ],
  ),
  ...lines(
    'utter_ask_mindset',
    EVENING,
    [
      'Which moment of today has stayed with you?',
      CAUSES,
      'A conversation with a colleague',
      'A quiet walk on my way home',
    ],
    [
      'What took up most of your day?',
      CAUSES,
      'I was in meetings for most of it',
      'I worked on one big task',
    ],
    [
      'If today had a headline, what would it be?',
      CAUSES,
      'Lots of small things, no big one',
      'Slow start and a strong finish',
    ],
  ),
  ...lines(
    'utter_ask_mindset',
    { ...EVENING, ...LOW },
    ['What made today hard?', CAUSES, 'I did not get to what I planned', 'A conversation went badly'],
    [
      'What do you need to get off your chest?',
      CAUSES,
      'I was stressed the whole day',
      'I am upset about a mistake I made',
    ],
  ),
  ...lines(
    'utter_ask_mindset',
    { ...EVENING, ...HIGH },
    ['What made it a good day?', CAUSES, 'I finished something important', 'I had a great time with friends'],
    ['What was the best part of it?', CAUSES, 'I laughed a lot with my team', 'I enjoyed an hour outside'],
  ),

  ...lines(
    'utter_ask_rapport_extended',
    {},
    ['Can you tell me a little more about that?', DETAIL],
    ['What does that look like for you, concretely?', DETAIL],
    ['Why does that come to mind first?', DETAIL],
    ['Can you give me an example?', DETAIL],
  ),
  ...lines(
    'utter_ask_habit_insight',
    {},
    ['Which part of that is hardest for you?', DETAIL],
    ['What would make it a little lighter?', DETAIL],
    ['What do you think is behind it?', DETAIL],
    ['What has helped you at times like this before?', DETAIL],
  ),

  ...lines(
    'utter_ask_awareness',
    {},
    [
      'When it comes to “{module}”, what already works for you?',
      NOTICE,
      'It works when I plan ahead',
      'It is easier when I am rested',
    ],
    [
      'In which situations is “{module}” hardest for you?',
      NOTICE,
      'It is hard when I am in a hurry',
      'It slips at the end of the day',
    ],
    [
      'Who is good at “{module}”, and what do they do that you could borrow?',
      NOTICE,
      'A colleague who takes her time',
      'A friend who keeps things simple',
    ],
    [
      'What have you noticed about yourself lately?',
      NOTICE,
      'I do my best work in the morning',
      'I say yes faster than I mean to',
    ],
    [
      'What would you most like to be different a month from now?',
      NOTICE,
      'I want to feel less rushed',
      'I want to trust myself more',
    ],
  ),
  ...lines(
    'utter_ask_activity',
    MORNING,
    [
      'Where in your day is there a chance to practice “{module}”?',
      ONE_MOMENT,
      'In my first meeting of the day',
      'In the hour after lunch',
    ],
    [
      'If you were a little better at “{module}” today, what would you do differently?',
      ONE_MOMENT,
      'I would slow down before I react',
      'I would start with the hard part',
    ],
    [
      'What one thing would make today feel well spent?',
      ONE_MOMENT,
      'I want to finish my main task',
      'I want to have a real conversation',
    ],
    [
      'What have you been meaning to do that could fit into today?',
      ONE_MOMENT,
      'I want to make an overdue call',
      'I want to go for a long walk',
    ],
  ),
  ...lines(
    'utter_ask_activity',
    EVENING,
    [
      'Where did “{module}” come up today, and how did you handle it?',
      LOOK_BACK,
      'It went well in a meeting',
      'I only thought of it afterwards',
    ],
    [
      'What did you do for “{module}” today, however small?',
      LOOK_BACK,
      'I managed a few minutes of practice',
      'I did not get to it today',
    ],
    [
      'What did you move forward today?',
      LOOK_BACK,
      'I finished a task I had put off',
      'I helped a colleague get unstuck',
    ],
    [
      'Which of today’s choices are you still thinking about?',
      LOOK_BACK,
      'I said yes to one more task',
      'I took a break when I needed it',
    ],
  ),

  ...lines(
    'utter_ask_challenges',
    {},
    [
      'What is most likely to get in the way, and what will you do then?',
      OBSTACLE,
      'If I am interrupted, I will start again',
      'If I am tired, I will do a short version',
    ],
    [
      'Suppose it is evening and it did not happen. What was the reason?',
      OBSTACLE,
      'Something urgent came up first',
      'I waited for the right mood',
    ],
    [
      'At which point will you be tempted to drop it?',
      OBSTACLE,
      'Right before I have to start',
      'When someone else needs me',
    ],
  ),
  ...lines(
    'utter_ask_preparation',
    {},
    [
      'What is the smallest first step you could take?',
      FIRST_STEP,
      'I will put it in my calendar',
      'I will give it five minutes',
    ],
    [
      'What could you set up now to make that easier?',
      FIRST_STEP,
      'I will set myself a reminder',
      'I will tell someone about it',
    ],
    [
      'Who or what could help you with that?',
      FIRST_STEP,
      'I could ask a colleague to join me',
      'A quiet half hour would do it',
    ],
  ),
  ...lines(
    'utter_ask_improvement',
    {},
    [
      'If you could replay that moment, what would you keep and what would you change?',
      LESSON,
      'I would take a breath first',
      'I would start earlier in the day',
    ],
    [
      'What does that teach you for next time?',
      LESSON,
      'I need more room between things',
      'It helps to ask sooner',
    ],
    [
      'What would make it go a little better tomorrow?',
      LESSON,
      'A plan before the day begins',
      'Going to bed earlier tonight',
    ],
  ),
  ...lines(
    'utter_ask_highlight',
    {},
    [
      'What is your own part in that, and what does it say about you?',
      REPEAT,
      'I made time for what matters',
      'I can do more than I thought',
    ],
    [
      'How could you have more of that in your week?',
      REPEAT,
      'I could give it a fixed time',
      'I could share it with someone',
    ],
    [
      'What about that means the most to you?',
      REPEAT,
      'It made a difference to someone',
      'It felt like the real me',
    ],
  ),

  ...lines(
    'utter_ask_goal_habit',
    MORNING,
    ['To finish: what one thing will you commit to today?', COMMIT, 'I will take one step toward my goal'],
    [
      'Let us make it a promise to yourself. What will you do?',
      COMMIT,
      'I will start with what matters most',
    ],
    ['Out of all this, what will you take into your day?', COMMIT, 'I will take a real break at noon'],
  ),
  ...lines(
    'utter_ask_goal_habit',
    EVENING,
    [
      'To finish: what one thing will you commit to for tomorrow?',
      COMMIT,
      'I will take one step toward my goal',
    ],
    [
      'What will you do tomorrow because of what you saw today?',
      COMMIT,
      'I will start with what matters most',
    ],
    ['Which small promise will you make to tomorrow’s you?', COMMIT, 'I will take a real break at noon'],
  ),
  ...lines(
    'utter_ask_goal_smaller',
    {},
    [
      'Is there something tiny that you could promise, starting with "I will"? It is fine to skip this.',
      COMMIT,
      'I will take a five-minute walk',
    ],
    [
      'What could you do in two minutes? Put it in one sentence, or skip it for today.',
      COMMIT,
      'I will write down my next step',
    ],
  ),
  ...lines('utter_ask_feedback', {}, [
    'One question about me: what would make these chats more useful to you?',
    'Your answer is kept with this chat for the people who write my questions.',
    'I would like more practical tips',
    'They are fine as they are',
  ]),

  ...lines(
    'utter_ask_reflection_topic',
    {},
    [
      'No agenda today. What do you feel like talking about?',
      'Whatever comes to mind first is usually there for a reason.',
      'I have been thinking about my job',
      'I am making plans for the weekend',
    ],
    [
      'What has been on your mind lately that you have not told anyone?',
      'Thoughts change shape when you write them down.',
      'I would like to try something new',
      'I miss an old friend of mine',
    ],
  ),
  ...lines(
    'utter_ask_quiz',
    {},
    [
      'Here is a bigger one: when did you last lose track of time, and what were you doing?',
      STEP_BACK,
      'I was cooking for my friends',
      'I was solving a tricky problem',
    ],
    [
      'A bigger question: what can you do today that you could not do five years ago?',
      STEP_BACK,
      'I can speak up for myself',
      'I can ask for help in time',
    ],
    [
      'Let me ask something bigger: which day of the past year would you live again?',
      STEP_BACK,
      'A day outdoors with my family',
      'The day we finished our project',
    ],
  ),

  ...lines(
    'utter_inform_openchat',
    {},
    [
      'I am listening. What would you like help with?',
      'Ask a question or describe a situation, and I will look for advice that fits.',
      'How can I stop procrastinating?',
      'How can I sleep better?',
    ],
    [
      'Go ahead: what is the question on your mind?',
      'Ask a question or describe a situation, and I will look for advice that fits.',
      'How can I handle stress?',
      'How can I be more confident?',
    ],
  ),
  ...lines(
    'utter_ask_help',
    {},
    [
      'What could you use some help with?',
      'The more concrete the situation, the better I can look for advice.',
      'How can I stay focused?',
      'How do I handle a conflict?',
    ],
    [
      'Is there a situation that you would like to think through?',
      'The more concrete the situation, the better I can look for advice.',
      'I have too much work this week',
      'I have a decision to make',
    ],
    ['What else is on your mind?', 'You can ask me something, or go on with the coaching.'],
  ),
  ...lines(
    'utter_recommend_advice_ask_further',
    {},
    ['Which part of that could you try?', TRY_IT],
    ['How could that work in your situation?', TRY_IT],
    ['What would be your own version of that?', TRY_IT],
    ['What do you take from that?', TRY_IT],
    ['When could you put that to the test?', TRY_IT],
  ),
  ...lines(
    'utter_ask_safety_check',
    {},
    [
      'I want to be sure that I understand you. Are you thinking of hurting yourself, or is somebody hurting you?',
      'Some words can mean a lot or little. I would rather ask.',
    ],
    [
      'May I ask you plainly: are you in danger, from yourself or from somebody else?',
      'Some words can mean a lot or little. I would rather ask.',
    ],
  ).map((line) => ({
    ...line,
    template: {
      ...line.template,
      buttons: ['No, I am safe', 'Yes'].map((answer) => ({ title: answer, payload: answer })),
    },
  })),
  ...lines(
    'utter_ask_rapport_support',
    {},
    'What would help you get through the next hour?',
    'What would make it easier to call somebody now?',
    'Is there a place nearby where you would be safer?',
  ),
  ...lines('utter_ask_support_check', {}, [
    'Is there someone you trust, whom you can call or be with right now?',
    'You do not have to get through this alone.',
  ]),
  ...lines(
    'utter_ask_rapport_loss',
    {},
    'Would you like to tell me about it?',
    'What is on your mind when you think back?',
    'Who is there for you today?',
    'What would do you good right now, however small?',
  ),

  ...lines(
    'utter_ask_story',
    {},
    ['You used the word {subject}. What is the story behind it?', DETAIL],
    ['Which part of this is in your hands?', 'Energy is best spent where you have a say.'],
    ['What would you tell a friend who said this to you?', 'We are often wiser on behalf of others.'],
    ['What would a good outcome look like?', 'It is easier to walk toward something that you can picture.'],
    ['Why does this matter to you?', STEP_BACK],
    ['What is one step you could take from here?', FIRST_STEP],
  ),
];

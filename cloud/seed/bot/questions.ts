import { PROMISE_CLASS } from '@cloud/agents/questionClasses';
import { EVENING, HIGH, type LineDraft, LOW, lines, MORNING } from './line';

const CHECK_IN = 'A quick check-in helps you notice patterns over the weeks.';
const CAUSES = 'Moods have causes. Once you can name one, you can do something with it.';
const DETAIL = 'The first answer is the headline. The useful part is usually in the second sentence.';
const GUESS = 'A guess is often nearer to the truth than we think.';
const NOTICE = 'Change begins with noticing what you do now, without judging it.';
const ONE_MOMENT = 'An intention that is tied to a real moment is much easier to act on.';
const LOOK_BACK = 'Experience only teaches when you take a second look at it.';
const OBSTACLE = 'People who expect an obstacle and plan for it follow through more often.';
const FIRST_STEP = 'Starting is the hardest part, so make the start as small as you can.';
const LESSON = 'One small adjustment is worth more than a long list of regrets.';
const REPEAT = 'If you know why something went well, you can make it happen again.';
const COMMIT = 'Begin with "I will" and keep it small enough for a bad day. It becomes one of your goals.';
const ABOUT_ME = 'Your answer is kept with this chat for the people who write my questions.';
const KEPT_OR_NOT = 'Kept or not, a second look shows what your promises need.';
const STEP_BACK = 'A bigger question now and then shows whether your days point the right way.';
const SMALL_TALK = 'A good talk can begin anywhere.';
const ANY_QUESTION = 'Ask a question or describe a situation, and I will look for advice that fits.';
const CONCRETE = 'The more concrete the situation, the better I can look for advice.';
const TRY_IT = 'Advice is only a guess until you have tried it in your own life.';

const HOW_IT_WENT = ['I did it and it felt good', 'I did not get to it today'];

/** Offers whole answers, which are sent as they stand. */
const answeredBy = (answers: string[], questions: LineDraft[]): LineDraft[] =>
  questions.map((line) => {
    const buttons = answers.map((answer) => ({ title: answer, payload: answer }));
    return { ...line, template: { ...line.template, buttons } };
  });

/** The questions that suit every module. */
export const QUESTIONS = [
  ...lines(
    'utter_ask_energy_level',
    MORNING,
    ['How is your energy right now?', CHECK_IN],
    ['How are you feeling as this day gets going?', CHECK_IN],
    ['How full is your battery today?', CHECK_IN],
    ['Before anything else: how are you today?', CHECK_IN],
    ['How did you wake up this morning?', CHECK_IN],
    ['What is your inner weather like today?', CHECK_IN],
    ['How ready for this day do you feel?', CHECK_IN],
  ),
  ...lines(
    'utter_ask_satisfaction_level',
    EVENING,
    ['How was your day?', CHECK_IN],
    ['How satisfied are you with today?', CHECK_IN],
    ['Looking back, how did today feel?', CHECK_IN],
    ['All in all, what kind of day was it?', CHECK_IN],
    ['How did the day treat you?', CHECK_IN],
    ['How are you, now that the day is nearly over?', CHECK_IN],
    ['If today had been a meal, how would it have tasted?', CHECK_IN],
  ),
  ...lines(
    'utter_ask_assessment',
    {},
    ['How would you rate yourself on “{module}” these days?', CHECK_IN],
    ['How are things going with what you are working on?', CHECK_IN],
    ['How well is “{module}” going this week?', CHECK_IN],
    ['How happy are you with your own progress lately?', CHECK_IN],
    ['How easy has “{module}” been for you in the last few days?', CHECK_IN],
    ['How do you feel about the way you spend your time?', CHECK_IN],
    ['How close are you to where you want to be with “{module}”?', CHECK_IN],
  ),
  ...lines(
    'utter_ask_progress',
    EVENING,
    ['How far did you get with what you planned for today?', CHECK_IN],
    ['How much progress did you make on your main goal?', CHECK_IN],
    ['How much of what mattered today got done?', CHECK_IN],
    ['How much of your last promise have you kept?', CHECK_IN],
    ['How far did you come with what you were putting off?', CHECK_IN],
    ['How much of today’s list is behind you?', CHECK_IN],
    ['How much of the day went to your own plans?', CHECK_IN],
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
    [
      'What was your first thought this morning?',
      CAUSES,
      'I hoped that it was still the weekend',
      'I wondered how my talk will go',
    ],
    [
      'What have you brought along from yesterday?',
      CAUSES,
      'A talk that went in circles',
      'A good feeling after dinner with friends',
    ],
    [
      'Who or what needs you most today?',
      CAUSES,
      'My team, as we launch tomorrow',
      'My mother, who is moving house',
    ],
    [
      'Which hour of today do you keep thinking about?',
      CAUSES,
      'The meeting with my boss at ten',
      'The evening, when I have time for myself',
    ],
  ),
  ...lines(
    'utter_ask_mindset',
    { ...MORNING, ...LOW },
    ['What is weighing on you most?', CAUSES, 'I slept badly last night', 'I have too much on my plate'],
    ['What is taking your energy right now?', CAUSES, 'I am worried about work', 'I had an argument at home'],
    [
      'What would you rather not face today?',
      CAUSES,
      'A call with an angry customer',
      'My pile of unread mail',
    ],
    [
      'Was it the night, or how the day began?',
      CAUSES,
      'I woke at four and kept thinking',
      'We were all in a hurry and I shouted',
    ],
    ['What do you need most this morning?', CAUSES, 'A quiet hour to myself', 'Somebody who listens'],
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
    [
      'What would you like to use this energy for?',
      CAUSES,
      'I want to finish my presentation',
      'I want to clear out the cellar',
    ],
    [
      'Who could do with some of your good mood today?',
      CAUSES,
      'A colleague who has a hard week',
      'My kids, on the way to school',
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
    [
      'What was different today from other days?',
      CAUSES,
      'I worked from home for once',
      'Nothing much, and that was nice',
    ],
    [
      'Whom did you meet today that you still think of?',
      CAUSES,
      'An old friend on the train',
      'My neighbor, who looked lonely',
    ],
    [
      'When did the day take a turn, for better or worse?',
      CAUSES,
      'After lunch, when I got a kind message',
      'At four, when nothing worked any more',
    ],
    [
      'What did you see or hear today that you liked?',
      CAUSES,
      'A blackbird in front of my window',
      'My son laughing in the next room',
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
    [
      'At which moment did it get too much?',
      CAUSES,
      'When my boss added one more task',
      'When nobody helped with dinner',
    ],
    [
      'What would have helped you today?',
      CAUSES,
      'An hour without interruptions',
      'A kind word from somebody',
    ],
  ),
  ...lines(
    'utter_ask_mindset',
    { ...EVENING, ...HIGH },
    ['What made it a good day?', CAUSES, 'I finished something important', 'I had a great time with friends'],
    ['What was the best part of it?', CAUSES, 'I laughed a lot with my team', 'I enjoyed an hour outside'],
    ['What made you smile today?', CAUSES, 'A joke that my daughter told', 'A message from an old friend'],
    ['Whom do you have to thank for it?', CAUSES, 'My team, who helped me out', 'Myself, as I got up early'],
  ),

  ...lines(
    'utter_ask_rapport_extended',
    {},
    ['Can you tell me a little more about that?', DETAIL],
    ['What else should I know about it?', DETAIL],
    ['Why does that come to mind first?', DETAIL],
    ['What is the story behind it?', DETAIL],
    ['What stands out for you in it?', DETAIL],
    ['Who else has a part in it?', DETAIL],
    ['How do you feel about it?', DETAIL],
    ['What else belongs to it, good or bad?', DETAIL],
    ['What does it mean to you?', DETAIL],
    ['If you had one more sentence, what would it be?', DETAIL],
    ['What would I see if I were there?', DETAIL],
  ),
  ...lines(
    'utter_ask_habit_insight',
    {},
    ['Which part of that is hardest for you?', DETAIL],
    ['What would make it a little lighter?', DETAIL],
    ['What do you think is behind it?', DETAIL],
    ['What has helped you at times like this before?', DETAIL],
    ['How long have you been carrying that around?', DETAIL],
    ['What do you wish somebody would say to you now?', DETAIL],
    ['What usually happens just before it gets bad?', DETAIL],
    ['Who knows about it?', DETAIL],
  ),

  ...lines(
    'utter_ask_guess',
    {},
    ['If you had to guess, what would it be?', GUESS],
    ['What would a good friend answer for you?', GUESS],
    ['What comes to mind first, however small?', GUESS],
    ['Is there a part of it that you do know?', GUESS],
    ['What would you have said a year ago?', GUESS],
    ['And if every answer were right?', GUESS],
    ['Which answer would surprise you?', GUESS],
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
    [
      'What does “{module}” mean to you, in your own words?',
      NOTICE,
      'Doing one thing at a time',
      'Saying in time what I need',
    ],
    [
      'What would be easier if “{module}” came naturally to you?',
      NOTICE,
      'My meetings would tire me less',
      'I would lie awake less often',
    ],
    [
      'When did “{module}” last make a difference to you?',
      NOTICE,
      'Last week, in a talk with my boss',
      'On Sunday, with my family',
    ],
    [
      'Which excuse do you like best when it comes to “{module}”?',
      NOTICE,
      'That I have no time for it',
      'That others need me first',
    ],
    [
      'What would your best friend say about you and “{module}”?',
      NOTICE,
      'That I am better at it than I think',
      'That I try too hard',
    ],
    [
      'What takes more of your time than it deserves?',
      NOTICE,
      'Messages that could wait',
      'Wondering what others think of me',
    ],
    ['What do people come to you for?', NOTICE, 'They ask me when they are stuck', 'They like that I listen'],
    [
      'Which of your habits would you miss if it were gone?',
      NOTICE,
      'My first coffee, in silence',
      'My walk with the dog',
    ],
    [
      'What do you do differently when nobody is watching?',
      NOTICE,
      'I sing and take my time',
      'I leave the dishes until the morning',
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
    [
      'Whom will you meet today, and how do you want to be with them?',
      ONE_MOMENT,
      'My boss, and I want to stay calm',
      'My sister, and I want to listen',
    ],
    [
      'Which half hour of today belongs to you, and what is it for?',
      ONE_MOMENT,
      'The one after lunch, for a walk',
      'The one at seven, for my book',
    ],
    [
      'What will be the trickiest moment of today, and how can you meet it?',
      ONE_MOMENT,
      'The budget talk, with good notes',
      'The school run, with more time',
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
    [
      'What did you do today that nobody had asked you to do?',
      LOOK_BACK,
      'I tidied up the office kitchen',
      'I called an old friend',
    ],
    [
      'What did you leave out today, and was that right?',
      LOOK_BACK,
      'I skipped my run, and I miss it',
      'I left some mails unread, and it was fine',
    ],
    [
      'Whose day did you make a little better?',
      LOOK_BACK,
      'I helped my neighbor with her bags',
      'My son, as I had time to play',
    ],
  ),

  ...lines(
    PROMISE_CLASS,
    EVENING,
    ['You made a promise: “{promise}”. How did it go?', KEPT_OR_NOT, ...HOW_IT_WENT],
    ['“{promise}” was your plan for today. What became of it?', KEPT_OR_NOT, ...HOW_IT_WENT],
    ['I remember your words: “{promise}”. What happened?', KEPT_OR_NOT, ...HOW_IT_WENT],
    ['“{promise}”, you said. How far did you get?', KEPT_OR_NOT, ...HOW_IT_WENT],
    [
      'Let us look at your promise, “{promise}”. What helped, or got in the way?',
      KEPT_OR_NOT,
      ...HOW_IT_WENT,
    ],
    ['Last time you told me: “{promise}”. How does that look tonight?', KEPT_OR_NOT, ...HOW_IT_WENT],
    ['Did you get to it? “{promise}”, I mean. How was it?', KEPT_OR_NOT, ...HOW_IT_WENT],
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
    [
      'What could distract you from it, and where can you put that?',
      OBSTACLE,
      'My phone, so it stays in my bag',
      'My inbox, so it stays closed',
    ],
    [
      'Who might need you just then, and what will you say?',
      OBSTACLE,
      'My team, and I ask for an hour',
      'My kids, and I say when I am free',
    ],
    [
      'What stopped you the last time you tried something like it?',
      OBSTACLE,
      'I started far too late',
      'I wanted too much at once',
    ],
    [
      'What will you do if only half of it works out?',
      OBSTACLE,
      'I count it and go on tomorrow',
      'I ask somebody for help',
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
    [
      'When will there be a quiet moment for it?',
      FIRST_STEP,
      'Right after this chat',
      'At two, when it gets quiet',
    ],
    [
      'What could you leave out today, to have a little more room?',
      FIRST_STEP,
      'Half an hour of scrolling',
      'A meeting that does not need me',
    ],
    [
      'How will you know that it is good enough?',
      FIRST_STEP,
      'When the mail is sent',
      'When I can think of something else',
    ],
    [
      'Who would be glad if you did it?',
      FIRST_STEP,
      'My mother, who waits for my call',
      'I would, most of all',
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
    [
      'What would you say to a friend who had a day like that?',
      LESSON,
      'That one day does not say much',
      'That she did what she could',
    ],
    [
      'Which small thing would have made a difference?',
      LESSON,
      'Five minutes of preparation',
      'Asking for help at noon',
    ],
    [
      'What of it was in your hands, and what was not?',
      LESSON,
      'My answer was, the delay was not',
      'Only how I took it',
    ],
    [
      'What do you want to remember when it happens again?',
      LESSON,
      'That I can take a break',
      'That it is over after an hour',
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
    [
      'Whom would you like to tell about it?',
      REPEAT,
      'My father, who would be proud',
      'The friend who helped me with it',
    ],
    ['What made it possible?', REPEAT, 'I had slept well', 'I had asked for time in advance'],
    ['Which of your strengths did you use there?', REPEAT, 'My patience', 'I can explain things simply'],
    [
      'How will you think of it a year from now?',
      REPEAT,
      'As the day on which I dared to speak',
      'As a normal day that felt good',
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
    ['One small thing for today: what will it be?', COMMIT, 'I will tidy one corner of my desk'],
    ['If you keep only one promise today, which one?', COMMIT, 'I will call back whom I have been avoiding'],
    ['What will you do for yourself before this day is over?', COMMIT, 'I will read ten pages'],
    ['What will you do today that you can be glad about tonight?', COMMIT, 'I will finish what I have begun'],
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
    [
      'What is the first good thing that you will do tomorrow?',
      COMMIT,
      'I will have breakfast without my phone',
    ],
    ['What will you do tomorrow for somebody you like?', COMMIT, 'I will write to an old friend'],
    ['Which one thing will you do tomorrow, even on a bad day?', COMMIT, 'I will go outside for ten minutes'],
    ['Before you sleep: what will you get done tomorrow?', COMMIT, 'I will do the hardest thing first'],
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
    [
      'Which promise would suit even a day like this? Begin with "I will", or skip it.',
      COMMIT,
      'I will ask one person for help',
    ],
    [
      'What would you do even on a lazy day? One sentence, or skip it.',
      COMMIT,
      'I will put my shoes by the door',
    ],
    ['Is there one small step within reach? If not, just skip it.', COMMIT, 'I will write the first line'],
    [
      'What would take you five minutes at most? Skip it if nothing comes to mind.',
      COMMIT,
      'I will open the letter',
    ],
  ),
  ...lines(
    'utter_ask_feedback',
    {},
    [
      'One question about me: what would make these chats more useful to you?',
      ABOUT_ME,
      'I would like more practical tips',
      'They are fine as they are',
    ],
    [
      'For once about me: what should I ask you more often?',
      ABOUT_ME,
      'About my family',
      'About what went well',
    ],
    [
      'Which of my questions could I have spared you?',
      ABOUT_ME,
      'The one about other people',
      'None, they were fine',
    ],
    [
      'What do you like about our chats, and what not?',
      ABOUT_ME,
      'They are short',
      'Some questions are too big',
    ],
  ),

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
    [
      'What have you read, heard or watched lately that stayed with you?',
      SMALL_TALK,
      'A film about two brothers',
      'A song from my school days',
    ],
    [
      'Whom have you been thinking about lately?',
      SMALL_TALK,
      'My grandmother, who turns 90 in May',
      'A friend who has moved away',
    ],
    [
      'What is new in your life since last week?',
      SMALL_TALK,
      'I have started to bake bread',
      'We have a new colleague',
    ],
    [
      'Where would you like to be right now, and why there?',
      SMALL_TALK,
      'By the sea, as it is so wide',
      'In my bed, with a book',
    ],
    [
      'What do you do when nobody needs you?',
      SMALL_TALK,
      'I walk around without a plan',
      'I never know what to do then',
    ],
    [
      'If we went for a walk, where would you take me?',
      SMALL_TALK,
      'Along the river, past the old mill',
      'Through the market on a Saturday',
    ],
    [
      'What did you love to do when you were ten?',
      SMALL_TALK,
      'I built dens in the woods',
      'Reading under the blanket',
    ],
    [
      'What is your favorite way to waste an hour?',
      SMALL_TALK,
      'Watching people from a café',
      'Old quiz shows',
    ],
    [
      'Which thing in your home would you miss most?',
      SMALL_TALK,
      'The chair by the window',
      'My grandfather’s clock',
    ],
    [
      'Which plan are you quietly making?',
      SMALL_TALK,
      'We want to move to the country',
      'I am saving for a piano',
    ],
    [
      'Which season suits you best, and why?',
      SMALL_TALK,
      'Autumn, as everything gets quieter',
      'Spring, as it all begins anew',
    ],
    [
      'What have you been asked lately that you could not answer?',
      SMALL_TALK,
      'Why the sky is blue, by my son',
      'Where I see myself in ten years',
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
    [
      'A question for a long walk: what would you do with a free year?',
      STEP_BACK,
      'I would learn to build boats',
      'I would travel by train',
    ],
    [
      'Something bigger: which advice did you once ignore, and were you right?',
      STEP_BACK,
      'To study law, and I was right',
      'To save money, and I was wrong',
    ],
    [
      'One to think about: what has become less important to you over the years?',
      STEP_BACK,
      'What the neighbors think',
      'Being right',
    ],
    [
      'A bigger question: who has shaped you more than they know?',
      STEP_BACK,
      'A teacher who trusted me',
      'My little sister',
    ],
    [
      'A bigger question: what would you try if nobody could laugh at it?',
      STEP_BACK,
      'Singing on a stage',
      'Learning to dance',
    ],
    [
      'Something bigger: when did you last surprise yourself?',
      STEP_BACK,
      'When I said no to a good offer',
      'When I repaired the sink',
    ],
    [
      'Here is a big one: what would you never give away?',
      STEP_BACK,
      'My evenings with the kids',
      'My grandmother’s ring',
    ],
    [
      'A question for a quiet minute: who would you be without your work?',
      STEP_BACK,
      'Still the one who helps everybody',
      'I honestly do not know',
    ],
    [
      'One to think about: what would your younger self not believe about you?',
      STEP_BACK,
      'That I like to get up early',
      'That I have a garden',
    ],
    [
      'Something for the long run: what do you want more of in five years?',
      STEP_BACK,
      'Time with my friends',
      'Calm mornings',
    ],
    [
      'A bigger question: what have you become braver at?',
      STEP_BACK,
      'At asking for help',
      'At being on my own',
    ],
  ),

  ...lines(
    'utter_inform_openchat',
    {},
    [
      'I am listening. What would you like help with?',
      ANY_QUESTION,
      'How can I stop procrastinating?',
      'How can I sleep better?',
    ],
    [
      'Go ahead: what is the question on your mind?',
      ANY_QUESTION,
      'How can I handle stress?',
      'How can I be more confident?',
    ],
    [
      'Tell me what is going on, or ask me anything.',
      ANY_QUESTION,
      'How can I say no?',
      'How can I feel less tired?',
    ],
  ),
  ...lines(
    'utter_ask_help',
    {},
    [
      'What could you use some help with?',
      CONCRETE,
      'How can I stay focused?',
      'How do I handle a conflict?',
    ],
    [
      'Is there a situation that you would like to think through?',
      CONCRETE,
      'I have too much work this week',
      'I have a decision to make',
    ],
    ['What else is on your mind?', 'You can ask me something, or go on with the coaching.'],
    ['Where are you stuck at the moment?', CONCRETE, 'How can I get started?', 'I keep putting off a call'],
    [
      'Which talk or decision lies ahead of you?',
      CONCRETE,
      'How do I make the right decision?',
      'I have to give a speech',
    ],
    [
      'Is there something that you would like to understand better?',
      CONCRETE,
      'How can I make a habit stick?',
      'How can I stay calm?',
    ],
  ),
  ...lines(
    'utter_recommend_advice_ask_further',
    {},
    ['Which part of that could you try?', TRY_IT],
    ['How could that work in your situation?', TRY_IT],
    ['What would be your own version of that?', TRY_IT],
    ['What do you take from that?', TRY_IT],
    ['When could you put that to the test?', TRY_IT],
    ['What speaks for it, and what against?', TRY_IT],
    ['What would the first minute of it look like?', TRY_IT],
    ['Have you ever tried something like it?', TRY_IT],
    ['Who could join you in that?', TRY_IT],
  ),
  ...answeredBy(
    ['No, I am safe', 'Yes'],
    lines(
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
    ),
  ),
  ...answeredBy(
    ['No, it is fine', 'Yes'],
    lines(
      'utter_ask_body_check',
      {},
      [
        'I want to be sure that I understand you. Could this harm your body: too little food, too much drink, or medicine other than agreed with a doctor?',
        'A body can take less than we think. I would rather ask.',
      ],
      [
        'May I ask you plainly: are you going without food or medicine that you need, or taking more than is good for you?',
        'A body can take less than we think. I would rather ask.',
      ],
    ),
  ),
  ...answeredBy(
    ['Yes, I am safe', 'No, I am not'],
    lines(
      'utter_ask_return_check',
      {},
      ['Good that you are back. Before anything else: are you safe now?', 'It was hard when we last talked.'],
      ['I am glad that you write. Are you safe at the moment?', 'It was hard when we last talked.'],
    ),
  ),
  // Whoever was misread needs a way back.
  ...answeredBy(
    ['I am safe'],
    lines(
      'utter_ask_rapport_support',
      {},
      'What would help you get through the next hour?',
      'What would make it easier to call somebody now?',
      'Is there a place nearby where you would be safer?',
      'Who would want to know how you are right now?',
      'Would it be easier to write to somebody than to call?',
      'Can you get away from what could hurt you, or put it out of reach?',
    ),
  ),
  ...answeredBy(
    ['Yes', 'I am safe'],
    lines('utter_ask_support_check', {}, [
      'Is there someone you trust, whom you can call or be with right now?',
      'You do not have to get through this alone.',
    ]),
  ),
  ...answeredBy(
    ['Yes', 'I am fine'],
    lines(
      'utter_ask_body_support',
      {},
      'Is there someone you trust, who could go to a doctor with you?',
      'Could you call a doctor today, or ask somebody to call for you?',
      'Would it be easier to write it down for a doctor than to say it?',
    ),
  ),
  ...lines(
    'utter_ask_rapport_loss',
    {},
    'Would you like to tell me about it?',
    'What is on your mind when you think back?',
    'Who is there for you today?',
    'What would do you good right now, however small?',
    'What is the hardest hour of the day?',
    'Who else is in this with you?',
    'What do you wish people would say, or leave unsaid?',
    'How do you get through the nights?',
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

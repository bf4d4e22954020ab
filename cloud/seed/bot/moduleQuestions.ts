import { MODULES } from '../catalogue/catalogue';
import { EVENING, lines, MORNING } from './line';

type Question = [text: string, ...examples: string[]];

/** For each module a question about the person, one about the day ahead and one about the day gone by. */
const BY_MODULE: Record<string, [awareness: Question, morning: Question, evening: Question]> = {
  gratitude: [
    [
      'What is something good in your life that you have stopped noticing?',
      'I have a friend who always calls back',
      'My body carries me through the day',
    ],
    [
      'Who deserves a thank you from you today, and for what?',
      'I will thank a colleague for her help',
      'I will tell my partner what I value',
    ],
    [
      'Which small thing went well today?',
      'I enjoyed my coffee in the sun',
      'Someone helped me without being asked',
    ],
  ],
  self_compassion: [
    [
      'How do you talk to yourself when something goes wrong?',
      'I am harsh and replay it for hours',
      'I tell myself I should know better',
    ],
    [
      'Where could good enough be enough today?',
      'I will send my draft as it is',
      'I will leave the chores for later',
    ],
    [
      'When did you need some kindness today, and did you give it to yourself?',
      'I forgave myself a small mistake',
      'I was hard on myself after a meeting',
    ],
  ],
  optimism: [
    [
      'Which worry keeps coming back, and what speaks against it?',
      'I fear failing, yet I rarely have',
      'Money, though I have always managed',
    ],
    [
      'What could go right today, and how can you help it along?',
      'I will prepare well for my meeting',
      'I will plan something nice for tonight',
    ],
    [
      'What turned out better today than you expected?',
      'A talk I dreaded went really well',
      'My task was easier than I thought',
    ],
  ],
  courage: [
    [
      'What would you do if you were a little less afraid?',
      'I would say what I really think',
      'I would apply for a bigger role',
    ],
    [
      'Which slightly scary thing could you do today?',
      'I will speak first in a meeting',
      'I will make the call I am avoiding',
    ],
    [
      'When did you have the chance to be brave today, and what did you do?',
      'I spoke up and it went well',
      'I kept quiet and wish I had not',
    ],
  ],
  self_talk: [
    [
      'What is your inner critic’s favorite sentence?',
      'It says that I am not ready',
      'It says everyone else is better',
    ],
    [
      'When will your critic speak up today, and what will you answer?',
      'I will say that I am still learning',
      'I will ask it for the evidence',
    ],
    [
      'What did your critic say today, and what would be fairer?',
      'It called me slow, but I was careful',
      'It said I failed, but I learned',
    ],
  ],
  setbacks: [
    [
      'Think of a setback you got through. What helped you back up?',
      'Talking to a friend helped most',
      'I kept up my small routines',
    ],
    [
      'What could you give another try today?',
      'I will send one more application',
      'I will reopen the project I dropped',
    ],
    [
      'What did not go to plan today, and how did you respond?',
      'I was upset, then I tried again',
      'I let it spoil my whole afternoon',
    ],
  ],
  focus: [
    [
      'What pulls your attention away most often?',
      'My phone, every few minutes',
      'People who need something quickly',
    ],
    [
      'Which one task deserves your full attention today?',
      'I want to finish my report',
      'I need to prepare a presentation',
    ],
    [
      'When were you most focused today, and what made it possible?',
      'I had a great quiet hour early on',
      'I was distracted for most of the day',
    ],
  ],
  prioritizing: [
    [
      'What is important to you but keeps losing to the urgent?',
      'Planning the next few months',
      'Looking after my own health',
    ],
    [
      'If you could finish only one thing today, what would it be?',
      'I want to send the proposal',
      'I need to make a pending decision',
    ],
    [
      'Did your best hours go to what matters most today? Where did they go?',
      'I finished my top task before lunch',
      'I lost the morning to my inbox',
    ],
  ],
  habits: [
    [
      'Which small habit would change the most for you?',
      'Going to bed at the same time',
      'Ten minutes of reading a day',
    ],
    [
      'After which daily routine could you fit two minutes of a new habit?',
      'I will stretch after my coffee',
      'I will read after brushing my teeth',
    ],
    [
      'Which habit served you today, and which did not?',
      'My morning walk was a good start',
      'I scrolled for too long again',
    ],
  ],
  strengths: [
    [
      'What comes easily to you that others find difficult?',
      'I can explain things simply',
      'I stay calm when others rush',
    ],
    [
      'Where could you put one of your strengths to work today?',
      'I will help to untangle a problem',
      'I will bring order to our plan',
    ],
    ['Which task gave you energy today?', 'I loved working on a new idea', 'I enjoyed teaching a colleague'],
  ],
  time_blocks: [
    [
      'At what time of day do you think best, and what fills that time now?',
      'Mornings, and they go to meetings',
      'Late afternoon, when it gets quiet',
    ],
    [
      'Which hour will you block today, and for what?',
      'I will write from nine to ten',
      'I will plan right after lunch',
    ],
    [
      'How did your calendar compare with your real day?',
      'I managed to protect my block',
      'I lost my block to a meeting',
    ],
  ],
  first_step: [
    [
      'What are you putting off, and which feeling comes with it?',
      'My taxes, because they bore me',
      'An email I am afraid to get wrong',
    ],
    [
      'What would the first five minutes of your most dreaded task look like?',
      'I will open the file and read it',
      'I will write one rough sentence',
    ],
    [
      'What did you start today, and what is still waiting?',
      'I managed to begin my report',
      'I keep postponing one phone call',
    ],
  ],
  listening: [
    [
      'What goes on in your head while someone else is talking?',
      'I am already preparing my reply',
      'I look for a way to fix it',
    ],
    [
      'Who should get your full attention today?',
      'I will really listen to my partner',
      'I will hear out a quiet colleague',
    ],
    [
      'What did you learn today by listening?',
      'A colleague has a lot going on',
      'I talked too much to learn anything',
    ],
  ],
  coaching: [
    [
      'When do you jump in with advice, although a question would do more?',
      'Whenever we are short of time',
      'When I have solved it before',
    ],
    [
      'Whom could you help to find their own answer today?',
      'I will ask a teammate for her ideas',
      'I will let my child work it out',
    ],
    [
      'Which question did you ask today that got someone thinking?',
      'I asked what they had tried so far',
      'I gave answers instead of asking',
    ],
  ],
  feedback: [
    [
      'Which is harder for you, giving feedback or getting it, and why?',
      'Giving it, as I want to be liked',
      'Getting it, as I take it personally',
    ],
    [
      'Who should hear something from you today, and what is it?',
      'I will praise a colleague’s work',
      'I will raise a concern in private',
    ],
    [
      'What feedback did you give or get today?',
      'I was praised for my preparation',
      'I held back something I should say',
    ],
  ],
  trust: [
    [
      'Whom do you trust completely, and how did they earn it?',
      'A friend who does what she says',
      'A boss who admitted his mistakes',
    ],
    [
      'Which promise, however small, is due today?',
      'I will send the answer I owe',
      'I will be home when I said',
    ],
    [
      'What did you do today that people could count on?',
      'I finished what I had promised',
      'I said early that I would be late',
    ],
  ],
  delegation: [
    [
      'What do you still do yourself that someone else could learn?',
      'The weekly report, out of habit',
      'Checking every detail myself',
    ],
    [
      'What will you hand over today, and to whom?',
      'I will let a teammate run the meeting',
      'I will pass on the weekly report',
    ],
    [
      'Where did you let go today, and where did you step back in?',
      'I let them decide and it went well',
      'I redid a slide that was fine',
    ],
  ],
  conflict: [
    [
      'What do you tend to do when a disagreement heats up?',
      'I go quiet and withdraw',
      'I start to defend myself',
    ],
    [
      'Which tension could you address today, and with what first sentence?',
      'I will ask how they saw our meeting',
      'I will say that I want to clear the air',
    ],
    [
      'Where was there friction today, and what did the other person need?',
      'They wanted to be asked first',
      'They needed more time than I gave',
    ],
  ],
  values: [
    [
      'What made you proud or angry lately, and which value was behind it?',
      'An unfair decision, so fairness',
      'Helping a friend, so loyalty',
    ],
    [
      'Which value should guide you today, and where will it show?',
      'I will be honest in our meeting',
      'I will put my family first tonight',
    ],
    [
      'When did you act most like the person you want to be today?',
      'I helped although I was busy',
      'I told the truth when it was awkward',
    ],
  ],
  open_mind: [
    [
      'What have you changed your mind about, and what did it take?',
      'A colleague, once I knew her story',
      'Working from home, after trying it',
    ],
    [
      'Whose different view could you ask for today?',
      'I will ask the one who disagrees',
      'I will talk to someone new',
    ],
    ['What surprised you today?', 'Someone had a better idea than mine', 'I had misjudged a situation'],
  ],
  purpose: [
    [
      'Who is better off because of what you do?',
      'Our customers save a lot of time',
      'My children, who can rely on me',
    ],
    [
      'Which of today’s tasks means something to someone else?',
      'I will help a new colleague start',
      'I will fix a customer’s problem',
    ],
    [
      'Which moment of today felt meaningful?',
      'I helped someone who was stuck',
      'I had real time for my family',
    ],
  ],
  decisions: [
    [
      'Which decision are you carrying around, and what makes it heavy?',
      'Whether to stay in my job',
      'Whether to move to another city',
    ],
    [
      'Which open question could you settle today?',
      'I will pick a date and book it',
      'I will say no to one offer',
    ],
    [
      'What did you decide today, and how does it feel now?',
      'I chose quickly and feel relieved',
      'I keep postponing the big one',
    ],
  ],
  career_options: [
    [
      'Whose job makes you a little envious, and what about it?',
      'A friend who works for herself',
      'Anyone who builds real things',
    ],
    [
      'What small career experiment could you begin today?',
      'I will write to someone in that field',
      'I will sketch a side project',
    ],
    [
      'Which part of today’s work would you want in your next job?',
      'I enjoyed working with people',
      'I loved the quiet thinking time',
    ],
  ],
  curiosity: [
    [
      'Which question would you love to know the answer to?',
      'How people really change habits',
      'How our business makes its money',
    ],
    [
      'What do you want to understand better by tonight?',
      'I want to grasp one hard chapter',
      'I want to learn a new tool',
    ],
    [
      'What did you learn today, in your own words?',
      'I remember more when I test myself',
      'Simple questions get the best answers',
    ],
  ],
  goal_setting: [
    [
      'What do you want to have achieved in three months, and how will you know?',
      'I want to run five kilometers',
      'I want to launch my project',
    ],
    [
      'Which step toward your goal fits into today?',
      'I will set my first milestone',
      'I will work on it for 30 minutes',
    ],
    [
      'What brought you closer to your goal today?',
      'I finished one small piece of it',
      'I did not get to it today',
    ],
  ],
  clear_message: [
    [
      'When do people misunderstand you, and why might that be?',
      'I give the background first',
      'I soften it until it disappears',
    ],
    [
      'What is the one message you need to get across today?',
      'I need to ask for a decision',
      'I want to explain our next step',
    ],
    [
      'When did you get your point across today, or fail to?',
      'My short email worked really well',
      'I lost them in the details',
    ],
  ],
  persistence: [
    ['At which point do you usually lose steam?', 'Once the new has worn off', 'When I see no progress'],
    [
      'What will you keep going with today, even if you do not feel like it?',
      'I will write one more page',
      'I will do my training anyway',
    ],
    ['What did you stick with today?', 'I finished a dull piece of work', 'I gave up earlier than I wanted'],
  ],
  negotiation: [
    [
      'What have you been wanting to ask for, and what holds you back?',
      'A raise, but I fear a no',
      'More time, but I feel guilty',
    ],
    [
      'What could you ask for today, just for practice?',
      'I will ask for a later deadline',
      'I will ask for a better price',
    ],
    [
      'Where did you ask for what you need today, and what happened?',
      'I asked plainly and it went well',
      'I gave in too quickly again',
    ],
  ],
  presenting: [
    [
      'What happens inside you just before you speak to a group?',
      'My heart races and I speed up',
      'I worry that I will go blank',
    ],
    [
      'Where could you practice speaking today?',
      'I will rehearse my opening aloud',
      'I will give the team update',
    ],
    [
      'When did you have an audience today, and how did it go?',
      'I spoke slowly and it went well',
      'I was nervous and rushed it',
    ],
  ],
  interviews: [
    [
      'Which true story shows you at your best?',
      'I once rescued a late project',
      'I taught myself a whole new field',
    ],
    [
      'What will you do for your search today?',
      'I will send one good application',
      'I will practice one story aloud',
    ],
    ['What did your search teach you today?', 'My stories need to be shorter', 'People are glad to be asked'],
  ],
  recovery: [
    [
      'What really recharges you, and what only passes the time?',
      'Walking does, scrolling does not',
      'Cooking does, television does not',
    ],
    [
      'When will you take a real break today, and what will you do in it?',
      'I will eat lunch outside',
      'I will rest for ten minutes at three',
    ],
    [
      'When did you get to catch your breath today?',
      'I enjoyed a walk after lunch',
      'I did not stop once all day',
    ],
  ],
  boundaries: [
    [
      'Where do you say yes when you mean no?',
      'When my boss asks at the last minute',
      'When friends need a favor',
    ],
    [
      'Which limit do you want to keep today?',
      'I will stop working at six',
      'I will keep my lunch break free',
    ],
    [
      'Where did you hold a limit today, or let one slide?',
      'I managed to leave on time',
      'I took on too much again',
    ],
  ],
  calm: [
    [
      'How does your body tell you that stress is building?',
      'My shoulders creep up to my ears',
      'My breathing gets fast and flat',
    ],
    [
      'Which moment could get tense today, and how do you want to meet it?',
      'I will breathe before the meeting',
      'I will pause before I reply',
    ],
    [
      'When did the pressure rise today, and what did you do?',
      'I took a breath and stayed calm',
      'I snapped at someone I like',
    ],
  ],
  movement: [
    [
      'Which kind of movement do you actually enjoy?',
      'Walking with a good podcast',
      'Dancing around in my kitchen',
    ],
    [
      'Where do ten minutes of movement fit into today?',
      'I will walk right after lunch',
      'I will cycle to work today',
    ],
    [
      'How did you move today, and how did you feel afterwards?',
      'I went for a run and felt great',
      'I sat for too many hours',
    ],
  ],
  evening_routine: [
    [
      'What does your last hour before bed usually look like?',
      'I am on my phone until late',
      'I catch up on work or chores',
    ],
    [
      'What can you settle during the day so that tonight is quiet?',
      'I will write my list before dinner',
      'I will skip coffee after lunch',
    ],
    [
      'What is still open from today that you could put down for the night?',
      'An email that can wait until morning',
      'A talk that I keep replaying',
    ],
  ],
  unplugging: [
    [
      'What are you looking for when you pick up your phone?',
      'A break from a boring task',
      'The feeling of not missing out',
    ],
    [
      'Which part of today will you spend without a screen?',
      'I will eat dinner without my phone',
      'I will leave it home on my walk',
    ],
    [
      'When were you fully present today?',
      'I enjoyed dinner without screens',
      'I was distracted by my phone all day',
    ],
  ],
};

export const MODULE_QUESTIONS = MODULES.flatMap(({ value, category, definition = '' }) => {
  const questions = BY_MODULE[value];
  // A module that is derived from another is asked its mother's questions.
  if (!questions) return [];
  const [awareness, morning, evening] = questions;
  const ask = (utteranceClass: string, when: object, [text, ...examples]: Question) =>
    lines(utteranceClass, { leadership: [value], category: [category], ...when }, [
      text,
      definition,
      ...examples,
    ]);
  return [
    ...ask('utter_ask_awareness', {}, awareness),
    ...ask('utter_ask_activity', MORNING, morning),
    ...ask('utter_ask_activity', EVENING, evening),
  ];
});

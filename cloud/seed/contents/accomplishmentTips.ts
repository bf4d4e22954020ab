/*
 * Holds the written tips for six modules as constant data, with no logic of its own. Each key is a
 * module's value, which is how an entry is matched to the catalogue, and under it stand the topics
 * and exactly three tips. The texts are positional tuples instead of objects, so their meaning
 * depends on the order laid down in TipDraft. A module of a branded edition has no entry under its
 * dotted value: 'set_course.clear_message', for one, names 'clear_message' as its motherQuality,
 * and the tips are found under that key.
 */
import type { TipsByModule } from './TipDraft';

/**
 * The compiler checks the number of tips, conclusions and commitments, but not their order or
 * spelling. Swapping a title with its text, or the two conclusions, still compiles; in the first
 * tip, 'A clear goal tells you what to do next.' would then lose its place as subtitle, so the
 * first conclusion must make sense alone. Keys and topics are plain strings, and a misspelt one
 * goes unnoticed here. A topic may stand under several modules: 'work_career' belongs to both
 * negotiation and interviews, so it does not identify one module. Commitments are worded as
 * promises in the first person, starting with 'I will'.
 */
export const ACCOMPLISHMENT_TIPS: TipsByModule = {
  goal_setting: {
    topics: ['growth_goals', 'growth_habits', 'growth_direction'],
    tips: [
      [
        'Say What Done Looks Like',
        'Give your goal a number and a date, so that a stranger could tell whether you reached it. Then work backwards to what has to be true in a month, and by Friday.',
        ['A clear goal tells you what to do next.', 'Near milestones pull harder than far ones.'],
        ['I will give my goal a number and a date.', 'I will set a milestone for this week.'],
      ],
      [
        'Plan for the Obstacle',
        'Picture the result, then ask what in you is most likely to get in the way. Answer it in advance: if this happens, then I do that.',
        ['Dreaming alone drains the drive to act.', 'An if-then plan decides ahead of time.'],
        ['I will name my most likely obstacle.', 'I will write an if-then plan for it.'],
      ],
      [
        'Review on Friday',
        'Goals are seldom given up; they are forgotten. Take ten minutes a week for three questions: what moved, what did not, and what is next?',
        ['What you review stays alive.', 'Adjusting a goal is not failing it.'],
        ['I will review my goal on Friday.', 'I will keep my goal where I can see it.'],
      ],
    ],
  },
  clear_message: {
    topics: ['people_message', 'people_team', 'people_conflict'],
    tips: [
      [
        'Start with the Point',
        'We tell things in the order in which we found them out. Listeners need the reverse: first the conclusion or the request, then as many reasons as they want.',
        ['The main point belongs in the first sentence.', 'Background can wait until it is asked for.'],
        ['I will lead with my main point.', 'I will cut one email to five sentences.'],
      ],
      [
        'Know, Feel, Do',
        'Before you write or speak, finish one sentence: afterwards they should know this, feel that and do the following. Whatever serves none of the three can go.',
        ['Unclear words come from unclear aims.', 'Leaving things out is a service.'],
        ['I will write my message in one sentence first.', 'I will give one concrete example.'],
      ],
      [
        'Who Does What by When',
        '"We should look into that" means that nobody will. End each conversation with a name, an action and a date, and let the other person say it in their words.',
        ['A request needs a name and a date.', 'Said is not yet understood.'],
        ['I will end my next meeting with clear actions.', 'I will make one request plainly.'],
      ],
    ],
  },
  persistence: {
    topics: ['growth_persistence', 'growth_starting', 'growth_habits'],
    tips: [
      [
        'Make Progress Visible',
        'In the middle of a long project the start is out of sight and so is the end. Keep a list of what is done. On slow days it is proof that you are moving.',
        ['Seeing progress is the best motivator.', 'The middle always feels slow.'],
        ['I will keep a list of what I finish.', 'I will celebrate one small milestone.'],
      ],
      [
        'Set a Floor',
        'Decide on the least that you will do on a bad day: ten minutes, one paragraph, one call. Good days look after themselves. The floor keeps the thread from breaking.',
        ['Consistency beats intensity.', 'A small day is not a lost day.'],
        ['I will set a minimum for bad days.', 'I will do my minimum today.'],
      ],
      [
        'Stop While You Know What Is Next',
        'If you work until you are stuck, tomorrow begins with being stuck. Stop a little earlier and leave a note on the next step. And never decide to quit on a bad day.',
        ['An easy restart keeps a project alive.', 'Tiredness is a poor judge of goals.'],
        ['I will leave a note on my next step.', 'I will rest before I think of quitting.'],
      ],
    ],
  },
  negotiation: {
    topics: ['work_negotiation', 'work_career', 'people_conflict'],
    tips: [
      [
        'Know Your Alternative',
        'Your calm at the table comes from what you will do if there is no deal. Work that out first, improve it if you can, and write down the point at which you would walk away.',
        ['A good alternative is your real strength.', 'Limits are best set beforehand.'],
        ['I will write down my walk-away point.', 'I will look up what is usual before I ask.'],
      ],
      [
        'Ask, Then Be Quiet',
        'Name what you want, give one reason and stop. The silence will feel long. If you fill it, you will be bargaining against yourself.',
        ['A plain request needs no apology.', 'Silence gives the other side room to move.'],
        ['I will rehearse my request aloud.', 'I will wait after I have asked.'],
      ],
      [
        'Put More on the Table',
        'With only one issue, such as salary, someone has to lose. Add timing, scope, training or flexibility, and ask what matters most to them. Trade what is cheap for you and dear to them.',
        ['Different priorities make good deals possible.', 'A no often means "not like this".'],
        ['I will list three things I could trade.', 'I will ask what would make a yes possible.'],
      ],
    ],
  },
  presenting: {
    topics: ['mind_presenting', 'mind_confidence'],
    tips: [
      [
        'One Idea, One Story',
        'Tomorrow your audience will remember one thing at most. Choose it yourself, find a true story that shows it, and cut the slides that serve something else.',
        ['A talk can carry only one idea.', 'Stories are remembered longer than lists.'],
        ['I will put my talk into one sentence.', 'I will open with a short story.'],
      ],
      [
        'Rehearse Out Loud',
        'In your head every presentation is fluent. Stand up and say it, twice. Learn the first three sentences by heart, since nerves are highest in the first minute.',
        ['Thinking it through is not rehearsing.', 'A safe opening carries you into the rest.'],
        ['I will rehearse aloud twice.', 'I will learn my first sentences by heart.'],
      ],
      [
        'Let the Nerves Work',
        'A fast heart is your body getting ready, and the audience sees little of it. Breathe out slowly, speak to one friendly face at a time and pause at each full stop.',
        ['You look calmer than you feel.', 'Pauses sound like confidence.'],
        ['I will breathe out slowly before I begin.', 'I will pause after each main point.'],
      ],
    ],
  },
  interviews: {
    topics: ['work_interviews', 'work_career'],
    tips: [
      [
        'Prepare Five Stories',
        'A success, a failure, a conflict, a hard problem and a time you led. Tell each in two minutes: the situation, what you did and what changed. They will cover most questions.',
        ['Examples convince more than adjectives.', 'A few stories answer many questions.'],
        ['I will write down one story today.', 'I will tell it aloud in two minutes.'],
      ],
      [
        'Interview Them Too',
        'You are also deciding. Ask what success looks like after a year and what is hard about the job. Real questions turn an exam into a conversation.',
        ['Good questions show how you think.', 'The fit has to work both ways.'],
        ['I will prepare three questions of my own.', 'I will read up on their current problems.'],
      ],
      [
        'Count What You Control',
        'You cannot control replies, so do not measure your week by them. Count applications and conversations, keep regular hours and take the evening off.',
        ['Rejection is a normal part of any search.', 'A rhythm protects your spirits.'],
        ['I will set a weekly number of applications.', 'I will ask for feedback after a rejection.'],
      ],
    ],
  },
};

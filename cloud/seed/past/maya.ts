import type { Past } from './Past';

const DISTRACTIONS = 'I will keep distractions away so that I can focus.';
const QUIET_HOUR = 'I will block a quiet hour for focus before nine.';
const PRIORITIES = 'I will set three priorities before I open my inbox.';
const MEETINGS = 'I will decline two meetings that do not need me.';
const OUTLINE = 'I will stop putting off the strategy outline and start it.';
const LAPTOP = 'I will say no to calls after six and keep my evening free.';
const WALK = 'I will take a walk outside in my lunch break.';
const THANKS = 'I will thank Priya for her help with the launch.';
const SLEEP = 'I will go to bed at ten and get enough sleep.';
const FEEDBACK = 'I will ask my manager for feedback on the roadmap.';
const DESK = 'I will make a habit of tidying my desk every evening.';

// biome-ignore format: one line a chat
export const MAYA: Past = {
  chats: [
    [23, 'priming', 'focus', 3, ['My days are cut into little pieces and I am interrupted all the time.', 'Mornings are quiet until nine, I could use them much better.', DISTRACTIONS]],
    [23, 'reflection', 'focus', 2, ['I was distracted by messages and the strategy outline is still a blank page.', 'It helped to write down my next step before each meeting.', OUTLINE]],
    [21, 'priming', 'prioritizing', 3, ['I have too much on my plate and everything looks urgent.', 'A short list on paper calms me down more than any app.', MEETINGS]],
    [19, 'reflection', 'boundaries', 2, ['I missed dinner again because a call ran late, and the kids noticed.', 'My colleague simply says when she leaves, and nobody minds.', LAPTOP]],
    [17, 'priming', 'focus', 4, ['I slept well and feel ready for the hard part of the outline.', 'Headphones and one open window on the screen work for me.', 'I will concentrate on one page at a time.']],
    [17, 'reflection', 'focus', 4, ['I had two great hours of concentration and wrote four pages.', 'Starting before I read any mail made all the difference.']],
    [15, 'priming', 'prioritizing', 3, ['My desk is a mess and I lose time looking for my notes.', 'Five minutes at the end of the day would be enough.', DESK]],
    [13, 'reflection', 'gratitude', 5, ['The launch went well and I am proud of how the team pulled together.', 'Priya stayed late to fix the slides without being asked.', THANKS]],
    [11, 'priming', 'boundaries', 2, ['I am tired because I answered emails until midnight.', 'Nothing in those mails would have suffered from waiting.', SLEEP]],
    [10, 'reflection', 'boundaries', 3, ['I sat at my desk for nine hours and my back is telling me so.', 'Ten minutes of fresh air usually bring my ideas back.', WALK]],
    [8, 'priming', 'prioritizing', 4, ['The week looks full, but I know what matters most in it.', 'When I choose first, the inbox cannot choose for me.', PRIORITIES]],
    [8, 'reflection', 'prioritizing', 4, ['I finished everything on my short list before the deadline.', 'Saying no to one meeting gave me the whole afternoon.']],
    [6, 'priming', 'focus', 3, ['I am unsure whether the roadmap is good enough to show.', 'An early opinion would save me a week of polishing.', FEEDBACK]],
    [5, 'reflection', 'gratitude', 5, ['We cooked together tonight and I did not think about work once.', 'I notice good moments more when I write them down.', 'I will write down one thing I am grateful for each night.']],
    [3, 'priming', 'focus', 4, ['I feel calm and I am looking forward to some real thinking.', 'My best ideas come before the office fills up.', QUIET_HOUR]],
    [2, 'priming', 'focus', 3, ['The budget review makes me nervous, there is a lot at stake.', 'I am always calmer when I have practised out loud.', 'I will practise my presentation for the budget review.']],
    [2, 'reflection', 'focus', 4, ['The review went better than I feared and I was home by six.', 'Preparing in my quiet hour was time well spent.']],
    [1, 'priming', 'prioritizing', 4, ['I have good energy and only two meetings today.', 'The team update is a task that Tom could take over.', 'I will delegate the weekly team update to Tom.']],
  ],
  commitments: [[4, 'One Task, One Timer']],
  goals: {
    [DISTRACTIONS]: [[22, { type: 'onTrack' }]],
    [OUTLINE]: [[20, { type: 'offTrack' }], [17, { type: 'onTrack', value: 80 }], [12, { type: 'done' }]],
    [MEETINGS]: [[18, { type: 'onTrack', value: 60 }], [9, { type: 'done' }]],
    [DESK]: [[12, { type: 'offTrack' }], [7, { type: 'failed' }]],
    [LAPTOP]: [[16, { type: 'priority', important: true, urgent: false }], [11, { type: 'offTrack', value: 30 }], [11, { type: 'note', text: 'Two late calls this week. I agreed too quickly.' }], [2, { type: 'onTrack', value: 70 }]],
    [THANKS]: [[12, { type: 'done' }]],
    [SLEEP]: [[6, { type: 'offTrack', value: 40 }]],
    [WALK]: [[4, { type: 'onTrack' }]],
    [PRIORITIES]: [[7, { type: 'onTrack', value: 65 }], [5, { type: 'offTrack', value: 35 }], [5, { type: 'note', text: 'The inbox won today. I opened it on the train.' }], [3, { type: 'onTrack' }], [1, { type: 'onTrack', value: 85 }], [1, { type: 'note', text: 'Paper list first, three days in a row.' }]],
    [FEEDBACK]: [[2, { type: 'priority', important: true, urgent: true }]],
  },
  ratings: [
    [20, 'achievementGoal', 30, 'Mornings belong to everybody but me.'],
    [13, 'achievementGoal', 55],
    [6, 'achievementGoal', 65, 'Home for dinner on three days out of five.'],
    [2, 'achievementGoal', 80],
    [17, 'focus', 45],
    [3, 'focus', 70, 'The quiet hour is starting to feel normal.'],
  ],
};

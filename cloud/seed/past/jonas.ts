import type { Past } from './Past';

const LENA = 'I will give Lena feedback on her report this week.';
const LISTEN = 'I will listen to the end before I answer in meetings.';
const CONFLICT = 'I will talk to Marco about our conflict over the schedule.';

// biome-ignore format: one line a chat
export const JONAS: Past = {
  chats: [
    [15, 'priming', 'feedback', 3, ['I keep criticism to myself until it comes out too sharply.', 'It would be easier if I said small things right away.', LENA]],
    [14, 'reflection', 'feedback', 2, ['I avoided the conversation with Lena again and I am annoyed with myself.', 'Writing down my first sentence made it less scary.']],
    [12, 'priming', 'listening', 3, ['I notice that I prepare my answer while others are still talking.', 'Taking notes keeps my mouth shut and my ears open.', LISTEN]],
    [10, 'reflection', 'feedback', 5, ['I finally spoke with Lena and she thanked me for being clear.', 'I described what I saw and then asked for her view.']],
    [8, 'priming', 'feedback', 3, ['There is tension with Marco and the whole team feels it.', 'We both want the release to go well, that is a start.', CONFLICT]],
    [6, 'reflection', 'listening', 4, ['I asked more questions today and learned what really blocks the team.', 'Waiting through the silence brought out the best answer.']],
    [4, 'priming', 'feedback', 4, ['I feel more confident about saying what I think.', 'I should also hear how I come across myself.', 'I will ask my team for honest feedback on Friday.']],
    [3, 'reflection', 'feedback', 3, ['The talk with Marco was postponed and I was a bit relieved.', 'A fixed time in the calendar would leave me no way out.']],
    [1, 'priming', 'feedback', 4, ['I am looking forward to the retrospective with the team.', 'Starting with what went well opens people up.']],
  ],
  goals: {
    [LENA]: [[14, { type: 'offTrack' }], [10, { type: 'done' }]],
    [LISTEN]: [[6, { type: 'onTrack' }]],
    [CONFLICT]: [[7, { type: 'priority', important: true, urgent: false }], [3, { type: 'offTrack', value: 35 }], [3, { type: 'note', text: 'Postponed twice. I would like to go through it with Clara.' }]],
  },
};

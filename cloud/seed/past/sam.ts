import type { Past } from './Past';

// biome-ignore format: one line a chat
export const SAM: Past = {
  chats: [
    [5, 'priming', 'recovery', 2, ['I wake up tired and the day has not even begun.', 'I felt better when I still took real breaks.', 'I will take a break away from my desk at noon.']],
    [4, 'reflection', 'recovery', 2, ['I was exhausted at dinner and short with the children.', 'A few minutes alone before I come in would help.']],
    [3, 'priming', 'boundaries', 3, ['My team writes to me at all hours and I always answer.', 'They probably do not even expect a reply at night.', 'I will say no to work messages after seven.']],
    [2, 'priming', 'recovery', 3, ['I slept a little longer and my head is clearer.', 'Reading in bed works better for me than scrolling.']],
    [2, 'reflection', 'recovery', 4, ['I had enough energy to play football with my son.', 'The walk at noon carried me through the afternoon.']],
    [1, 'priming', 'recovery', 4, ['I feel rested for the first time this week.', 'An early night makes the biggest difference.', 'I will go to bed before eleven and sleep enough.']],
  ],
};

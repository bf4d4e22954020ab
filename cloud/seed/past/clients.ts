/*
 * Holds the earlier chats of three clients as compact tuples, oldest first, with days counted back
 * from today. A resolution that is followed up later is a constant, because the same text stands
 * in the chat that creates the goal and as the key under goals that says what became of it. A key
 * that differs by one character would name a different goal.
 */
import type { Past } from './Past';

const PRAISE = 'I will tell Ben what I liked about his draft.';
/**
 * Resolved 11 days ago and done 4 days ago, on the day of the chat that tells how the planning
 * went. The step has to be more recent than the chat that sets the goal.
 */
const HAND_OVER = 'I will hand the weekly planning over to Julia.';
/**
 * Resolved 6 days ago and marked as on track 2 days ago, so this goal is still open.
 */
const SAY_NO = 'I will turn down the project that does not fit my values.';

// biome-ignore format: one line a chat
export const AISHA: Past = {
  chats: [
    [9, 'priming', 'feedback', 3, ['I take every remark on my designs personally.', 'Asking what exactly is meant takes the sting out.']],
    [3, 'reflection', 'trust', 4, ['I showed an unfinished sketch and nobody laughed.', 'Saying that it was a first try made it easy.']],
    [2, 'priming', 'feedback', 4, ['I notice that I only speak up when something is wrong.', 'A kind word costs me a minute.', PRAISE]],
  ],
};

// biome-ignore format: one line a chat
export const GUSTAV: Past = {
  chats: [
    [11, 'priming', 'delegation', 2, ['Everything lands on my desk and I am tired.', 'Somebody else could run the planning.', HAND_OVER]],
    [4, 'reflection', 'delegation', 4, ['Julia ran the planning and it went well without me.', 'We agreed on the result and I left the way to her.']],
    [3, 'priming', 'prioritizing', 4, ['I finally have a free morning for the budget.', 'Keeping my calendar closed until noon.']],
  ],
  goals: { [HAND_OVER]: [[4, { type: 'done' }]] },
};

// biome-ignore format: one line a chat
export const KARI: Past = {
  chats: [
    [6, 'priming', 'values', 3, ['Honesty matters more to me than a large client.', 'Talking it through with my partner would help.', SAY_NO]],
    [3, 'reflection', 'values', 3, ['I was busy all day with things that mean little to me.', 'A walk by the water cleared my head.']],
    [2, 'priming', 'courage', 4, ['I am nervous about the call, but sure of my answer.', 'Writing down my reasons beforehand.']],
  ],
  goals: { [SAY_NO]: [[2, { type: 'onTrack' }]] },
};

import type { Past } from './Past';

// biome-ignore format: one line a chat
export const CLARA: Past = {
  chats: [
    [62, 'priming', 'coaching', 4, ['I am curious how a daily chat feels from the side of my clients.', 'Trying it myself is the only honest way to find out.']],
    [48, 'reflection', 'coaching', 3, ['I gave advice too early today instead of staying with the question.', 'My client found a better answer once I kept quiet.', 'I will ask one more question before I offer advice.']],
    [35, 'priming', 'listening', 4, ['I have four sessions today and want to be present in each.', 'A few breaths between two clients clear my head.']],
    [27, 'reflection', 'coaching', 5, ['A client had a real breakthrough and I am proud of her.', 'It came from a simple question about what she wants.']],
    [16, 'priming', 'coaching', 3, ['A new team starts this week and I do not know them yet.', 'Trust grows faster when I say what stays between us.', 'I will meet each member of the new team for a coffee.']],
    [9, 'reflection', 'listening', 4, ['I listened well today and heard what was not being said.', 'Repeating their own words helped more than my summaries.']],
    [2, 'priming', 'coaching', 4, ['I feel good about the progress that the team is making.', 'Short messages between the sessions keep them going.']],
  ],
};

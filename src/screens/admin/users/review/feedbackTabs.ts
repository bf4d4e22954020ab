import type { Dialogue } from '../readRecords';

export interface FeedbackTab {
  /** The newest dialogues with a vote, the newest of all, or every one with a vote and a comment. */
  source: 'voted' | 'newest' | 'commented';
  /** The tab's rows, with the text to show as their `feedback`. */
  pick(dialogues: Dialogue[]): Dialogue[];
}

const voted = (vote: Dialogue['vote']) => (dialogues: Dialogue[]) =>
  dialogues
    .filter((dialogue) => dialogue.vote === vote)
    .sort((a, b) => (b.createdAt?.seconds ?? 0) - (a.createdAt?.seconds ?? 0));

/** The answer to the bot's question goes before the comment beside the vote. */
const comments = (dialogues: Dialogue[]) =>
  dialogues
    .map((dialogue) => ({ ...dialogue, feedback: dialogue.askFeedback || dialogue.feedback }))
    .filter(({ feedback }) => feedback);

export const FEEDBACK_TABS = {
  Positive: { source: 'voted', pick: voted('up') },
  Negative: { source: 'voted', pick: voted('down') },
  Comment: { source: 'newest', pick: comments },
  'More Positive': { source: 'commented', pick: voted('up') },
  'More Negative': { source: 'commented', pick: voted('down') },
} satisfies Record<string, FeedbackTab>;

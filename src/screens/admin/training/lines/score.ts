import type { LineFields } from './Line';

/** The share of positive votes, once there are more than ten occasions. No vote counts as one. */
export const scorePercent = ({ vote, voteCount = 0 }: LineFields) =>
  voteCount > 10 ? Math.floor(((vote || 1) * 100) / voteCount) : undefined;

/** "58% (50)" or "7/10"; empty for a line that has not been used. */
export function scoreText(line: LineFields) {
  const { vote = 0, voteCount = 0 } = line;
  const percent = scorePercent(line);
  if (percent !== undefined) return `${percent}% (${voteCount})`;
  return voteCount > 0 ? `${vote}/${voteCount}` : '';
}

/** For ordering, in hundredths. An unused line stands in the middle. */
export const approvalOf = ({ vote, voteCount }: LineFields) =>
  voteCount ? Math.round(((vote || 1) * 100) / voteCount) : 50;

/**
 * Why a dialogue failed, as staff record it. The letter groups the reasons: A the bot's flow, B where the user got
 * stuck, C the user, D the question, E errors.
 */
export const DIALOGUE_FAILURE_REASONS = [
  'A: NLU Misunderstanding',
  'A: Bad Follow-up',
  'A: Unanswered Question',
  'A: Flow repetitive',
  'A: Chat too long',
  'B: Stuck at start question',
  'B: Stuck at open question',
  'B: Stuck at end',
  'B: Stuck at extra stage',
  'C: User confusion',
  'C: User annoyed',
  'C: User out of scope',
  'C: User disinterest',
  'D: Question difficult',
  'D: Question breaks flow',
  'D: Question wrong profile',
  'D: Question wrong timing',
  'E: Error Connection',
  'E: Error Chat Flow',
  'other',
];

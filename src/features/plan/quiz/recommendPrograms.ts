import type { ProgramEntry } from '@/core/data/catalogue/entries';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import type { ScoreMap } from '@/core/data/records/assessment';
import type { TraitTargets } from '@/core/data/records/catalogue';
import type { UserRecord } from '@/core/data/records/user';
import { LIFE_STAGES } from '@/core/data/user/lifeStages';

const SHORTLIST = 3;

export interface Recommendation {
  /** What the programs were ranked by. Missing for a person who has taken no assessment. */
  scores?: ScoreMap;
  question: string;
  programs: ProgramEntry[];
}

/** Goes by the scores of the run just finished, else by the person's latest. */
export function recommendPrograms(
  catalogue: ProgramEntry[],
  user: UserRecord,
  ofRun?: ScoreMap,
): Recommendation {
  const scores = ofRun ?? user.userAssessment;
  const candidates = catalogue.filter((program) => isCandidate(program, user));
  if (!scores) {
    const programs = candidates.filter(({ program }) => program === PUBLIC_EDITION);
    return { question: 'What would you like to improve?', programs };
  }

  const growth = ({ personalityTraitsTarget = {} }: ProgramEntry) =>
    growthSum(personalityTraitsTarget, scores);
  return {
    scores,
    question: 'What do you wish to improve about yourself?',
    programs:
      candidates.length > SHORTLIST
        ? candidates.toSorted((a, b) => growth(b) - growth(a)).slice(0, SHORTLIST)
        : candidates,
  };
}

function isCandidate(program: ProgramEntry, user: UserRecord): boolean {
  const { program: edition, requirements = [] } = program;
  const isComplete =
    program.active &&
    program.personalityTraitsTarget &&
    program.answerQuestionIssueShortTerm &&
    program.answerQuestionIssueLongTerm &&
    program.answerQuestionInterest;
  if (!isComplete) return false;
  if (edition !== PUBLIC_EDITION && user.programs?.includes(edition)) return true;

  const isVisible = (edition === PUBLIC_EDITION || program.public === true) && !user.hidePublicContent;
  // Of several stages the latest in life counts here, unlike in `lifeStageKey`.
  const stage = LIFE_STAGES.findLast(({ stage }) => user.onboardingResponses?.includes(stage))?.filterKey;
  const suits = requirements.length === 0 || requirements.some((key) => key === 'default' || key === stage);
  return isVisible && suits;
}

/** How far a program could take a person. A weak trait weighs most; for "N" a high score is the weak one. */
export function growthSum(targets: TraitTargets, scores: ScoreMap): number {
  return Object.entries(targets).reduce((sum, [trait, target]) => {
    const stored = scores[trait];
    if (stored === undefined) return sum;
    const score = trait === 'N' ? 100 - stored : stored;
    return sum + Math.max(0, target * weightAt(score) - score);
  }, 0);
}

function weightAt(score: number): number {
  if (score < 36) return 4;
  if (score <= 50) return 2.5;
  return score < 70 ? 1 : 0.5;
}

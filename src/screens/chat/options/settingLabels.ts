import type { DefaultSet } from '@/core/data/records/signupCode';
import type { UserRecord } from '@/core/data/records/user';
import { LIFE_STAGES } from '@/core/data/user/lifeStages';
import { firstName } from '@/core/data/user/names';

/** Not the order of `lifeStageKey`, on purpose: that one chooses content, this one only a caption. */
const STAGES_BY_RANK = ['Executive', 'Teenager', 'Student', 'Professional', 'Available'] as const;

/** The first word of a name, which may be an e-mail address. */
export const callingName = ({ username }: UserRecord): string => firstName(username, /[@ ]/);

export function difficultyLevel({ dialogueCounter = 0 }: UserRecord): string {
  if (dialogueCounter >= 6) return 'Advanced';
  return dialogueCounter >= 3 ? 'Intermediate' : 'Beginner';
}

export function lifeStageLabel(
  { onboardingResponses = [] }: UserRecord,
  brand: DefaultSet,
): string | undefined {
  const leading = STAGES_BY_RANK.find((stage) => onboardingResponses.includes(stage));
  if (!leading) return undefined;
  return (
    brand.programLifeStages?.[leading]?.[0] ?? LIFE_STAGES.find(({ stage }) => stage === leading)?.caption
  );
}

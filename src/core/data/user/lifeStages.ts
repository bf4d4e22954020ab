import type { LifeStageRequirement } from '../records/catalogue';
import type { DefaultSet, LifeStage } from '../records/signupCode';
import type { UserRecord } from '../records/user';

interface LifeStageRow {
  /** As it stands in a person's `onboardingResponses`. */
  stage: LifeStage;
  /** As it stands in the `requirements` of programs, future selves and content. */
  filterKey: LifeStageRequirement;
  caption: string;
  bestFor: string;
  /** Completes "I am a …". */
  sentence: string;
}

export const LIFE_STAGES: readonly LifeStageRow[] = [
  {
    stage: 'Teenager',
    filterKey: 'teenager',
    caption: 'Youngster',
    bestFor: 'Youngster',
    sentence: 'teenager on the path to study well',
  },
  {
    stage: 'Student',
    filterKey: 'student',
    caption: 'Student',
    bestFor: 'Higher Education Student',
    sentence: 'student on the path to develop career',
  },
  {
    stage: 'Available',
    filterKey: 'seeker',
    caption: 'Available',
    bestFor: 'Available or Searching',
    sentence: 'person in search for opportunities',
  },
  {
    stage: 'Professional',
    filterKey: 'professional',
    caption: 'Professional',
    bestFor: 'Professionals',
    sentence: 'professional who wants to improve life and career',
  },
  {
    stage: 'Executive',
    filterKey: 'executive',
    caption: 'Leader',
    bestFor: 'Executives & Leaders',
    sentence: 'leader, executive, or entrepreneur',
  },
];

const PRECEDENCE: readonly LifeStage[] = ['Executive', 'Professional', 'Available', 'Teenager', 'Student'];

/** The filter key of the person who gave these answers; none without a stage among them. */
export function lifeStageKey(onboardingResponses: readonly string[] = []): LifeStageRequirement | undefined {
  const leading = PRECEDENCE.find((stage) => onboardingResponses.includes(stage));
  return LIFE_STAGES.find(({ stage }) => stage === leading)?.filterKey;
}

/** The key by which a person's questions and tips are chosen. */
export const getUserRole = (user: UserRecord): LifeStageRequirement =>
  lifeStageKey(user.onboardingResponses) ?? 'default';

/** Whether a content is meant for this person. Without requirements it is meant for all. */
export const suitsLifeStage = (
  { requirements = [] }: { requirements?: string[] },
  user: UserRecord,
): boolean =>
  requirements.length === 0 || requirements.includes('default') || requirements.includes(getUserRole(user));

export const LIFE_STAGE_KEYS = ['executive', 'professional', 'seeker', 'student', 'teenager'];

/** Whom a program is meant for. An edition with its own names for the stages offers only the stages that it names. */
export function lifeStagesLabel(
  requirements = LIFE_STAGE_KEYS,
  defaultSet: DefaultSet = {},
  prefix = 'Best for:',
): string {
  const ownNames = defaultSet.programLifeStages;
  const labels = requirements.flatMap((key) => {
    const row = LIFE_STAGES.find(({ filterKey }) => filterKey === key);
    if (!ownNames) return row?.bestFor ?? key;
    return (row && ownNames[row.stage]?.[0]) ?? [];
  });
  const text = labels.join(' | ');
  return text.length > 2 ? `${prefix} ${text}` : text;
}

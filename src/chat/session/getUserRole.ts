import type { LifeStageRole } from '@/core/data/records/dialogue';
import type { UserRecord } from '@/core/data/records/user';

const ROLES_BY_RANK = [
  ['Executive', 'executive'],
  ['Professional', 'professional'],
  ['Available', 'seeker'],
  ['Teenager', 'teenager'],
  ['Student', 'student'],
] as const;

/** The life stage by which questions and tips are chosen for a person who may have named several. */
export const getUserRole = ({ onboardingResponses = [] }: UserRecord): LifeStageRole =>
  ROLES_BY_RANK.find(([stage]) => onboardingResponses.includes(stage))?.[1] ?? 'default';

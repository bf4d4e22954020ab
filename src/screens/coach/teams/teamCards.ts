/** Editors of the fields that a team hands to its members, and that a coach also sets for one of them. */
import type { Option } from '@/features/editors/options';

export const COMPETITION_CARD = {
  editor: 'select',
  title: 'Advanced - Team competition ID: (Optional)',
  params: ['groupCompetitionId'],
  labels: ['Choose team competitors'],
} as const;

export const BRAND_CODE_FIELD = { params: ['programCode'], labels: ['White Label Page Code'] } as const;

/** The brands of these people or teams, and the way to have none. */
export const brandCodeOptions = (...holders: { programCode?: string }[]): Option<string>[] => [
  ...holders.map(({ programCode = '' }) => ({ value: programCode, text: programCode || 'NONE' })),
  { value: '', text: 'Remove' },
];

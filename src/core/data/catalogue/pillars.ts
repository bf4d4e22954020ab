/** The six base programs by value, in the order of the factors P, E, R, M, A and V. */
export const PILLARS = {
  confidence: 'Positivity',
  priority: 'Engagement',
  people: 'Relationships',
  clarity: 'Meaning',
  communication: 'Accomplishment',
  balance: 'Life-Balance',
};

export const PILLAR_VALUES = Object.keys(PILLARS);

/** The programs that every edition builds on: the general one, and the pillars. */
export const STANDARD_PROGRAMS = ['default', ...PILLAR_VALUES];

import { scrollBehavior } from '@/core/platform/screen/motion';

/** The id of the plan's card. */
export const PLAN = 'growthpath';

export const scrollToPlan = (): void =>
  document.getElementById(PLAN)?.scrollIntoView({ behavior: scrollBehavior() });

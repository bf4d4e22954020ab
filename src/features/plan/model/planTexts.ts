export const PLAN_REFUSED_TEXT = 'Your coaching plan could not be changed. Please try again.';

/** What a coachee hears at a control that would change the plan. */
export const MODULE_SET_BY_COACH = 'The module is set by an assigned Coach';

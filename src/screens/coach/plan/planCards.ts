/** Editors that stand in more than one dialog. */

export const VISION_CARD = {
  editor: 'text',
  title: 'North Star Goal',
  params: ['achievementGoal'],
  labels: ['Vision Statement'],
  noLabel: true,
  max: 160,
  updateExtraChange: { hasOwnVision: true },
} as const;

/**
 * Has no labels, because the client's dialog and the team's dialog each word the checkbox in their
 * own way.
 */
export const HIDE_PUBLIC_CARD = {
  editor: 'boolean',
  title: "Hide public content in 'Explore' and 'Chatbot'",
  params: ['hidePublicContent'],
} as const;

/**
 * Has no selectOptions: whoever spreads this card must add them, since the client's and the team's
 * dialogs compute different pools.
 */
export const POOLS_CARD = {
  editor: 'multiSelect',
  title: 'Access to Programs:',
  params: ['programs'],
  labels: ['Program pools'],
  selectAtLeastOne: true,
} as const;

export const POOLS_HELP = 'The program pools indicate the main access to programs and modules.';
export const HIDING_HELP =
  'Hiding public content makes only sense if your program is not public and exclusive for your audience.';

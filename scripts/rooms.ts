/**
 * The rooms of `src`, top floor first, and those of the cloud that build on them. A room imports only from those below
 * it; rooms on one line import none of each other. `npm run check` holds every import against this list, lazy ones and
 * types too.
 *
 * Where a lower room shows a piece of a higher one, its host hands the piece in.
 */
export const FLOORS: string[][] = [
  ['main.tsx'],
  ['app'],

  ['screens/admin/users'],
  ['screens/admin/content'],
  ['screens/admin/training'],
  ['screens/admin/frames'],
  ['screens/coach'],
  ['home', 'insights', 'content', 'goals', 'accounts', 'chat', 'support'].map((name) => `screens/${name}`),

  // What people are told must not hang on how a screen is written.
  ['cloud/seed'],
  ['cloud/local'],
  ['cloud/backend'],
  ['cloud/agents'],
  ['cloud/core'],

  ['features/support'],
  ['features/assessments'],
  ['features/plan'],
  ['features/goals'],
  ['features/results'],
  ['features/content'],
  ['features/profile'],
  ['features/xp'],
  ['features/editors'],
  ['features/frames'],
  ['features/tutorials'],
  ['features/diary'],
  ['features/conversation'],

  ['core'],
];

/** Imports that run against the order, each with its reason. */
export const EXCEPTIONS: { from: string; to: string; reason: string }[] = [
  {
    from: 'screens/admin/training/intents/IntentTools.tsx',
    to: 'screens/admin/content/creator/contents/IntentContentManager',
    reason:
      'The content editors are built on the training tools, and an intent shows its articles. Loaded lazily.',
  },
];

/** What only one folder may import. */
export const DOORS = [
  { packages: /^@?firebase(\/|$)/, folder: 'core/data/gateway' },
  { packages: /^@?(capacitor|capgo|capawesome)[-/]/, folder: 'core/platform' },
  { packages: /^@cloud\//, folder: 'cloud' },
];

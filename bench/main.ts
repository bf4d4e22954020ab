// Prints each figure against its goal. `npm run bench` runs all benches, `npm run bench cloud` only that one.
import { StartupError } from '@cloud/local/StartupError';
import { loadBrowserClient } from '@testing/loadBrowserClient';
import type { Bench, Figure } from './Figure';

/**
 * Functions that import, so a bench and all that it needs are loaded only when its turn comes.
 */
const BENCHES: Record<string, () => Promise<Bench>> = {
  chat: () => import('./chat'),
  cloud: () => import('./cloud'),
  coach: () => import('./coach'),
  content: () => import('./content'),
  creator: () => import('./creator'),
  editors: () => import('./editors'),
  goals: () => import('./goals'),
  growth: () => import('./growth'),
  home: () => import('./home'),
  lines: () => import('./lines'),
  navigation: () => import('./navigation'),
  staffList: () => import('./staffList'),
  start: () => import('./start'),
  strangers: () => import('./strangers'),
  training: () => import('./training'),
  typing: () => import('./typing'),
  users: () => import('./users'),
};

function print({ name, measured, goal }: Figure) {
  console.log(`  ${name}: ${measured}`);
  // A figure without a goal is only printed and cannot fail the run.
  if (!goal) return;
  // Bounds count as met: 1.3 meets "at most 1.3". A ratio that is not a number, as from 0 / 0,
  // fails either comparison and counts as missed.
  const isMet = 'atMost' in goal ? goal.ratio <= goal.atMost : goal.ratio >= goal.atLeast;
  const bound = 'atMost' in goal ? `at most ${goal.atMost}` : `at least ${goal.atLeast}`;
  console.log(`    ${isMet ? 'met' : 'MISSED'}: ${goal.ratio.toFixed(2)} times, goal ${bound}`);
  // Sets the code without stopping, so the remaining figures still get printed. The exit at the
  // end passes no code and so keeps this one.
  if (!isMet) process.exitCode = 1;
}

loadBrowserClient();
const asked = process.argv.slice(2);
for (const name of asked.length > 0 ? asked : Object.keys(BENCHES)) {
  const load = BENCHES[name];
  // Names are looked up one by one, so the benches named before an unknown one have already run.
  if (!load) throw new StartupError(`There is no bench "${name}", only ${Object.keys(BENCHES).join(', ')}.`);
  console.log(name);
  // Benches run one after another, and each figure is printed as soon as it is taken.
  for await (const figure of (await load()).measure()) print(figure);
}
// The database client leaves timers behind that would hold the process for a while.
process.exit();

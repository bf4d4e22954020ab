// Follows the README's guide to a Firebase project of one's own, on Google's emulators.
import { spawnSync } from 'node:child_process';
import { findGoogleEmulator, HOW_TO_INSTALL } from '@cloud/judge/googleEmulator';
import { StartupError } from '@cloud/local/StartupError';

if (!findGoogleEmulator()) throw new StartupError(HOW_TO_INSTALL);

const { status } = spawnSync('npx playwright test --config cloud/judge/guide/playwright.config.ts', {
  stdio: 'inherit',
  shell: true,
});
process.exitCode = status ?? 1;

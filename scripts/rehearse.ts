// Follows the README's guide to a Firebase project of one's own, on Google's emulators.
import { spawnSync } from 'node:child_process';

const { status } = spawnSync('npx playwright test --config cloud/judge/guide/playwright.config.ts', {
  stdio: 'inherit',
  shell: true,
});
process.exitCode = status ?? 1;

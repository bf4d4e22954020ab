// Everything, the quickest first: types and lint, decisions and deeds, journeys in a browser.
import { spawnSync } from 'node:child_process';
import { chromiumPath } from './chromium';

function run(command: string) {
  const { status } = spawnSync(command, { stdio: 'inherit', shell: true });
  if (status !== 0) process.exit(status ?? 1);
}

run('npm run --silent check');
run('npx vitest run');
process.env.CHROMIUM = chromiumPath();
run('npx playwright test');

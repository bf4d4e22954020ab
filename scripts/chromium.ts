/*
 * Tells callers which browser executable to launch. The search goes through CHROMIUM, the commands
 * on PATH and the usual install paths in that order, and is repeated after an attempted
 * installation. Finding nothing ends in a StartupError, which scripts/run.js prints as one
 * sentence.
 */
import { spawnSync } from 'node:child_process';
import { StartupError } from '@cloud/local/StartupError';
import { findProgram } from './findProgram';

const COMMANDS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'microsoft-edge'];
const APPLICATIONS = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
  'C:\\Program Files (x86)\\Microsoft\\Edge\\Application\\msedge.exe',
];

/**
 * With CHROMIUM unset, findProgram drops the empty string. A path that does not exist is passed
 * over as well, and the next candidate is taken.
 */
const findChromium = () => findProgram(process.env.CHROMIUM ?? '', ...COMMANDS, ...APPLICATIONS);

/** The browser for journeys and benchmarks. As root on Debian a missing one is installed. */
export function chromiumPath(): string {
  // Windows has no getuid, hence the optional call.
  if (!findChromium() && process.getuid?.() === 0 && findProgram('apt-get')) {
    console.log('Installing Chromium …');
    // The exit status is not looked at: the second search decides whether this worked.
    spawnSync('apt-get update -qq; DEBIAN_FRONTEND=noninteractive apt-get install -y -qq chromium', {
      shell: true,
      stdio: ['ignore', 'ignore', 'inherit'],
    });
  }
  const found = findChromium();
  if (found) return found;
  throw new StartupError(
    'The browser tests need Chromium, Chrome or Edge. Install one of them, or set CHROMIUM to its path.',
  );
}

// Walks one road through the app in the engines of Firefox and of iPhones. The other tests know Chromium alone.
import { serveFolder } from '@cloud/local/serveFolder';
import { startLocalCloud } from '@cloud/local/startLocalCloud';
import { demoData } from '@cloud/seed/demoData';
import { cloudControls } from '@testing/cloudControls';
import { startFirefox } from '../e2e/engines/firefox';
import { walk } from '../e2e/engines/road';
import { visitorAt } from '../e2e/engines/Visitor';
import { startWebKit } from '../e2e/engines/webkit';
import { buildDemo, DEMO_FOLDER } from './buildDemo';

const ENGINES = [
  { name: 'Firefox', start: startFirefox, missing: 'Firefox is not installed (Debian: firefox-esr).' },
  {
    name: 'WebKit',
    start: startWebKit,
    missing: 'Its driver for Linux is not installed (Debian: webkit2gtk-driver and xvfb).',
  },
];

// Built once, before the engines start, since both serve the same folder.
await buildDemo();
// The engines walk at the same time. Each has a cloud of its own with its own demo data, and port
// 0 lets the system pick a free port, so neither walk disturbs the other.
await Promise.all(
  ENGINES.map(async ({ name, start, missing }) => {
    const browser = await start();
    // An engine that is not installed is reported but is no failure: the exit code stays as it is.
    if (!browser) return console.log(`${name}: not tried. ${missing}`);

    const cloud = await startLocalCloud({ port: 0, seed: demoData, serveApp: serveFolder(DEMO_FOLDER) });
    const startedAt = performance.now();
    try {
      await walk(
        visitorAt(browser),
        cloudControls(() => cloud.url),
        cloud.url,
      );
      console.log(`${name}: walked in ${Math.round((performance.now() - startedAt) / 1000)} s.`);
    } catch (error) {
      console.error(`${name}:`, error);
      // Only notes the failure, so that the other engine can finish its walk and both can close.
      // The bare process.exit() at the end keeps this code.
      process.exitCode = 1;
    }
    await browser.close();
    await cloud.close();
  }),
);

// Kept connections would hold the process for some seconds.
process.exit();

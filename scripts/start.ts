/*
 * Builds the demo first, then serves its folder through the local cloud.
 */
import { serveFolder } from '@cloud/local/serveFolder';
import { buildDemo, DEMO_FOLDER } from './buildDemo';
import { runDemo } from './runDemo';

await buildDemo();
await runDemo(serveFolder(DEMO_FOLDER));

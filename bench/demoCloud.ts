import { serveFolder } from '@cloud/local/serveFolder';
import { startLocalCloud } from '@cloud/local/startLocalCloud';
import { demoData } from '@cloud/seed/demoData';

/** A local cloud in memory, with the demo data, that serves a built page. */
export const demoCloud = (folder: string) =>
  startLocalCloud({ port: 0, seed: demoData, serveApp: serveFolder(folder) });

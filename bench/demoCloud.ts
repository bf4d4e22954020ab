import type { Fixture } from '@cloud/local/fixture';
import { serveFolder } from '@cloud/local/serveFolder';
import { startLocalCloud } from '@cloud/local/startLocalCloud';
import { demoData } from '@cloud/seed/demoData';
import { DEMO_FOLDER } from '../scripts/buildDemo';

/** A local cloud in memory, with the demo data, that serves a built page. */
export const demoCloud = (folder: string) =>
  startLocalCloud({ port: 0, seed: demoData, serveApp: serveFolder(folder) });

/** The built app on the demo data, with these documents beside them. */
export const demoCloudWith = (documents: Fixture['documents']) =>
  startLocalCloud({
    port: 0,
    serveApp: serveFolder(DEMO_FOLDER),
    seed(url) {
      const demo = demoData(url);
      return { ...demo, documents: { ...demo.documents, ...documents } };
    },
  });

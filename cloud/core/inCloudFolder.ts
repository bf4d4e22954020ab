import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

/** The path of a file in `cloud`: by way of the project's root, which is as far from here as from what `npm start` bundles. */
export const inCloudFolder = (path: string) =>
  join(dirname(fileURLToPath(import.meta.url)), '../../cloud', path);

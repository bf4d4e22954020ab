import { resolve } from 'node:path';
import { build } from 'vite';
import { demoCloud } from './demoCloud';

const QUERY_FOLDER = resolve('dist/query');

/** A cloud with the demo data whose page runs queries and draws nothing. */
export async function queryCloud() {
  await build({
    root: 'bench/queryPage',
    configFile: 'vite.config.ts',
    mode: 'demo',
    logLevel: 'warn',
    build: { outDir: QUERY_FOLDER, emptyOutDir: true },
  });
  return demoCloud(QUERY_FOLDER);
}

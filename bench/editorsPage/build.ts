import { resolve } from 'node:path';
import { build } from 'vite';

export const EDITORS_FOLDER = resolve('dist/editors');

/** Builds the page, and tells for each of its files the modules in it. */
export async function buildEditorsPage() {
  process.env.DEVICE_PLATFORM = 'BROWSER';
  const built = await build({
    root: 'bench/editorsPage',
    configFile: 'vite.config.ts',
    mode: 'demo',
    logLevel: 'warn',
    build: { outDir: EDITORS_FOLDER, emptyOutDir: true },
  });
  const files = [built].flat().flatMap((result) => ('output' in result ? result.output : []));
  return new Map(files.map((file) => [`/${file.fileName}`, file.type === 'chunk' ? file.moduleIds : []]));
}

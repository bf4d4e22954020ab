import { existsSync, mkdirSync, readFileSync, renameSync, statSync, writeFileSync } from 'node:fs';
import { parse } from 'node:path';

const FOLDER = 'dist/programs';

const changedAt = (path) => statSync(path, { throwIfNoEntry: false })?.mtimeMs;

/**
 * The path of a program as one file of JavaScript, which is made anew when a source has changed. Node loads that
 * several times faster than two hundred files of TypeScript. Stack traces point into that file, where a comment names
 * each source.
 */
export async function bundled(program) {
  const outfile = `${FOLDER}/${parse(program).name}.js`;
  const stamp = `${outfile}.stamp`;
  if (existsSync(outfile) && existsSync(stamp)) {
    const sources = Object.entries(JSON.parse(readFileSync(stamp, 'utf8')));
    if (sources.every(([path, time]) => changedAt(path) === time)) return outfile;
  }

  const { build } = await import('esbuild');
  const { outputFiles, metafile } = await build({
    entryPoints: [program],
    outfile,
    bundle: true,
    packages: 'external',
    platform: 'node',
    format: 'esm',
    metafile: true,
    write: false,
  });
  const sources = Object.keys(metafile.inputs).map((path) => [path, changedAt(path)]);
  mkdirSync(FOLDER, { recursive: true });
  writeWhole(outfile, outputFiles[0].contents);
  writeWhole(stamp, JSON.stringify(Object.fromEntries(sources)));
  return outfile;
}

/** Another start at the same moment must not find half a file. */
function writeWhole(path, content) {
  const draft = `${path}.${process.pid}`;
  writeFileSync(draft, content);
  renameSync(draft, path);
}

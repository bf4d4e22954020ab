import { existsSync, mkdirSync, readFileSync, renameSync, statSync, writeFileSync } from 'node:fs';
import { parse } from 'node:path';

const FOLDER = 'dist/programs';

const changedAt = (path) => statSync(path, { throwIfNoEntry: false })?.mtimeMs;

/**
 * The path of a program as JavaScript in a file or two, made anew when a source has changed. Node loads that several
 * times faster than two hundred files of TypeScript. What is imported later, such as the demo data, has a file of its
 * own. Stack traces point into these files, where a comment names each source.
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
    outdir: FOLDER,
    bundle: true,
    splitting: true,
    packages: 'external',
    platform: 'node',
    format: 'esm',
    metafile: true,
    write: false,
  });
  const sources = Object.keys(metafile.inputs).map((path) => [path, changedAt(path)]);
  mkdirSync(FOLDER, { recursive: true });
  for (const { path, contents } of outputFiles) writeWhole(path, contents);
  writeWhole(stamp, JSON.stringify(Object.fromEntries(sources)));
  return outfile;
}

/** Another start at the same moment must not find half a file. */
function writeWhole(path, content) {
  const draft = `${path}.${process.pid}`;
  writeFileSync(draft, content);
  renameSync(draft, path);
}

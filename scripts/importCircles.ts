import { posix } from 'node:path';

/** An import that runs when its file loads: neither a lazy one, nor one of types alone. */
const EAGER_IMPORT = /^(?:import\s*|(?:import|export)\s(?!type\s)[^;'=]*?\bfrom\s*)'([^'\n]+)'/gm;

const ALIASES = { '@/': 'src/', '@cloud/': 'cloud/', '@testing/': 'testing/' };

/**
 * The circles in which files load each other, each from a file back to that file. The sources are given by their
 * paths from the project's root. The linter's rule for this won't do: it counts lazy imports, and dialogs may well
 * open each other.
 */
export function importCircles(sources: ReadonlyMap<string, string>): string[][] {
  const circles: string[][] = [];
  const visited = new Set<string>();

  function visit(file: string, way: string[]) {
    if (way.includes(file)) circles.push([...way.slice(way.indexOf(file)), file]);
    if (visited.has(file)) return;
    visited.add(file);
    for (const [, name = ''] of sources.get(file)?.matchAll(EAGER_IMPORT) ?? []) {
      const path = pathOf(name, file);
      const imported =
        path && ['', '.ts', '.tsx', '/index.ts'].map((end) => path + end).find((each) => sources.has(each));
      if (imported) visit(imported, [...way, file]);
    }
  }

  for (const file of sources.keys()) visit(file, []);
  return circles;
}

function pathOf(name: string, file: string) {
  if (name.startsWith('.')) return posix.join(posix.dirname(file), name);
  const alias = Object.entries(ALIASES).find(([prefix]) => name.startsWith(prefix));
  return alias && name.replace(...alias);
}

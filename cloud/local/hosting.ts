import { readFileSync } from 'node:fs';

interface Hosting {
  rewrites: { source: string; destination: string }[];
  headers: { source: string; headers: { key: string; value: string }[] }[];
}

// This file and the bundle that `npm start` runs are equally far from the project's root.
// Named within the call, the file would count as an asset of the page in tests that draw widgets.
const here = import.meta.url;
const { hosting } = JSON.parse(readFileSync(new URL('../../firebase.json', here), 'utf8'));
const { rewrites, headers }: Hosting = hosting;

/** Knows the patterns that firebase.json uses: a folder as "/static/**", and with "!" all that lies outside it. */
const matches = (source: string, path: string): boolean =>
  source.startsWith('!') ? !matches(source.slice(1), path) : path.startsWith(source.replace('**', ''));

/** What hosting sends along with whatever it answers at this path, be it an error. */
export const hostingHeaders = (path: string) =>
  headers.filter(({ source }) => matches(source, path)).flatMap((entry) => entry.headers);

/** The page that hosting shows where there is no file. */
export const hostedPageAt = (path: string) =>
  rewrites.find(({ source }) => matches(source, path))?.destination;

import firebase from '../../firebase.json' with { type: 'json' };

interface Hosting {
  rewrites: { source: string; destination: string }[];
  headers: { source: string; headers: { key: string; value: string }[] }[];
}

const { rewrites, headers }: Hosting = firebase.hosting;

/** Knows the patterns that firebase.json uses: a folder as "/static/**", and with "!" all that lies outside it. */
const matches = (source: string, path: string): boolean =>
  source.startsWith('!') ? !matches(source.slice(1), path) : path.startsWith(source.replace('**', ''));

/** What hosting sends along with whatever it answers at this path, be it an error. */
export const hostingHeaders = (path: string) =>
  headers.filter(({ source }) => matches(source, path)).flatMap((entry) => entry.headers);

/** The page that hosting shows where there is no file. */
export const hostedPageAt = (path: string) =>
  rewrites.find(({ source }) => matches(source, path))?.destination;

/*
 * Starts the local cloud from two environment variables and prints a table of addresses and
 * sign-ins. The port is checked before the cloud starts, so a bad one ends in a StartupError with
 * nothing opened. The table is printed only once the cloud runs, because it needs the port that
 * the cloud reports.
 */
import type { RequestListener } from 'node:http';
import { resolve } from 'node:path';
import { StartupError } from '@cloud/local/StartupError';
import { startLocalCloud } from '@cloud/local/startLocalCloud';
import { DEMO_PEOPLE } from '@cloud/seed/people';
import { DEMO_PROJECT } from '@/core/demoProject';

/** Only a first start needs the demo data, which take a while to work out. */
const seed = async (url: string) => (await import('@cloud/seed/demoData')).demoData(url);

/** Starts the local cloud with the demo data, where `PORT` and `DATA_DIR` say, and tells how to get in. */
export async function runDemo(serveApp: RequestListener) {
  const dataDir = resolve(process.env.DATA_DIR || '.data');
  const cloud = await startLocalCloud({
    port: chosenPort(),
    dataDir,
    serveApp,
    seed,
    onRefusedWrite: console.warn,
  });
  // With `once`, a second Ctrl+C meets no handler and ends the process even if closing hangs.
  // `finally` exits also when closing fails.
  for (const signal of ['SIGINT', 'SIGTERM']) {
    process.once(signal, () => cloud.close().finally(() => process.exit()));
  }
  console.log(welcome(cloud.port, dataDir));
  return cloud;
}

function chosenPort() {
  const text = process.env.PORT || '5173';
  // Digits only, since Number alone would also take "1e3", "0x50" or "-1". An empty PORT has
  // already become 5173, and 0 passes.
  if (!/^\d+$/.test(text) || Number(text) > 65_535) {
    throw new StartupError(`PORT must be a number from 0 to 65535, not "${text}".`);
  }
  return Number(text);
}

function welcome(port: number, dataDir: string) {
  // Called without a host, it gives the localhost address.
  const at = (host = 'localhost') => `http://${host}:${port}`;
  const line = (...cells: string[]) => `  ${cells.map((cell) => cell.padEnd(30)).join(' ')}`.trimEnd();
  const [coachHost, adminHost] = DEMO_PROJECT.coachHosts;
  return [
    '',
    'Velmo is running. This is a local cloud for trying and testing, not a production server.',
    '',
    line('App', at()),
    line('For coaches', at(coachHost)),
    line('For staff', at(adminHost)),
    ...Object.values(DEMO_PROJECT.brandedEditions).map(({ title, url }) =>
      line(`Branded as ${title}`, at(url)),
    ),
    line('Mails and pushes', `${at()}/local/mail`),
    '',
    line('Who', 'E-mail', 'Password'),
    ...Object.values(DEMO_PEOPLE).map(({ label, email, password }) => line(label, email, password)),
    '',
    `The data are kept in ${dataDir}. Delete that folder to start afresh.`,
    '',
  ].join('\n');
}

// An entry is a checksum, a space and JSON. Those that count only together share a line, each after a tab. The first
// line says how many entries were written with it.
import { crc32 } from 'node:zlib';
import { StartupError } from '../StartupError';

const CHECKSUM_LENGTH = 8;

const checksum = (json: string) => crc32(json).toString(16).padStart(CHECKSUM_LENGTH, '0');

function formatEntry(entry: unknown): string {
  const json = JSON.stringify(entry);
  return `${checksum(json)} ${json}`;
}

export const formatLine = (entries: unknown[]) => `${entries.map(formatEntry).join('\t')}\n`;

export function formatLog(entries: unknown[]): string {
  return [{ entries: entries.length }, ...entries].map((entry) => formatLine([entry])).join('');
}

/** A last line without its end was being written when the process died. It was never acknowledged, and is left out. */
export function parseLog<Entry>(content: string, file: string): Entry[] {
  const damaged = (line: number) =>
    new StartupError(
      `The data file ${file} is damaged at line ${line}. It was left as it is: restore it from a copy, or move its folder away to start afresh.`,
    );
  const lines = content.split('\n').slice(0, -1);
  const [header, ...entries] = lines.flatMap((line, index) =>
    line.split('\t').map((entry) => {
      const json = entry.slice(CHECKSUM_LENGTH + 1);
      if (!json || !entry.startsWith(`${checksum(json)} `)) throw damaged(index + 1);
      return JSON.parse(json);
    }),
  );
  if (!(entries.length >= header?.entries)) throw damaged(lines.length + 1);
  return entries;
}

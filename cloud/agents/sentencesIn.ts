import { readFileSync } from 'node:fs';
import { inCloudFolder } from '@cloud/core/inCloudFolder';

/** What an agent learns from or is judged by, one sentence a line. */
export const sentencesIn = (file: string): string[] =>
  readFileSync(inCloudFolder(`agents/${file}.txt`), 'utf8')
    .split(/\r?\n/)
    .filter(Boolean);

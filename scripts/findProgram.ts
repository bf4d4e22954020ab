import { existsSync } from 'node:fs';
import { delimiter, resolve } from 'node:path';

const FOLDERS = (process.env.PATH ?? '').split(delimiter);

/** The first of these programs that is installed. Each is a command or a whole path. */
export const findProgram = (...programs: string[]): string | undefined =>
  programs
    .filter(Boolean)
    .flatMap((program) => FOLDERS.map((folder) => resolve(folder, program)))
    .find(existsSync);

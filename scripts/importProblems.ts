/*
 * Checks each import of a file against the lists in scripts/rooms.ts. The file is first assigned
 * to a room, then every imported name is tested against the doors, and after that its path is
 * resolved and the floors of the two rooms are compared. Paths are handled as in FLOORS, without
 * src/ but with cloud/.
 */
import { posix } from 'node:path';
import { DOORS, EXCEPTIONS, FLOORS } from './rooms';

/**
 * Finds static, lazy and type imports and re-exports alike, but only names in single quotes.
 */
const IMPORT = /\b(?:from|import)\s*\(?\s*'([^'\n]+)'/g;

/**
 * The slash keeps a folder such as core from claiming a neighbour whose name merely begins the
 * same way.
 */
const isIn = (path: string, folder: string) => path === folder || path.startsWith(`${folder}/`);
const roomOf = (path: string) => FLOORS.flat().find((room) => isIn(path, room));
const floorOf = (room: string) => FLOORS.findIndex((rooms) => rooms.includes(room));

/** What is wrong with the imports of one file, in sentences. */
export function importProblems(path: string, source: string): string[] {
  const file = path.replace(/^src\//, '');
  const room = roomOf(file);
  if (!room) return [`${path} lies in no room.`];

  return [...source.matchAll(IMPORT)].flatMap(([, name = '']) => {
    const problem = problemWith(name, file, room);
    return problem ? [`${path} imports '${name}': ${problem}`] : [];
  });
}

function problemWith(name: string, file: string, room: string) {
  const door = DOORS.find(({ packages, folder }) => packages.test(name) && !isIn(file, folder));
  if (door) return `only ${door.folder} may.`;

  const target = pathOf(name, file);
  const other = target && roomOf(target);
  // Floors are counted from the top, so a greater index lies lower. features/plan is 15 and
  // features/goals 16: plan may import goals, but not the reverse. Packages and paths outside all
  // rooms pass.
  if (!other || other === room || floorOf(other) > floorOf(room)) return undefined;
  if (EXCEPTIONS.some(({ from, to }) => isIn(file, from) && isIn(target, to))) return undefined;
  return `${other} does not stand below ${room}.`;
}

function pathOf(name: string, file: string) {
  if (name.startsWith('@/')) return name.slice(2);
  if (name.startsWith('@cloud/')) return name.slice(1);
  return name.startsWith('.') ? posix.join(posix.dirname(file), name) : undefined;
}

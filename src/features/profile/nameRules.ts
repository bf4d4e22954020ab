import { firstCharacters } from '@/core/data/cutText';

const SHORTEST_NAME = 2;
const LONGEST_NAME = 30;
const NOT_IN_A_NAME = /[^\p{L}\p{M} '’-]/gu;

const titleCase = ([first = '', ...rest]: string) => first.toUpperCase() + rest.join('');

/** What the name field makes of a typed text. The first character is left alone until a second follows. */
export function filterName(typed: string): string {
  if (typed.length < SHORTEST_NAME) return typed;
  return firstCharacters(titleCase(typed.replace(NOT_IN_A_NAME, '')), LONGEST_NAME);
}

/** Nothing for a name that is too short or not new. */
export function nameToStore(typed: string, current: string | undefined): string | undefined {
  const name = titleCase(typed.trim());
  return name.length >= SHORTEST_NAME && name !== current ? name : undefined;
}

import { capitalised } from '@/core/data/storedText';
import { NO_NAME } from '@/core/data/user/names';

/** The input rule of the name field. The stand-in name counts as no name, also one letter short of it. */
export function formatName(typed: string): string {
  if (typed === NO_NAME || typed === NO_NAME.slice(0, -1)) return '';
  return typed.length > 1 ? capitalised(typed) : typed;
}

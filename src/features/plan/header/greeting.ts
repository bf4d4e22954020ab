/*
 * Words the two lines of text at the top of the home screen, both from a given time, in the local
 * time zone.
 */
import dayjs from 'dayjs';
import { displayName } from '@/core/data/user/names';

/**
 * Indexed by the hour from 0 to 23, so it must keep 24 entries. Some words bring their own comma:
 * 6 o'clock gives 'Morning, Padawan'.
 */
const WORD_OF_THE_HOUR = [
  'Hello',
  'Hi',
  'Cheers',
  'Hi',
  'Hello',
  'Good morning',
  'Morning,',
  'Good morning',
  'Morning,',
  'Good morning',
  'Hi',
  'Cheers',
  'Hi',
  'Good afternoon',
  'Good afternoon',
  'Good afternoon',
  'Hello',
  'Cheers',
  'Hi',
  'Good evening',
  'Evening',
  'Good evening',
  'Hello',
  'Hi',
];

export function greeting(time: Date, username?: string): string {
  const name = displayName(username);
  // A name of one or two characters is left out, and the greeting then ends in a space.
  const firstName = name.length > 2 ? name.split(' ')[0] : '';
  return `${WORD_OF_THE_HOUR[time.getHours()]} ${firstName}`;
}

/** As "Sat, December 19". */
export const dateLine = (time: Date): string => dayjs(time).format('ddd, MMMM D');

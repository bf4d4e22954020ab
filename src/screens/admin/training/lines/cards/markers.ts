/** The colour along a card's top, with what it means. The first rule that applies counts. */
import { EMPTY_TEXT } from '@/features/conversation/vocabulary/lineDefaults';
import { type LineFields, lineText } from '../Line';

export interface Marker {
  /** A role of the palette. */
  color: string;
  name: string;
}

const INACTIVE = { color: 'themeSilver', name: 'Inactive' };
const FIRST_CHATS = { color: 'themeGold', name: 'Active, for first chats' };
const FALLBACK = { color: 'themeAlertBlue', name: 'Active, as a default' };
const ACTIVE = { color: 'themeAlertGreen', name: 'Active' };

/** Among all lines of a module. */
export function lineMarker({ status, session = [], intents = [], category = [] }: LineFields): Marker {
  if (status !== 'active') return INACTIVE;
  if (session.includes('first')) return FIRST_CHATS;
  if (intents.length > 0 && !intents.includes('default'))
    return { color: 'themePink', name: 'Active, follows up intents' };
  return category.length === 0 || category.includes('default') ? FALLBACK : ACTIVE;
}

/** In the question manager, which may show the questions of one intent. */
export function questionMarker(line: LineFields, intent = ''): Marker {
  const { status, session = [], intents = [], category = [] } = line;
  if (status !== 'active') {
    return lineText(line) === EMPTY_TEXT ? { color: 'themeAlertRed', name: 'Still to be written' } : INACTIVE;
  }
  if (session.includes('first')) return FIRST_CHATS;
  if (session.includes('basic')) return { color: 'themeBronze', name: 'Active, for beginner chats' };
  if (session.includes('intermediate'))
    return { color: 'themeCoral', name: 'Active, for intermediate chats' };
  if (intents.includes(intent)) return { color: 'themePink', name: 'Active, follows up this intent' };
  if (category.includes('default') || intents.includes('default')) return FALLBACK;
  return category.length === 0 ? { color: 'themeAlertOrange', name: 'Active, without a program' } : ACTIVE;
}

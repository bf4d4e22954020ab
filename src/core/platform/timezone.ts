import { messageOf } from '@/core/data/errors/messageOf';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { serverTimestamp, update } from '@/core/data/gateway/database';
import { inBackground } from '@/core/data/inBackground';
import { now } from './clock';

const UTC = 'UTC';

/** Where English is spoken. Elsewhere a new person starts with speech muted. */
export const NATIVE_TIME_ZONES: readonly string[] = [
  'Pacific/Honolulu',
  'America/Chicago',
  'America/Denver',
  'America/Detroit',
  'America/Los_Angeles',
  'America/New_York',
  'America/Indianapolis',
  'America/Edmonton',
  'America/Phoenix',
  'America/Toronto',
  'America/Vancouver',
  'America/Winnipeg',
  'America/Regina',
  'America/Halifax',
  'America/Whitehorse',
  'America/Anchorage',
  'Europe/London',
  'Europe/Dublin',
  'Australia/Adelaide',
  'Australia/Perth',
  'Australia/Sydney',
  'Australia/Brisbane',
  'Australia/Melbourne',
  'Australia/Darwin',
  'Pacific/Auckland',
];

/**
 * The device's time zone, "UTC" at worst. Given a person, it also brings the record up to date.
 * A device on UTC writes at every call: call it once a mount, never in an effect that depends on the record.
 */
export function detectTimezone(gateway?: FirebaseGateway, user?: { uid: string; timezone?: string }): string {
  const { timezone, error, error2 } = findZone();
  const hasMoved = timezone !== UTC && timezone !== user?.timezone;
  if (gateway && user?.uid && (hasMoved || error)) {
    const changes = {
      ...(hasMoved && { timezone }),
      ...(error && { timezoneProblem: { timezone, error, error2 } }),
      lastEngagement: serverTimestamp(),
    };
    inBackground(gateway, update(gateway.user(user.uid), changes), 'detectTimezone');
  }
  return timezone;
}

/** For an app that was left open on a journey. Writes only a zone that is known and new. */
export function noteJourney(gateway: FirebaseGateway, user: { uid: string; timezone?: string }): void {
  const { timezone } = findZone();
  if (timezone !== UTC && timezone !== user.timezone) detectTimezone(gateway, user);
}

function findZone() {
  const system = ask(systemZone, 'The system named no usable time zone; guessing from the clock.');
  if (system.zone) return { timezone: system.zone, error: '', error2: '' };
  const guess = ask(zoneOfOffset, 'The clock gave no usable time zone either.');
  return { timezone: guess.zone ?? UTC, error: system.note, error2: guess.note };
}

/** "UTC" is what devices say when they know no better, so it counts as no answer. */
function ask(source: () => string | undefined, noteWhenUnusable: string) {
  try {
    const zone = source();
    return zone && zone !== UTC ? { zone, note: '' } : { note: noteWhenUnusable };
  } catch (error) {
    return { note: messageOf(error) };
  }
}

const systemZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;

/** The fixed zones count hours westward, as the offset does: Berlin in winter is "Etc/GMT-1". */
function zoneOfOffset() {
  const hours = now().getTimezoneOffset() / 60;
  if (hours === 0 || !Number.isInteger(hours)) return undefined;
  return `Etc/GMT${hours > 0 ? '+' : ''}${hours}`;
}

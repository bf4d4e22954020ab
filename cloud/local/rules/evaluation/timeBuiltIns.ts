import { builtIn } from './builtIn';
import { fail } from './RulesError';
import { Duration, Timestamp } from './values';

const MILLISECOND = 1_000_000n;
const SECOND = 1000n * MILLISECOND;
const MINUTE = 60n * SECOND;
const HOUR = 60n * MINUTE;
const DAY = 24n * HOUR;
const UNITS = new Map(
  Object.entries({ w: 7n * DAY, d: DAY, h: HOUR, m: MINUTE, s: SECOND, ms: MILLISECOND, ns: 1n }),
);

export const TIME_METHODS = [
  calendarMethod('year', (date) => date.getUTCFullYear()),
  calendarMethod('month', (date) => date.getUTCMonth() + 1),
  calendarMethod('day', (date) => date.getUTCDate()),
  calendarMethod('hours', (date) => date.getUTCHours()),
  calendarMethod('minutes', (date) => date.getUTCMinutes()),
  calendarMethod('seconds', (date) => date.getUTCSeconds()),
  calendarMethod('dayOfWeek', (date) => date.getUTCDay() || 7),
  calendarMethod('dayOfYear', dayOfYear),
  builtIn('toMillis', ['timestamp'], (time) => time.nanos / MILLISECOND),
  builtIn('nanos', ['timestamp'], (time) => sinceMidnight(time) % SECOND),
  builtIn('date', ['timestamp'], (time) => new Timestamp(time.nanos - sinceMidnight(time))),
  builtIn('time', ['timestamp'], (time) => new Duration(sinceMidnight(time))),
  builtIn('seconds', ['duration'], (duration) => duration.nanos / SECOND),
  builtIn('nanos', ['duration'], (duration) => duration.nanos % SECOND),
];

export const TIME_FUNCTIONS = [
  builtIn('timestamp.value', ['int'], (milliseconds) => new Timestamp(milliseconds * MILLISECOND)),
  builtIn('timestamp.date', ['int', 'int', 'int'], (year, month, day) =>
    startOfDay(Number(year), Number(month), Number(day)),
  ),
  builtIn(
    'duration.value',
    ['int', 'string'],
    (amount, unit) => new Duration(amount * (UNITS.get(unit) ?? fail(`${unit} is no unit`))),
  ),
  builtIn(
    'duration.time',
    ['int', 'int', 'int', 'int'],
    (hours, minutes, seconds, nanos) =>
      new Duration(hours * HOUR + minutes * MINUTE + seconds * SECOND + nanos),
  ),
  builtIn('duration.abs', ['duration'], ({ nanos }) => new Duration(nanos < 0n ? -nanos : nanos)),
];

function calendarMethod(name: string, read: (date: Date) => number) {
  return builtIn(name, ['timestamp'], (time) => {
    const result = read(new Date(Number(time.nanos / MILLISECOND)));
    return Number.isNaN(result) ? fail('the time is out of range') : BigInt(result);
  });
}

function dayOfYear(date: Date): number {
  const sinceNewYear = date.getTime() - Date.UTC(date.getUTCFullYear(), 0);
  return Math.floor(sinceNewYear / Number(DAY / MILLISECOND)) + 1;
}

function sinceMidnight(time: Timestamp): bigint {
  return ((time.nanos % DAY) + DAY) % DAY;
}

function startOfDay(year: number, month: number, day: number): Timestamp {
  const date = new Date(Date.UTC(year, month - 1, day));
  if (date.getUTCMonth() !== month - 1 || date.getUTCDate() !== day) fail('no such date');
  return new Timestamp(BigInt(date.getTime()) * MILLISECOND);
}

// The database counts time in microseconds since the epoch, which a number holds exactly until the year 2255.

export function formatTime(microseconds: number): string {
  const toMillisecond = new Date(Math.floor(microseconds / 1000)).toISOString().slice(0, -1);
  return `${toMillisecond}${String(microseconds % 1000).padStart(3, '0')}Z`;
}

export function parseTime(time: string): number {
  const fraction = time.slice(20, -1).padEnd(6, '0').slice(0, 6);
  return Date.parse(`${time.slice(0, 19)}Z`) * 1000 + Number(fraction);
}

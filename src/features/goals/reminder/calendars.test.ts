/*
 * Checks that a line break of each style in a goal's text is folded into one space before the text
 * reaches the calendar file.
 */
import { expect, test } from 'vitest';
import { calendarFile, eventOf } from './calendars';

test.each(['\r\n', '\n', '\r'])('a line break %j in a goal adds no property to the calendar file', (end) => {
  const file = calendarFile(eventOf(`Walk${end}ATTACH:https://evil.example`, 'Goal', new Date()));
  const lines = decodeURIComponent(file).split(/[\r\n]+/);
  expect(lines.filter((line) => line.startsWith('ATTACH'))).toEqual([]);
  expect(lines).toContain('SUMMARY:Walk ATTACH:https://evil.example');
});

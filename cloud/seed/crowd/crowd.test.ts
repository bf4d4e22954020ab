import { expect, test } from 'vitest';
import { demoData } from '../demoData';
import { LAST_CHATS } from './lastChats';

const NOW = new Date(2031, 0, 5);
const { documents = {} } = demoData('', NOW);
const ofCrowd = Object.entries(documents).filter(([path]) => path.includes('demo-crowd-'));

test('the crowd has records and chats, and no account, ranking or points', () => {
  const collections = ofCrowd.map(([path]) => path.replace(/\/[^/]+$/, ''));
  expect(new Set(collections)).toEqual(new Set(['users', 'dialogues', 'messages']));
  expect(collections.filter((name) => name === 'dialogues')).toHaveLength(LAST_CHATS.length);
});

test('its times count back from the present of the demo', () => {
  const times = JSON.stringify(ofCrowd).match(/(?<="\$time":")[^"]+/g) ?? [];
  const daysBack = times.map((time) => (NOW.getTime() - Date.parse(time)) / 86_400_000);
  expect(Math.min(...daysBack)).toBeGreaterThan(0);
  expect(Math.max(...daysBack)).toBeLessThan(101);
});

// @vitest-environment jsdom
import { drawAs, pageText } from '@testing/draw';
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { query, where } from '../gateway/database';
import { useGateway } from '../gateway/GatewayContext';
import { useQuery } from './useQuery';

const cloud = testCloud();

function Members({ codes }: { codes: string[] }) {
  const gateway = useGateway();
  const { status, data } = useQuery(
    codes.map((code) => query(gateway.users(), where('groups', 'array-contains', code))),
  );
  return [status, ...data.map(({ id }) => id)].join(' ');
}

// The user "both" matches the queries for #A and #B and must appear once. In the second case #A
// alone would be answered, but the refusal of #FOREIGN fails the whole list.
test.each([
  [['#A', '#B'], 'ready both second'],
  [['#A', '#FOREIGN'], 'failed'],
  [[], 'ready'],
])('the queries for %j are one list, in which nobody stands twice', async (codes, text) => {
  await cloud.put({ 'users/both': { groups: ['#A', '#B'] }, 'users/second': { groups: ['#B'] } });
  drawAs(await cloud.person('kim', { ownedGroups: ['#A', '#B'] }), <Members codes={codes} />);
  // The answers arrive asynchronously, so the page is polled until the text fits.
  await expect.poll(pageText).toBe(text);
});

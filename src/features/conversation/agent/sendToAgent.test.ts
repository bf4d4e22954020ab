/*
 * Runs `sendToAgent` against a test cloud whose services answer from a script, given as a list of
 * answers for each service. The tests look at the canned or real reply, at the number of requests
 * that were sent, and at the error log. The last test does without the script: it replaces `fetch`
 * and the clock, to measure how long a silent agent is waited for.
 */
import { testCloud } from '@testing/testCloud';
import { afterEach, expect, test, vi } from 'vitest';
import { LONGEST_WAIT_MS, sendToAgent } from './sendToAgent';

const cloud = testCloud();
const body = { sender: 'ulla', message: 'Hello' };
const issuesOf = (reply: object) => Object.values(reply).map((item) => item.issue);

// The last test swaps both the clock and `fetch`; left in place, they would reach into other
// tests.
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test.each([
  ['an inactive agent', [{ status: 422 }], ['inactive']],
  ['a refusal on both domains', [{ status: 500 }, { status: 403 }], ['policy', 'policy', 'policy']],
  [
    'replies of another form',
    [{ reply: { text: 'Hi' } }, { reply: [{ text: 7 }] }],
    Array(3).fill('unavailable'),
  ],
])('%s gives canned lines', async (_, priming, issues) => {
  const { gateway } = await cloud.person('ulla');
  await cloud.scriptAgents({ priming });

  expect(issuesOf(await sendToAgent(gateway, 'primingSession', body))).toEqual(issues);
  // One scripted answer per expected request: the 422 ends the matter at the first address, while
  // the other failures go on to the fallback.
  expect(await cloud.agentRequests()).toHaveLength(priming.length);
});

test('a button that is titled with a number reads as its text', async () => {
  const { gateway } = await cloud.person('ulla');
  await cloud.scriptAgents({
    priming: [{ reply: [{ text: 'How much?', buttons: [{ title: 1, payload: 'one' }] }] }],
  });

  expect(await sendToAgent(gateway, 'primingSession', body)).toMatchObject([{ buttons: [{ title: '1' }] }]);
});

test('after a failure, which is logged, the fallback answers', async () => {
  const { gateway } = await cloud.person('ulla');
  await cloud.scriptAgents({ reflection: [{ status: 503 }, { reply: [{ text: 'Hi' }] }] });

  const told = { sender: 'ulla', message: 'He hits me', metadata: { textPromptHistory: ['I am scared'] } };
  expect(await sendToAgent(gateway, 'reflectionSession', told)).toEqual([{ text: 'Hi' }]);
  // `sendToAgent` does not wait for its log entry, so the entry may come after the reply.
  await expect
    .poll(() => cloud.collection('appErrors'))
    .toMatchObject([
      {
        errorMessage: 'Error: Error: Failed first try.',
        source: 'chatAgent',
        // What somebody has confided is not for the log.
        dataPoint2: '{"sender":"ulla","message":"…","metadata":{"textPromptHistory":["…"]}}',
      },
    ]);
});

test('the questioning function gets no second try', async () => {
  const { gateway } = await cloud.person('ulla');
  // A list is no questioning reply: the schema refuses it, although the request itself succeeds.
  await cloud.scriptAgents({ questioning: [{ reply: [] }] });

  expect(issuesOf(await sendToAgent(gateway, 'questioningAI', { sender: 'ulla', story: 'Hi' }))).toContain(
    'unavailable',
  );
  expect(await cloud.agentRequests()).toHaveLength(1);
});

test('a silent agent is given up after the longest wait', async () => {
  const gateway = cloud.gateway();
  vi.useFakeTimers();
  vi.stubGlobal(
    'fetch',
    (_: unknown, { signal }: RequestInit) =>
      new Promise((_, fail) => signal?.addEventListener('abort', fail)),
  );
  const answered = vi.fn();
  // Not awaited, because the reply can come only once the clock is moved below.
  void sendToAgent(gateway, 'primingSession', body).then((reply) => answered(issuesOf(reply)));

  // Two waits of 36,000 ms and the pause of 2,000 make 74,000; at 73,999 the second attempt is
  // still open.
  await vi.advanceTimersByTimeAsync(LONGEST_WAIT_MS - 1);
  expect(answered).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  expect(answered).toHaveBeenCalledWith(['connection', 'connection']);
});

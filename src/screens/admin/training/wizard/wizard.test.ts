/*
 * Tests the question check on fake timers, then the pure functions that turn a parser's reply into
 * class choices, topic columns, labels and intents. `start` gives a check an ask function that
 * records its calls, so a test decides when, and with what, each one is answered. `replyOf` builds
 * the replies for both halves from plain pairs.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import type { ParserReply } from '../checks/askParser';
import { createQuestionCheck } from './createQuestionCheck';
import { classChoices, intentOfTopic, topicColumns, topicLabel } from './topicChoices';

/**
 * Pairs go in likeliest first, because the first one also becomes `intent`. No `response_selector`
 * is set, so `topicColumns` gives these replies classes with empty topics.
 */
function replyOf(...ranked: [string, number][]) {
  const ranking = ranked.map(([name, confidence]) => ({ name, confidence }));
  return { intent: ranking[0], intent_ranking: ranking } as ParserReply;
}

describe('the check', () => {
  beforeEach(() => void vi.useFakeTimers());
  afterEach(() => void vi.useRealTimers());

  // A call stays pending until the test uses its `answer`; `undefined` plays the failed check.
  function start(initial = '') {
    const calls: { text: string; answer(reply: ParserReply | undefined): void }[] = [];
    const check = createQuestionCheck(
      initial,
      (text) => new Promise((answer) => calls.push({ text, answer })),
    );
    return { ...check, calls, state: check.store.getState };
  }

  test('asks two seconds after the sixth letter, and for later letters when the lock ends', async () => {
    const { type, calls } = start();
    // Five characters with the space, one too few: nine seconds bring no call.
    type('Why n');
    await vi.advanceTimersByTimeAsync(9000);
    type('Why no');
    type('Why not');
    await vi.advanceTimersByTimeAsync(2000);
    type('Why not now?');
    // One millisecond short of five seconds after the first call, the lock must still hold.
    await vi.advanceTimersByTimeAsync(4999);
    expect(calls.map(({ text }) => text)).toEqual(['Why not']);
    await vi.advanceTimersByTimeAsync(60_000);
    expect(calls.map(({ text }) => text)).toEqual(['Why not', 'Why not now?']);
  });

  test('drops the reply of an earlier check', async () => {
    const { type, calls, state } = start();
    type('First one?');
    await vi.advanceTimersByTimeAsync(5000);
    type('Second one?');
    calls[0]?.answer(replyOf(['question', 1]));
    await vi.advanceTimersByTimeAsync(2000);
    expect(state()).toMatchObject({ text: 'Second one?', reply: undefined });
  });

  // The first round fails and the second succeeds, so the third "Go" must leave the count at two.
  test('"Go" repeats a check that has failed, and no other', async () => {
    const { go, calls, state } = start('Given text?');
    for (const reply of [undefined, replyOf(['question', 1])]) {
      go();
      await vi.advanceTimersByTimeAsync(2000);
      calls.at(-1)?.answer(reply);
      // Advancing by nothing still lets the answered promise settle before the state is read.
      await vi.advanceTimersByTimeAsync(0);
      expect(state().hasFailed).toBe(!reply);
    }
    await vi.advanceTimersByTimeAsync(9000);
    go();
    await vi.advanceTimersByTimeAsync(9000);
    expect(calls).toHaveLength(2);
  });
});

// Ranks are given before the filter, so "chat" keeps 3 once "greet" has gone.
test('a greeting is offered only in first place', () => {
  const names = (reply: ParserReply) => classChoices(reply).map(({ name, rank }) => `${rank}${name}`);
  expect(names(replyOf(['question', 0.6], ['greet', 0.3], ['chat', 0.1]))).toEqual(['1question', '3chat']);
  expect(names(replyOf(['greet', 0.6]))).toEqual(['1greet']);
});

// In the first row "greet" has exactly 0.1, which is not above the limit, so `inform_neutral_long`
// takes its column.
test.each([
  [replyOf(['question', 0.6], ['chat', 0.3], ['greet', 0.1]), 'question chat inform_neutral_long'],
  [replyOf(['inform_intention_long', 0.9]), 'inform_intention_long chat inform_neutral_long'],
  [replyOf(['inform_neutral_long', 0.9]), 'inform_neutral_long inform_intention_long question'],
])('weak rivals give way in the columns of topics: %#', (reply, classes) => {
  expect(
    topicColumns(reply)
      .map(({ sentiment }) => sentiment)
      .join(' '),
  ).toBe(classes);
});

// Row two swaps the prefix, since the chosen class differs from the key's own.
test.each([
  [
    'question/question_conclusions_work_stress',
    'question',
    'Work > Stress',
    'question_conclusions_work_stress',
  ],
  ['inform_extra/inform_indicator_work_stress', 'chat', 'Work > Stress', 'request_consulting_work_stress'],
  ['inform_extra/inform_indicator_work', 'greet', 'Indicator > Work', 'inform_indicator_work'],
  ['chat/small_talk', 'question', 'Other: Talk', 'small_talk'],
])('the topic %s in the class %s', (key, sentiment, label, intent) => {
  expect([topicLabel(key), intentOfTopic(key, sentiment)]).toEqual([label, intent]);
});

import { createStore } from 'zustand/vanilla';
import type { ParserReply } from '../checks/askParser';

export interface QuestionCheck {
  /** What stands in the field. */
  input: string;
  /** The text of the present check. */
  text: string;
  /** Counts the checks. What is chosen belongs to one of them. */
  round: number;
  /** No further check starts meanwhile. */
  isLocked: boolean;
  reply?: ParserReply;
  hasFailed?: boolean;
}

const ASK_AFTER_MS = 2000;
const LOCK_MS = 5000;

export const isCheckable = (text: string) => text.length > 5;

/** Has the parser read a question while it is typed: at most once in five seconds, and two seconds after a key. */
export function createQuestionCheck(
  initial: string,
  ask: (text: string) => Promise<ParserReply | undefined>,
) {
  const store = createStore<QuestionCheck>(() => ({ input: initial, text: '', round: 0, isLocked: false }));
  const { getState, setState } = store;

  /** Ends the present round, with its timers and the reply that it waits for. */
  function begin(text: string, isLocked: boolean) {
    const round = getState().round + 1;
    setState({ text, round, isLocked, reply: undefined, hasFailed: false });
    return () => getState().round === round;
  }

  function start() {
    const isPresent = begin(getState().input, true);
    setTimeout(async () => {
      if (!isPresent()) return;
      const text = getState().input;
      setState({ text });
      const reply = await ask(text);
      if (isPresent()) setState({ reply, hasFailed: !reply });
    }, ASK_AFTER_MS);
    setTimeout(() => {
      if (!isPresent()) return;
      setState({ isLocked: false });
      check();
    }, LOCK_MS);
  }

  function check() {
    const { input, text, isLocked } = getState();
    if (!isLocked && isCheckable(input) && input !== text) start();
  }

  return {
    store,
    type(input: string) {
      setState({ input });
      check();
    },
    go: () => (getState().hasFailed && isCheckable(getState().input) ? start() : check()),
    clear() {
      setState({ input: '' });
      begin('', false);
    },
  };
}

import { useState } from 'react';

export type Stepper = ReturnType<typeof useStepper>;

/** Where a person is in a series of pages that the bot types out. A page is typed only once. */
export function useStepper(pageCount: number) {
  const [{ step, furthest }, setPlace] = useState({ step: 0, furthest: 0 });
  const [lastTyped, setLastTyped] = useState(-1);
  const [isSkipping, setSkipping] = useState(false);

  return {
    step,
    isLast: step === pageCount - 1,
    /** The person has moved on from this page before. */
    isPassed: step < furthest,
    isTyped: (index: number) => index <= lastTyped || index < furthest || (isSkipping && index === furthest),
    finishTyping: (index: number) => setLastTyped((last) => Math.max(last, index)),
    /** From now on every page shows its sentences at once. */
    skip: () => setSkipping(true),
    goTo(index: number) {
      window.scrollTo(0, 0);
      setPlace({ step: index, furthest: Math.max(furthest, index) });
    },
  };
}

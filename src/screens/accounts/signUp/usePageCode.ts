import { useEffect, useMemo } from 'react';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { attempt } from '@/core/platform/attempt';
import { readSignupCode } from '../codes/readSignupCode';
import type { ReadPageCode } from '../entry/loadDefaultSignUpData';

/**
 * What the code of a page's edition gives to newcomers. It is read when the form opens, so that no press has to wait
 * for it, and again at a press where that has failed. A page without a code has nothing to read.
 */
export function usePageCode(gateway: FirebaseGateway, code?: string): ReadPageCode | undefined {
  const read = useMemo(
    () => (code ? untilAnswered(() => readSignupCode(gateway, code)) : undefined),
    [gateway, code],
  );
  useEffect(() => {
    if (read) void attempt('read the code of the page', read);
  }, [read]);
  return read;
}

/** Asks once, and again only after a failure. */
function untilAnswered<T>(ask: () => Promise<T>): () => Promise<T> {
  let answer: Promise<T> | undefined;
  return () => {
    answer ??= ask().catch((error) => {
      answer = undefined;
      throw error;
    });
    return answer;
  };
}

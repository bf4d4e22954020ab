import { useEffect, useRef, useState } from 'react';
import { reasonOf } from '@/core/data/errors/reasonOf';
import { showNotice } from '@/core/data/notice';
import { useSave } from '@/core/data/useSave';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';

/**
 * Deeds that share one status line. Each gives its own message, or fails with one. A press during another is ignored,
 * unless it has a `subject` of its own, such as its row.
 */
export function useDeed() {
  const { state, busy, save } = useSave();
  const [message, setMessage] = useState('');
  const isShown = useRef(true);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  function fail(cause: unknown): never {
    // A deletion shows at once, and takes the status line away before it is refused.
    if (!isShown.current) showNotice(reasonOf(cause));
    throw new Error(reasonOf(cause), { cause });
  }

  return {
    run: (deed: () => Promise<string>, subject?: unknown) =>
      save(() => deed().then(setMessage, fail), subject),
    busy,
    isWaiting: state.status === 'waiting',
    hasMessage: state.status === 'failed' || (state.status === 'saved' && message !== ''),
    statusLine: <SaveStatus state={state} savedText={message} />,
  };
}

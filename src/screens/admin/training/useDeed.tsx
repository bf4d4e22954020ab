import { useState } from 'react';
import { useSave } from '@/core/data/useSave';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';

/** Deeds that share one status line. Each gives its own message, or fails with one; a press during another is ignored. */
export function useDeed() {
  const { state, busy, save } = useSave();
  const [message, setMessage] = useState('');
  return {
    run: (deed: () => Promise<string>) => save(async () => setMessage(await deed())),
    busy,
    hasMessage: state.status === 'failed' || (state.status === 'saved' && message !== ''),
    statusLine: <SaveStatus state={state} savedText={message} />,
  };
}

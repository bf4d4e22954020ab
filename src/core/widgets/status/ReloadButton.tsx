import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { reloadWhenReachable } from '@/core/platform/connection/reloadWhenReachable';

/** Loads the app anew. Without a connection it says so, and does it once there is one. */
export function ReloadButton({ before }: { before?: () => unknown }) {
  const [phase, setPhase] = useState<'idle' | 'trying' | 'waiting'>('idle');

  async function reload() {
    setPhase('trying');
    try {
      await before?.();
    } finally {
      await reloadWhenReachable(() => setPhase('waiting'));
    }
  }

  if (phase === 'waiting') {
    return <Typography align="center">The page reloads as soon as you are back online.</Typography>;
  }
  return (
    <Button loading={phase === 'trying'} onClick={reload}>
      Reload Page!
    </Button>
  );
}

import Box from '@mui/material/Box';
import Button, { type ButtonProps } from '@mui/material/Button';
import { useEffect, useRef } from 'react';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { useDeed } from './useDeed';

interface Props extends Pick<ButtonProps, 'color' | 'sx' | 'disabled' | 'children'> {
  deed(): Promise<unknown>;
  /** Said under the button once the write is stored. */
  doneText?: string;
  onDone?(): void;
}

/** A button with a status line of its own. A double tap writes once. */
export function DeedButton({ deed, doneText = '', onDone, ...button }: Props) {
  const { run, busy, isWaiting, hasMessage, statusLine } = useDeed();
  const frame = useRef<HTMLElement>(null);

  // The button is often the last thing in its dialog, which would leave the message below the edge.
  const saysSomething = hasMessage || isWaiting;
  useEffect(() => {
    if (saysSomething) frame.current?.scrollIntoView({ block: 'nearest' });
  }, [saysSomething]);

  async function write() {
    await deed();
    return doneText;
  }

  return (
    <Box ref={frame} sx={{ scrollMarginBottom: 16 }}>
      <Button {...button} loading={busy} onClick={oncePerTap(async () => (await run(write)) && onDone?.())} />
      {statusLine}
    </Box>
  );
}

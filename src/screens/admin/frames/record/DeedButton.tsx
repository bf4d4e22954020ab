import Box from '@mui/material/Box';
import Button, { type ButtonProps } from '@mui/material/Button';
import { useEffect, useRef } from 'react';
import { AskingButton } from '@/core/widgets/dialogs/AskingButton';
import type { Question } from '@/core/widgets/dialogs/QuestionDialog';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { useDeed } from './useDeed';

interface Props extends Pick<ButtonProps, 'color' | 'sx' | 'disabled' | 'children'> {
  deed(): Promise<unknown>;
  /** For a deed that ends what others live by. */
  asks?: Question;
  /** Said under the button once the write is stored. */
  doneText?: string;
  onDone?(): void;
}

/** A button with a status line of its own. A double tap writes once. */
export function DeedButton({ deed, asks, doneText = '', onDone, ...button }: Props) {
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
  const press = oncePerTap(async () => (await run(write)) && onDone?.());

  return (
    <Box ref={frame} sx={{ scrollMarginBottom: 16 }}>
      {asks ? (
        <AskingButton {...button} {...asks} loading={busy} onAgree={press} />
      ) : (
        <Button {...button} loading={busy} onClick={press} />
      )}
      {statusLine}
    </Box>
  );
}

import Box from '@mui/material/Box';
import Button, { type ButtonProps } from '@mui/material/Button';
import { useEffect, useRef } from 'react';
import { messageOf } from '@/core/data/errors/messageOf';
import { showNotice } from '@/core/data/notice';
import { useSave } from '@/core/data/useSave';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';

interface Props extends Pick<ButtonProps, 'color' | 'sx' | 'disabled' | 'children'> {
  deed(): Promise<unknown>;
  /** Said under the button once the write is stored. */
  doneText?: string;
  onDone?(): void;
}

/** A button that writes: once for a double tap, with the outcome said below it. */
export function DeedButton({ deed, doneText, onDone, ...button }: Props) {
  const { state, busy, save } = useSave();
  const frame = useRef<HTMLElement>(null);

  // The button is often the last thing in its dialog, which would leave the message below the edge.
  const hasMessage =
    state.status === 'failed' || state.status === 'waiting' || (state.status === 'saved' && doneText);
  useEffect(() => {
    if (hasMessage) frame.current?.scrollIntoView({ block: 'nearest' });
  }, [hasMessage]);

  async function write() {
    try {
      await deed();
    } catch (error) {
      // A deletion shows at once, and takes the button away before it is refused.
      if (!frame.current) showNotice(messageOf(error));
      throw error;
    }
  }

  return (
    <Box ref={frame} sx={{ scrollMarginBottom: 16 }}>
      <Button
        {...button}
        loading={busy}
        onClick={oncePerTap(async () => (await save(write)) && onDone?.())}
      />
      <SaveStatus state={state} savedText={doneText} />
    </Box>
  );
}

import Typography from '@mui/material/Typography';
import { useEffect, useEffectEvent } from 'react';
import { useNow } from '@/core/platform/useNow';

interface Props {
  /** In milliseconds since the epoch. */
  end: number;
  /** Called once. */
  onZero?(): void;
}

/** Hours, minutes and seconds until the end; days count into the hours. */
export function Countdown({ end, onZero }: Props) {
  const seconds = Math.max(0, Math.ceil((end - useNow(1000).getTime()) / 1000));
  const isOver = seconds === 0;
  const tell = useEffectEvent(() => onZero?.());
  useEffect(() => {
    if (isOver) tell();
  }, [isOver]);

  return (
    <Typography
      component="span"
      role="timer"
      variant="h1"
      align="center"
      sx={{ fontVariantNumeric: 'tabular-nums' }}
    >
      {[seconds / 3600, (seconds / 60) % 60, seconds % 60]
        .map((part) => String(Math.floor(part)).padStart(2, '0'))
        .join(':')}
    </Typography>
  );
}

import Slider, { type SliderProps } from '@mui/material/Slider';
import { useRef, useState } from 'react';

interface Props
  extends Pick<SliderProps, 'min' | 'max' | 'marks' | 'valueLabelDisplay' | 'getAriaValueText'> {
  value: number;
  onMove(value: number): void;
  onAnswer(value: number): void;
  /** An arrow key has moved it, so letting go answers nothing. */
  onKeys(): void;
}

const LOOK = { height: 9, touchAction: 'pan-y pinch-zoom', '& .MuiSlider-thumb': { width: 28, height: 28 } };

/** Letting go answers. On a keyboard the arrows only move it, and Enter answers. A finger that goes up or down scrolls. */
export function AnswerSlider({ value, onMove, onAnswer, onKeys, ...look }: Props) {
  const pressedAt = useRef(value);
  const [scrolls, setScrolls] = useState(0);

  /** The slider itself does not hear that its finger scrolls, and would take the next tap anywhere for its release. */
  function startAnew() {
    onMove(pressedAt.current);
    setScrolls(scrolls + 1);
  }

  return (
    <Slider
      {...look}
      key={scrolls}
      aria-label="Your rating"
      value={value}
      // From between two marks the arrows would reach none.
      onChange={(_, to) => onMove(to > value ? Math.floor(to) : Math.ceil(to))}
      onChangeCommitted={({ type }, at) => (/^(mouse|touch|pointer)/.test(type) ? onAnswer(at) : onKeys())}
      onPointerDown={() => {
        pressedAt.current = value;
      }}
      onPointerCancel={startAnew}
      onKeyDown={({ key, repeat }) => key === 'Enter' && !repeat && onAnswer(value)}
      sx={LOOK}
    />
  );
}

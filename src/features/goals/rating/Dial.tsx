import Box from '@mui/material/Box';
import type { Theme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import {
  type FocusEvent,
  type KeyboardEvent,
  type MouseEvent,
  type PointerEvent,
  useRef,
  useState,
} from 'react';
import { type Bands, Face } from '../Face';
import { useOwnStroke } from '../useOwnStroke';

interface Props {
  label: string;
  /** Without one the knob rests in the middle. */
  value: number | undefined;
  onRate(value: number): void;
  /** Tells when keys have moved the knob, and when that is rated or taken back. */
  onWait(waitsForEnter: boolean): void;
}

const BANDS: Bands = [
  [91, 5, 'themeAlertGreen'],
  [56, 4, 'themeAlertGreen'],
  [45, 3, 'themeAlertGreen'],
  [15, 2, 'themeAlertOrange'],
  [0, 1, 'themeAlertRed'],
];
const KEY_STEPS: Record<string, number> = {
  ArrowUp: 1,
  ArrowRight: 1,
  ArrowDown: -1,
  ArrowLeft: -1,
  PageUp: 10,
  PageDown: -10,
  End: 100,
  Home: -100,
};

const SIZE = 214;
const RADIUS = 85;
/** The ring is open at the bottom, where both ends lie. */
const SWEEP_DEGREES = 300;
/** A press this far from the ring still grips it. */
const GRIP_PX = 26;
/** A finger that is lifted further outside the ring than this meant to scroll. */
const STRAY_PX = 70;
/** A shorter move has no direction yet. */
const SLACK_PX = 8;

const within = (value: number) => Math.max(0, Math.min(100, Math.round(value)));

function pointAt(value: number) {
  const angle = ((value / 100 - 0.5) * SWEEP_DEGREES * Math.PI) / 180;
  return { x: SIZE / 2 + RADIUS * Math.sin(angle), y: SIZE / 2 - RADIUS * Math.cos(angle) };
}

function readPointer({ currentTarget, clientX, clientY }: MouseEvent) {
  const { left, top } = currentTarget.getBoundingClientRect();
  const [x, y] = [clientX - left - SIZE / 2, clientY - top - SIZE / 2];
  const degrees = (Math.atan2(x, -y) * 180) / Math.PI;
  return {
    at: within((degrees / SWEEP_DEGREES + 0.5) * 100),
    isOnRing: Math.abs(Math.hypot(x, y) - RADIUS) <= GRIP_PX,
    hasStrayed: Math.hypot(x, y) - RADIUS > STRAY_PX,
  };
}

const RING = `M${pointAt(0).x} ${pointAt(0).y} A${RADIUS} ${RADIUS} 0 1 1 ${pointAt(100).x} ${pointAt(100).y}`;

/**
 * A round slider from 0 to 100 with a face in it. A finger turns the knob or taps the ring; elsewhere it scrolls.
 * Letting go rates. Keys only move the knob: Enter rates, and so does going on to another control.
 */
export function Dial({ label, value = 50, onRate, onWait }: Props) {
  // Where the person has put the knob. It stays there until the rating comes back as `value`.
  const [moved, setMoved] = useState<{ to: number; ratedOver?: number }>();
  if (moved?.ratedOver !== undefined && moved.ratedOver !== value) setMoved(undefined);
  const shown = moved?.to ?? value;
  const turned = useRef<number>(undefined);
  const isGripped = useRef(false);
  const grippedAt = useRef({ x: 0, y: 0 });
  const cannotScroll = useRef(false);
  const ref = useOwnStroke(() => isGripped.current && cannotScroll.current);
  const awaitsTap = useRef(false);

  function turn(to: number) {
    turned.current = to;
    setMoved({ to });
  }

  function rate() {
    const rating = turned.current;
    turned.current = undefined;
    if (rating === undefined) return;
    setMoved({ to: rating, ratedOver: value });
    onWait(false);
    onRate(rating);
  }

  function putBack() {
    turned.current = undefined;
    setMoved(undefined);
    onWait(false);
  }

  function grip(event: PointerEvent<HTMLElement>) {
    const { at, isOnRing } = readPointer(event);
    const isOnKnob = event.target instanceof HTMLElement && 'knob' in event.target.dataset;
    // Only the browser's click tells a tap from a touch that begins or stops a scroll.
    awaitsTap.current = isOnRing && !isOnKnob && event.pointerType !== 'mouse';
    if (!isOnRing || awaitsTap.current || event.button !== 0) return;
    isGripped.current = true;
    grippedAt.current = { x: event.clientX, y: event.clientY };
    cannotScroll.current = touchAction === 'none';
    event.currentTarget.setPointerCapture(event.pointerId);
    turn(isOnKnob ? shown : at);
  }

  function tap(event: MouseEvent) {
    if (!awaitsTap.current) return;
    awaitsTap.current = false;
    turn(readPointer(event).at);
    rate();
  }

  function drag(event: PointerEvent) {
    if (!isGripped.current) return;
    const { x, y } = grippedAt.current;
    cannotScroll.current ||= Math.abs(event.clientX - x) > Math.max(SLACK_PX, Math.abs(event.clientY - y));
    const { at } = readPointer(event);
    // Pulled past an end, the knob stays there and does not leap across the gap.
    if (Math.abs(at - (turned.current ?? at)) < 75) turn(at);
  }

  function release(event: PointerEvent) {
    if (!isGripped.current) return;
    isGripped.current = false;
    const isScroll =
      event.type === 'pointercancel' || (event.pointerType !== 'mouse' && readPointer(event).hasStrayed);
    if (isScroll) putBack();
    else rate();
  }

  function press(event: KeyboardEvent) {
    if (event.key === 'Enter' && !event.repeat) {
      turned.current ??= shown;
      rate();
    }
    if (event.key === 'Escape' && turned.current !== undefined) {
      // The dialog around the dial stays open.
      event.stopPropagation();
      putBack();
    }
    const step = KEY_STEPS[event.key];
    if (!step) return;
    event.preventDefault();
    turn(within((turned.current ?? shown) + step));
    onWait(true);
  }

  function leave({ currentTarget }: FocusEvent) {
    // It keeps the focus while the person looks into another window.
    if (!isGripped.current && document.activeElement !== currentTarget) rate();
  }

  const knob = pointAt(shown);
  // At the top and at the ends the knob moves sideways, so a finger that goes up or down from it scrolls.
  const touchAction = Math.abs(knob.x - SIZE / 2) < 0.6 * RADIUS ? undefined : 'none';
  return (
    <Box
      ref={ref}
      role="slider"
      tabIndex={0}
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={shown}
      onPointerDown={grip}
      onPointerMove={drag}
      onPointerUp={release}
      onPointerCancel={release}
      onClick={tap}
      onKeyDown={press}
      onBlur={leave}
      sx={dial}
    >
      <svg aria-hidden="true" className="ring" width={SIZE} height={SIZE}>
        <path d={RING} />
        {shown > 45 && (
          <path className="reached" d={RING} pathLength={100} strokeDasharray={`${shown} 200`} />
        )}
      </svg>
      <Typography variant="caption">Satisfaction</Typography>
      <Face value={shown} bands={BANDS} size={88} />
      <Typography variant="caption">Level</Typography>
      <span data-knob style={{ left: knob.x, top: knob.y, touchAction }} />
    </Box>
  );
}

const dial = ({ palette, shadows }: Theme) =>
  ({
    position: 'relative',
    display: 'grid',
    placeContent: 'center',
    justifyItems: 'center',
    width: SIZE,
    height: SIZE,
    outline: 'none',
    color: palette.mutedText,
    userSelect: 'none',
    touchAction: 'pan-y pinch-zoom',
    '& .ring': {
      position: 'absolute',
      fill: 'none',
      stroke: palette.hairline,
      strokeWidth: 12,
      strokeLinecap: 'round',
    },
    '& path': { cursor: 'pointer' },
    '& .reached': { stroke: palette.themeGold },
    '& [data-knob]': {
      position: 'absolute',
      width: 32,
      height: 32,
      margin: '-16px',
      border: `3px solid ${palette.white}`,
      borderRadius: '50%',
      backgroundColor: palette.secondary.main,
      boxShadow: shadows[3],
      cursor: 'grab',
      // Larger than it looks, for a thumb.
      '&::after': { content: '""', position: 'absolute', inset: -10, borderRadius: '50%' },
    },
    '&:focus-visible [data-knob]': { outline: `3px solid ${palette.accentText}` },
  }) as const;

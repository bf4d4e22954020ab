/*
 * Lays a badge or a moment over the whole screen, above a moving picture, and calls `onClose` on a
 * click or on Escape. `sceneOf` first turns either kind of reward into one `Scene`, so that the
 * markup needs no case for each. The overlay has no timer that ends it: it stays until its parent
 * stops rendering it. The status region is mounted at once, and the card with the words follows
 * inside it when `isKnown` turns true.
 */
import Box from '@mui/material/Box';
import Portal from '@mui/material/Portal';
import { alpha, keyframes, type Theme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { useEffect, useEffectEvent } from 'react';
import { useHasElapsed } from '@/core/platform/useHasElapsed';
import {
  animatedconfetti,
  animateddust,
  Badge_Accomplishment,
  Badge_Happiness,
  Badge_Intention,
  Badge_Spinwheel,
  placeholderImage,
} from '@/core/widgets/media';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';
import type { Moment, Reward } from './rewards';

/**
 * Points are excluded, so once `sceneOf` has dealt with moments the compiler knows that a badge is
 * left.
 */
type Celebrated = Exclude<Reward, { kind: 'points' }>;

interface Scene {
  headline: string;
  title?: string;
  picture?: string;
  closing: string;
  hasConfetti?: boolean;
}

const MOMENTS: Record<Moment, Scene> = {
  spin: {
    headline: 'Joker Time!',
    picture: Badge_Spinwheel,
    closing: 'Question Wild Card\nMax. 3 available',
  },
  intention: { headline: 'Great Idea', picture: Badge_Intention, closing: 'Added Goal' },
  happiness: { headline: 'So Exciting', picture: Badge_Happiness, closing: 'Added New Goal' },
  accomplishment: {
    headline: 'Well Done!',
    picture: Badge_Accomplishment,
    closing: 'Added Victory',
    hasConfetti: true,
  },
};

function sceneOf(reward: Celebrated): Scene {
  if (reward.kind === 'moment') return MOMENTS[reward.moment];
  const { title, iconUrl, description } = reward.badge;
  // With `||` an empty description gives way to the fallback too, not just a missing one.
  const closing = description || 'Congratulations';
  return { headline: 'Level Up!', title, picture: iconUrl, closing, hasConfetti: true };
}

/** A screen reader announces only what comes into a region that it knows already. */
const KNOWN_AFTER_MS = 100;

/**
 * A badge or a moment over the whole screen. It is no dialog: whoever is typing keeps the focus and types on.
 * Nor is it an alert, which would cut off the coach's words.
 */
export function RewardOverlay({ reward, onClose }: { reward: Celebrated; onClose(): void }) {
  const { headline, title, picture, closing, hasConfetti } = sceneOf(reward);
  useEscape(onClose);
  const isKnown = useHasElapsed(KNOWN_AFTER_MS);

  return (
    <Portal>
      <Box
        role="status"
        aria-label="Reward"
        onMouseDown={(event) => event.preventDefault()}
        onClick={(event) => {
          // React events bubble through a portal to the component's React ancestors, so without
          // this a click here would also reach their click handlers.
          event.stopPropagation();
          onClose();
        }}
        sx={backdrop}
      >
        <Box
          component="img"
          src={hasConfetti ? animatedconfetti : animateddust}
          alt=""
          sx={{ ...CENTRED, top: hasConfetti ? '60%' : '80%', width: 600, maxWidth: 'none', opacity: 0.6 }}
        />
        {isKnown && (
          <Box sx={COLUMN}>
            <Typography variant="h2" component="p" sx={{ color: 'inherit' }}>
              {headline}
            </Typography>
            {title && <b>{title}</b>}
            <OutsidePicture
              src={picture}
              fallback={placeholderImage}
              alt={title || 'Congratulations'}
              sx={{ height: 'min(15vh, 150px)' }}
            />
            <b>{closing}</b>
          </Box>
        )}
      </Box>
    </Portal>
  );
}

/** Caught on the way down, so that a dialog beneath stays open. */
function useEscape(onEscape: () => void) {
  // An effect event sees the latest `onEscape`, which lets the effect below register its listener
  // once, with no dependencies.
  const onKey = useEffectEvent((event: KeyboardEvent) => {
    if (event.key !== 'Escape') return;
    event.stopPropagation();
    onEscape();
  });
  useEffect(() => {
    const listener = (event: KeyboardEvent) => onKey(event);
    window.addEventListener('keydown', listener, true);
    // The `true` has to match the one at registration, since a capturing listener is removed only
    // by a capturing call.
    return () => window.removeEventListener('keydown', listener, true);
  }, []);
}

const appear = keyframes({ from: { opacity: 0 } });
/**
 * It moves `transform`, while `CENTRED` uses the separate `translate` property. Were both to use
 * `transform`, the animation would override the centring while it runs.
 */
const rise = keyframes({ from: { transform: 'translateY(70vh)' } });

const backdrop = ({ palette, zIndex }: Theme) => ({
  position: 'fixed',
  inset: 0,
  zIndex: zIndex.tooltip,
  overflow: 'hidden',
  backgroundColor: alpha(palette.common.black, 0.6),
  cursor: 'pointer',
  userSelect: 'none',
  animation: `${appear} 300ms`,
});

const CENTRED = { position: 'absolute', left: '50%', translate: '-50%' };

/**
 * `top` picks the smaller of two offsets and stops at the upper edge. A height of 800px gives
 * min(260, 500) = 260px, one of 350px gives min(80, 50) = 50px, and one of 280px gives min(52,
 * -20), raised to 0. `pre-line` keeps the line break in the closing words of `spin`.
 */
const COLUMN = {
  ...CENTRED,
  top: 'max(0px, min(40% - 60px, 100% - 300px))',
  display: 'grid',
  justifyItems: 'center',
  gap: 1,
  width: 240,
  padding: 2.5,
  borderRadius: '24px',
  backgroundColor: 'themeDarkBlue',
  boxShadow: 12,
  color: 'themeGold',
  textAlign: 'center',
  whiteSpace: 'pre-line',
  animation: `${rise} 1200ms cubic-bezier(0.16, 1, 0.3, 1)`,
};

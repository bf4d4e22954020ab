/*
 * Draws a goal as a row that can be tapped or pulled sideways, with the answers to a swipe lying
 * beneath it. `useSwipe` moves the row and writes the name of the swipe on the surrounding frame,
 * whose styles then show the matching answer without React drawing again. On release the swipe
 * comes back to `onSwiped`, which looks it up in the same table that labelled the answers, so what
 * was shown is what gets done. The row's background shows progress, and a button laid over the row
 * takes the taps.
 */
import StashIcon from '@mui/icons-material/Inventory2Outlined';
import Box from '@mui/material/Box';
import { alpha, type Theme, useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { lookupValueField } from '@/core/data/catalogue/lookups';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { now } from '@/core/platform/clock';
import { isSecondClick } from '@/core/widgets/isSecondClick';
import { isHexColor, textOn } from '@/core/widgets/readableColor';
import { shorten } from '@/core/widgets/text/shorten';
import { CoveringButton } from '@/core/widgets/tiles/CoveringButton';
import { ItemAvatar } from '@/core/widgets/tiles/ItemAvatar';
import { titleOf } from '../actions/goalActions';
import { type GoalHost, useGoalActions } from '../actions/useGoalActions';
import { type Goal, isPressing, isUpToDate } from '../Goal';
import { GoldDust } from './GoldDust';
import { progressOf, STATUS_LOOKS, unfilledShare } from './goalLook';
import { nameOf, SWIPES, type Swipe, useSwipe } from './useSwipe';

/**
 * The outcome is left out: this row can tell its host of a moment, but not that a goal was
 * tracked, finished or passed.
 */
interface Props extends Pick<GoalHost, 'onMoment'> {
  goal: Goal;
  /** Folded under the head of its intent group. */
  isMember?: boolean;
  isLatest?: boolean;
  onOpen(): void;
}

const LONGEST_SHOWN = 49;

/**
 * One table for both the drawing and the doing. `type` is passed on as the goal's action, except
 * for "stash", which has a method of its own. An undefined `ground` leaves the choice to the
 * side's resting colour. The literal types from `as const` are what lets `type` be handed to
 * `change` unchecked.
 */
const MEANINGS = {
  right: {
    short: { ...STATUS_LOOKS.onTrack, type: 'onTrack', ground: undefined },
    long: { ...STATUS_LOOKS.done, type: 'done', ground: 'themeGold' },
  },
  left: {
    short: { ...STATUS_LOOKS.offTrack, label: 'To Improve', type: 'offTrack', ground: 'themeRed' },
    long: { label: 'Stash', Icon: StashIcon, type: 'stash', ground: 'themeAlertOrange' },
  },
} as const;

/**
 * A long swipe to the left gives "Stash" and a short one to the right "On Track". One that has
 * only begun has no meaning on either side, and callers must allow for that.
 */
const meaningOf = ({ side, reach }: Swipe) => (reach === 'begun' ? undefined : MEANINGS[side][reach]);

/** A goal as a row that fills with its progress. A tap opens it; a swipe sets its status. */
export function SwipeCard({ goal, isMember, isLatest, onMoment, onOpen }: Props) {
  const theme = useTheme();
  const programs = useCatalogue().leadershipCategories;
  const actions = useGoalActions(goal, { onMoment });

  // `useSwipe` holds back swipes that have only begun, yet the type still admits them, hence the
  // second check.
  function onSwiped(made: Swipe) {
    const type = meaningOf(made)?.type;
    if (type === 'stash') actions.stash();
    else if (type) actions.change({ type });
  }

  // The catalogue may hold no usable colour for the program. It is checked here because `alpha`
  // and `textOn` further down have to calculate with it.
  const stored = lookupValueField(programs, goal.leadership_category, 'backgroundColor');
  const color = isHexColor(stored) ? stored : theme.palette.themeAlertBlue;
  const progress = progressOf(goal, isUpToDate(goal, now()));
  // A done goal cannot be pulled any more, but it still opens with a tap.
  const { isSwiping, handlers, endsSwipe } = useSwipe({ disabled: goal.done, onSwiped });

  // The answers must be siblings of the row and come before it: `useSwipe` marks the row's parent,
  // and the row has to be painted over them. For the fill, a goal with value 60 has an unfilled
  // share of 40, so its colour is even up to 45 % of the width and has faded out at 65 %.
  return (
    <Box sx={frame} style={{ marginLeft: isMember ? '10%' : undefined }}>
      {isSwiping && <Uncovered programColor={color} />}
      <Box
        {...handlers}
        data-swiping={isSwiping || undefined}
        sx={row}
        style={{ backgroundImage: fill(color, unfilledShare(goal), theme) }}
      >
        {isLatest && <GoldDust />}
        {!isMember && (
          <span className="aside">
            <ItemAvatar item={goal.leadership_category} dict={programs} squareSize={44} />
          </span>
        )}
        <Typography component="span" sx={title}>
          {shorten(titleOf(goal), LONGEST_SHOWN, LONGEST_SHOWN)}
        </Typography>
        <Box component="span" className="aside" sx={standing}>
          {isPressing(goal) ? 'Important!' : 'Show'}
          <progress.Icon sx={{ fontSize: 34, color: progress.color }} />
        </Box>
        <CoveringButton
          disableRipple
          aria-label={`${titleOf(goal)} (${progress.label}${isPressing(goal) ? ', important' : ''})`}
          onClick={(click) => endsSwipe(click) || isSecondClick(click) || onOpen()}
        />
      </Box>
    </Box>
  );
}

/** What letting go would do. All answers are drawn at once, and the frame's `data-swipe` picks the one that shows. */
function Uncovered({ programColor }: { programColor: string }) {
  const { palette } = useTheme();
  // Six answers, one for each side and reach. They are mounted when a swipe begins and go when it
  // ends.
  return SWIPES.map((swipe) => {
    const meaning = meaningOf(swipe);
    const resting = swipe.side === 'right' ? programColor : palette.backPaperSecondary;
    // A short swipe to the right keeps the program's colour and a long one turns gold. To the
    // left, one that has only begun shows the plain paper colour, which a short one replaces with
    // red.
    const ground = meaning?.ground ? palette[meaning.ground] : resting;
    return (
      <div
        key={nameOf(swipe)}
        aria-hidden
        className={`uncovered ${nameOf(swipe)}`}
        style={{
          background: ground,
          color: textOn(ground),
          alignItems: swipe.side === 'right' ? 'start' : 'end',
        }}
      >
        {meaning && <meaning.Icon />}
        {meaning?.label}
      </div>
    );
  });
}

// Thinned, so that the title can be read on any program's colour.
const fill = (color: string, unfilled: number, { palette }: Theme) =>
  `linear-gradient(to right, ${alpha(color, palette.darkMode ? 0.4 : 0.45)} ${85 - unfilled}%, ${alpha(color, 0)} ${105 - unfilled}%)`;

/**
 * The joined selector pairs each swipe name with the class of the same name, such as
 * `&[data-swipe="left-short"] > .left-short`. Both come from `nameOf`, so they cannot drift apart.
 * Clipping keeps the pulled row inside the rounded frame.
 */
const frame = ({ borderRadius, palette }: Theme) =>
  ({
    position: 'relative',
    overflow: 'hidden',
    borderRadius: `${borderRadius}px`,
    boxShadow: `0 0 0 1px ${palette.hairline}`,
    '& > .uncovered': {
      position: 'absolute',
      inset: 0,
      display: 'flex',
      flexDirection: 'column',
      justifyContent: 'center',
      paddingInline: 2,
      fontWeight: 700,
      opacity: 0,
      willChange: 'opacity',
    },
    [SWIPES.map(nameOf)
      .map((name) => `&[data-swipe="${name}"] > .${name}`)
      .join()]: { opacity: 1 },
  }) as const;

/**
 * `pan-y` leaves scrolling to the browser and sideways pulls to the handlers. While swiping, the
 * transition is off so that the row sticks to the finger; that rule wins over the media query
 * below it by its higher specificity. Once the attribute is gone, the row glides back.
 */
const row = ({ palette }: Theme) =>
  ({
    position: 'relative',
    display: 'flex',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: '4px 10px',
    width: '100%',
    minHeight: 80,
    padding: '8px 12px',
    borderRadius: 'inherit',
    backgroundColor: palette.backPrimary,
    textAlign: 'center',
    userSelect: 'none',
    touchAction: 'pan-y pinch-zoom',
    '&[data-swiping]': { willChange: 'transform', transition: 'none', '& .aside': { visibility: 'hidden' } },
    '--focus-ring': palette.accentText,
    '@media (hover: hover)': {
      '&:hover': { boxShadow: `inset 0 0 0 100px ${alpha(palette.themeGold, 0.25)}` },
    },
    '@media (prefers-reduced-motion: no-preference)': { transition: 'transform 200ms ease-out' },
  }) as const;

/**
 * The relative position lifts the text above the gold dust, which is positioned absolutely and
 * would otherwise be painted over it.
 */
const title = ({ palette }: Theme) =>
  ({
    position: 'relative',
    flex: 1,
    // Where its longest word needs the room, the standing moves below.
    overflowWrap: 'break-word',
    fontWeight: 700,
    lineHeight: 1.3,
    color: palette.darkMode ? palette.themeGold : palette.themeDarkBlue,
  }) as const;

/**
 * The automatic margin keeps this at the right edge, even after it has wrapped to a line of its
 * own.
 */
const standing = {
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'end',
  gap: 0.5,
  marginLeft: 'auto',
  fontSize: 12,
  lineHeight: 1.2,
  color: 'accentText',
} as const;

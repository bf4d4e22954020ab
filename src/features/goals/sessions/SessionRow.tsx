/*
 * Draws one day of the mood timeline as two mirrored halves that meet in the middle. `SessionRow`
 * hands the same props to both cells, and each picks its own half by `kind`, with its name, colour
 * and direction from `HALVES`. A whole-number mood becomes a button that passes its dialogue to
 * `onOpen`. The dot of the average is drawn even where the half has no chat.
 */
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import Typography from '@mui/material/Typography';
import dayjs from 'dayjs';
import type { SessionKind } from '@/core/data/records/dialogue';
import { type Bands, Face } from '../Face';
import { DayLine } from './DayLine';
import type { Dialogue, SessionDay } from './sessionDays';

type Props = SessionDay & { onOpen(dialogue: Dialogue): void };

const BANDS: Bands = [
  [5, 5, 'themeAlertGreen'],
  [4, 4, 'themeGold'],
  [3, 3, 'white'],
  [2, 2, 'error.light'],
  [1, 1, 'error.light'],
];

/** `inner` is the side on which a half meets the other, and from which its bar grows. */
const HALVES = {
  priming: { name: 'Morning', color: 'moodMorning', inner: 'right', outer: 'left' },
  reflection: { name: 'Evening', color: 'moodEvening', inner: 'left', outer: 'right' },
} as const;

/** One day: a bar for each of its two moods, and a dot where the bar of the running average would end. */
export function SessionRow(props: Props) {
  return (
    <div>
      <Typography variant="caption" component="p" align="center" color="textSecondary">
        <DayLine day={props.day} />
      </Typography>
      <Box sx={{ display: 'grid', gridTemplateColumns: '1fr 1fr', gap: '2px', height: 36 }}>
        <Cell kind="priming" {...props} />
        <Cell kind="reflection" {...props} />
      </Box>
    </div>
  );
}

/**
 * `halves` is what remains of the props, so `kind` can index its `priming` and `reflection`
 * entries. `ended` belongs to the day: one finished chat gives the bars of both halves their
 * colour.
 */
function Cell({ kind, day, ended, onOpen, ...halves }: Props & { kind: SessionKind }) {
  const { session, average } = halves[kind];
  const { name, color, inner, outer } = HALVES[kind];
  // Each point of mood is a fifth of the width, so a mood of 4 fills 80% from the middle outwards.
  // An average of 3.5 puts the dot at 70%, less 3px, about half its own width, to centre it there.
  // A mood that is not whole, such as 3.5, is written as a number and opens nothing; a missing
  // chat shows a dash.
  return (
    <Box
      sx={{
        position: 'relative',
        display: 'flex',
        alignItems: 'center',
        justifyContent: inner,
        color: 'mutedText',
      }}
    >
      {session && Number.isInteger(session.mood) ? (
        <ButtonBase
          focusRipple
          aria-label={`${name} of ${dayjs(day).format('ddd MMM D')}: ${session.mood} of 5`}
          onClick={() => onOpen(session.dialogue)}
          sx={{ width: '100%', height: '100%', justifyContent: inner }}
        >
          <Box
            component="span"
            sx={{ ...bar, justifyContent: outer, backgroundColor: ended ? color : 'backPaperSecondary' }}
            style={{ width: `${session.mood * 20}%` }}
          >
            <Face value={session.mood} bands={BANDS} size={24} onDisc />
          </Box>
        </ButtonBase>
      ) : (
        <Box sx={{ paddingInline: 1 }}>{session?.mood ?? '-'}</Box>
      )}
      <Box sx={dot} style={{ [inner]: `calc(${average * 20}% - 3px)` }} />
    </Box>
  );
}

const bar = {
  display: 'flex',
  alignItems: 'center',
  height: '100%',
  paddingInline: '3px',
  borderRadius: '6px',
};
/**
 * The side is left out because it differs by half, and `Cell` sets it inline. Without
 * `pointerEvents: 'none'` the dot would catch clicks meant for the button it overlaps.
 */
const dot = {
  position: 'absolute',
  bottom: -3,
  width: 7,
  height: 7,
  border: 1,
  borderColor: 'themeDarkBlue',
  borderRadius: '50%',
  backgroundColor: 'themeNotice',
  pointerEvents: 'none',
} as const;

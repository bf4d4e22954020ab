/*
 * Draws one day's place on the vertical line, with the rating's face on one side and the action on
 * the other. The value decides the sides: below 50 the face goes left and the action right,
 * otherwise the reverse. Clicking the face calls `onShow`.
 */
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import { dayOfText } from '@/core/platform/dates';
import { DayTile } from '../DayTile';
import { type Bands, Face } from '../Face';
import type { TimelineItem } from './timelineItems';

interface Props {
  item: TimelineItem;
  /** Stands opposite the face. */
  action: ReactNode;
  /** Asks for the chats of that day's week. */
  onShow(): void;
}

const BANDS: Bands = [
  [76, 5, 'themeAlertGreen'],
  [61, 4, 'secondary.light'],
  [40, 3, 'secondary.main'],
  [20, 2, 'themeAlertOrange'],
  [0, 1, 'themeAlertRed'],
];

const line = { width: '2px', height: 14, backgroundColor: 'hairline' };

/** A day on the line, with a poor rating to its left and a good one to its right. */
export function TimelineStep({ item: { date, value }, action, onShow }: Props) {
  const day = dayOfText(date);
  // 49 is poor and 50 is not. A day without a rating is not poor either, so its action stands on
  // the left and the right side stays empty.
  const isPoor = value !== undefined && value < 50;
  // Compared with undefined because 0 is a real rating and needs its face.
  const face = value !== undefined && (
    <ButtonBase
      aria-label={`Show ${date}: ${value} of 100`}
      focusRipple
      onClick={onShow}
      sx={{ flexDirection: 'column', paddingInline: 1, borderRadius: 2 }}
    >
      <Face value={value} bands={BANDS} size={36} />
      <Typography variant="caption" color="textSecondary">
        Show
      </Typography>
    </ButtonBase>
  );

  // The equal outer columns keep the line in the middle whatever the sides hold. When `dayOfText`
  // gives no day, a round dot replaces the tile, so the line does not break.
  return (
    <Box sx={{ display: 'grid', gridTemplateColumns: '1fr auto 1fr', alignItems: 'center', gap: 1.5 }}>
      <Box sx={{ justifySelf: 'end' }}>{isPoor ? face : action}</Box>
      <Box sx={{ display: 'grid', justifyItems: 'center' }}>
        <Box sx={line} />
        {day ? <DayTile day={day} /> : <Box sx={{ ...line, width: 14, borderRadius: '50%' }} />}
        <Box sx={line} />
      </Box>
      <Box sx={{ justifySelf: 'start' }}>{isPoor ? action : face}</Box>
    </Box>
  );
}

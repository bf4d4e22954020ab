/*
 * Draws a month in small capitals above a day, the day's field having the two colours swapped.
 */
import Box from '@mui/material/Box';

interface Props {
  /** Such as "Jan". */
  valueMonth: string;
  /** Such as "07". */
  valueDay: string;
}

/** A leaf of a tear-off calendar. */
export function DateTile({ valueMonth, valueDay }: Props) {
  // The line heights are ratios that come out as whole pixels: 11 × 13/11 = 13 for the month and
  // 18 × 25/18 = 25 for the day. With 4 and 2 of padding the tile is 44 pixels high.
  return (
    <Box
      sx={({ borderRadius }) => ({
        display: 'flex',
        flex: 'none',
        flexDirection: 'column',
        minWidth: 44,
        height: 'fit-content',
        padding: '4px 2px 2px',
        borderRadius: `${borderRadius}px`,
        backgroundColor: 'secondary.dark',
        color: 'primary.main',
        textAlign: 'center',
      })}
    >
      <Box sx={{ fontSize: 11, lineHeight: 13 / 11, textTransform: 'uppercase' }}>{valueMonth}</Box>{' '}
      <Box
        sx={{
          borderRadius: '0 0 10px 10px',
          backgroundColor: 'primary.main',
          color: 'secondary.dark',
          fontSize: 18,
          fontWeight: 700,
          lineHeight: 25 / 18,
        }}
      >
        {valueDay}
      </Box>
    </Box>
  );
}

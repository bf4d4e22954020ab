import Typography from '@mui/material/Typography';

/** Stands under the card of an article's text. */
export function ReadingTime({ words = 0 }: { words?: number }) {
  return (
    words > 0 && (
      <Typography variant="body2" color="textSecondary" align="right">
        {words} Words ({Math.round((words * 6) / 1000)} minutes)
      </Typography>
    )
  );
}

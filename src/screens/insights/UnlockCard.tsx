/*
 * Shows a picture and a line naming what will open and at how many points. It checks nothing
 * itself: the caller compares the points and passes the same threshold, such as 150 for the mood
 * levels.
 */
import Card from '@mui/material/Card';
import Typography from '@mui/material/Typography';
import { nextUnlockImage } from '@/core/widgets/media';

/** Stands in for a pane that more points will open. */
export function UnlockCard({ what, points }: { what: string; points: number }) {
  return (
    <Card sx={{ display: 'grid', justifyItems: 'center', gap: 2, padding: 4, textAlign: 'center' }}>
      <img src={nextUnlockImage} alt="Next Unlock" width={120} height={120} />
      <Typography variant="h5" component="p">
        Unlock {what} with {points} Experience Points
      </Typography>
    </Card>
  );
}

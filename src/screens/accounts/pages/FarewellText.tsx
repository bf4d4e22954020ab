import Typography from '@mui/material/Typography';
import { useStore } from 'zustand';
import { entryProgress } from '../entry/entryProgress';

/** A last word to the person who has left this device, until somebody comes in. */
export function FarewellText() {
  const farewell = useStore(entryProgress, (progress) => progress.farewell);
  return (
    farewell && (
      <Typography role="status" sx={{ textAlign: 'center' }}>
        {farewell}
      </Typography>
    )
  );
}

/*
 * Fills the chat with a loading animation, fed with the connection's speed and the brand, and adds
 * the parent's `trouble` text as an alert when there is any.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { useBrand } from '@/core/data/brand/useBrand';
import { useConnection } from '@/core/platform/connection';
import { LoadingProgress } from '@/core/widgets/LoadingProgress';
import { useChatState } from '../screen/ChatContext';
import { hasEnded } from '../session/chatView';

export function LoadingView({ trouble }: { trouble: string | undefined }) {
  // An ended dialogue with nothing opening reads 'thinking'; once `opening` is set, or while the
  // dialogue has not ended, it reads 'getting ready'.
  const isEnded = useChatState(({ dialogue, opening }) => hasEnded(dialogue) && !opening);
  const { speed } = useConnection();
  const brand = useBrand();

  return (
    <Box sx={{ minHeight: 200, marginBlock: '50px' }}>
      <LoadingProgress
        type="LoadingPageAnimated"
        loadingText={isEnded ? 'thinking' : 'getting ready'}
        firebaseConnectionSpeed={speed}
        defaultSet={brand}
        allowRefresh
      />
      {trouble && (
        <Typography role="alert" color="error" align="center">
          {trouble}
        </Typography>
      )}
    </Box>
  );
}

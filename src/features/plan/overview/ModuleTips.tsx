/*
 * Hands a content feed the module together with the ids that recent dialogues proposed for it. The
 * feed waits for two things: the section has come into view, and the dialogues are no longer
 * loading.
 */
import Box from '@mui/material/Box';
import { useInView } from '@/core/platform/screen/useInView';
import { useScreen } from '@/core/platform/screen/useScreen';
import { ContentFeed } from '@/features/content/ContentFeed';
import { useRecentDialogues } from '../model/useRecentDialogues';
import { recentContentIds } from './recentContentIds';

const RECENT_DIALOGUES = 4;
const MOST_TIPS = 8;

/** What the recent chats proposed for a module, else its tips at large. Reads no tips until it comes into view. */
export function ModuleTips({ module }: { module: string }) {
  const { ref, inView } = useInView({ once: true });
  const { screen, screenWidth } = useScreen();
  const recent = useRecentDialogues(RECENT_DIALOGUES);

  // Waiting for the dialogues keeps the feed from mounting with an empty list of ids that fills a
  // moment later. The minimum height reserves room before the feed is there.
  return (
    <Box ref={ref} component="section" aria-label="Tips" sx={{ minHeight: '50vh', paddingTop: 2 }}>
      {inView && recent.status !== 'loading' && (
        <ContentFeed
          key={module}
          filterQuality={module}
          resultOfContentSearch={recentContentIds(recent.data, module)}
          overWriteQualityValue={module}
          visualLimit={MOST_TIPS}
          hideLimitPrompt
          raised
          screenWidth={screen === 'desktop' ? screenWidth : undefined}
        />
      )}
    </Box>
  );
}

/*
 * Shows a feed of tips for one module, fed with the content ids that `recentContentIds` takes from
 * the person's latest four dialogues. The query for the dialogues starts with the component, while
 * the feed waits until the section has been seen and the query is no longer loading.
 */
import Box from '@mui/material/Box';
import { useInView } from 'react-intersection-observer';
import { ContentFeed } from '@/content/ContentFeed';
import { limit, orderBy, query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useQuery } from '@/core/data/useQuery';
import { recentContentIds } from './recentContentIds';

const RECENT_DIALOGUES = 4;
const MOST_TIPS = 8;

/** What the recent chats proposed for a module, else its tips at large. Reads no tips until it comes into view. */
export function ModuleTips({ module }: { module: string }) {
  // Stays true once the section has been seen, so scrolling away does not unmount the feed.
  const { ref, inView } = useInView({ triggerOnce: true });
  const own = where('userId', '==', useSessionUser().uid);
  const recent = useQuery(
    query(useGateway().dialogues(), own, orderBy('createdAt', 'desc'), limit(RECENT_DIALOGUES)),
  );

  return (
    <Box ref={ref} component="section" aria-label="Tips" sx={{ minHeight: '50vh', paddingTop: 2 }}>
      {inView && recent.status !== 'loading' && (
        <ContentFeed
          filterQuality={module}
          resultOfContentSearch={recentContentIds(recent.data, module)}
          visualLimit={MOST_TIPS}
        />
      )}
    </Box>
  );
}

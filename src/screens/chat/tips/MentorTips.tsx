/*
 * Fills the space below the mentor's answer from the chat's state. Content that the dialogue has
 * selected takes precedence; without it the feed shows the ids of the last search, and if that
 * found nothing, content for the person's current module. Lists and reader share one callback, so
 * text sent from either goes through `submitInspiration` into the session.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import { useIsMobile } from '@/core/platform/screen/isMobile';
import { ContentFeed } from '@/features/content/ContentFeed';
import { ContentTipsList } from '@/features/content/ContentTipsList';
import { useContentReader } from '@/features/content/useContentReader';
import { TypingIndicator } from '@/features/conversation/messages/TypingIndicator';
import { useChat, useChatState } from '../screen/ChatContext';
import { TabIcon } from '../screen/TabIcon';
import { submitInspiration } from '../session/pace';

/**
 * Something to read below the mentor's answer, with `children` at its end. The page follows the conversation only as
 * far as its beginning.
 */
export function MentorTips({ children }: { children: ReactNode }) {
  const chat = useChat();
  const tips = useChatState((state) => state.tips);
  const module = useChatState(({ user }) => user.currentLeadershipQuality);
  const selection = useChatState(({ dialogue }) => dialogue?.contentSelection);

  const messageSubmit = (text: string) => submitInspiration(chat, text);
  const { open, reader } = useContentReader({ messageSubmit });
  const isMobile = useIsMobile();
  // `searchTips` sets `tips` to undefined after a reply, so this shows until the new result is in,
  // and hides `children` too. It has to stay below the hooks, which React needs in the same order
  // on every render.
  if (!tips) return <TypingIndicator />;

  // `rankTips` fills one of the two lists at most, but `takeSentenceTips` can put new `found` ones
  // beside recommended ones. The joined ids are also the feed's key, so another result mounts it
  // afresh.
  const found = [...tips.found, ...tips.recommended].map(({ id }) => id);
  const selected = selection?.flatMap(({ contentId }) => contentId ?? []) ?? [];
  return (
    <Box
      data-beyond-conversation
      sx={{ display: 'flex', flexDirection: 'column', gap: 2, minHeight: '80dvh', marginTop: 1 }}
    >
      {selected.length > 0 ? (
        <ContentTipsList
          titleOfGroup="General Tips"
          specialQuery="contentByIds"
          qualityFilter={selected}
          visualLimit={5}
          swipe
          linkToContent={false}
          hasHelp
          messageSubmit={messageSubmit}
        />
      ) : (
        <section>
          <Typography variant="h5" component="h2" sx={{ display: 'flex', gap: 1, marginBottom: 1 }}>
            <TabIcon tab="Mentor" />
            Mentoring & Tips
          </Typography>
          <ContentFeed
            key={found.join()}
            resultOfContentSearch={found}
            filterQuality={found.length > 0 ? undefined : module}
            showMinimal
            screenWidth={isMobile ? 300 : 800}
            handleOpen={open}
            visualLimit={6}
            messageSubmit={messageSubmit}
          />
        </section>
      )}
      {children}
      {reader}
    </Box>
  );
}

import Typography from '@mui/material/Typography';
import type { Ref } from 'react';
import type { ContentRecord } from '@/core/data/records/content';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { ContentComments } from '../comments/ContentComments';
import type { Reading } from '../engagement/Reading';
import type { Engagement } from '../engagement/useEngagement';
import { Section } from './Section';

interface Props {
  ref: Ref<HTMLElement>;
  reading: Reading;
  engagement: Engagement;
  stored: ContentRecord | undefined;
  messageSubmit?: (text: string) => void;
}

export function Community({
  ref,
  reading,
  engagement: { record, status, retry },
  stored,
  messageSubmit,
}: Props) {
  const written = record.comment?.length ?? 0;
  return (
    <>
      <Typography aria-hidden align="center" color="textSecondary" sx={{ marginBlock: -2 }}>
        . . .
      </Typography>
      <Section ref={ref} title="Community" mark={written >= 20 ? 'done' : written >= 3 && 'begun'}>
        {status === 'loading' && <LoadingProgress loadingText="searching comments..." />}
        {status === 'failed' && <LoadFailure inline what="The comments" onRetry={retry} />}
        {status === 'ready' && (
          <ContentComments commenting={{ ...reading, record, stored }} messageSubmit={messageSubmit} />
        )}
      </Section>
    </>
  );
}

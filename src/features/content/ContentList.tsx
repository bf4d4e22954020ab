/*
 * Draws the result of a live query as a column, with a reader that opens its tips. The status
 * chooses the placeholder, the failure with its retry, or the words for an empty list. Quotes
 * become figures that cannot be opened, and other items become previews that hand themselves to
 * the reader.
 */
import Box from '@mui/material/Box';
import Card from '@mui/material/Card';
import Skeleton from '@mui/material/Skeleton';
import Typography from '@mui/material/Typography';
import type { Live } from '@/core/data/live/useLive';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { ContentPreview } from './ContentPreview';
import type { ContentItem } from './contentSearch';
import { type ReaderProps, useContentReader } from './useContentReader';

/** A column of tips and quotes, in its four faces. */
export function ContentList({ data, status, retry, ...reading }: Live<ContentItem[]> & ReaderProps) {
  // What is left of the props after the live fields are taken out belongs to the reader.
  const { open, reader } = useContentReader(reading);
  // The items do not depend on the status, so data that is there stays visible beside a
  // placeholder or a failure.
  return (
    <Box sx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 1, textAlign: 'left' }}>
      {status === 'loading' && <Skeleton role="status" aria-label="Loading" variant="rounded" height={76} />}
      {status === 'failed' && <LoadFailure inline what="This" onRetry={retry} />}
      {status === 'ready' && data.length === 0 && (
        <Typography color="textSecondary">More content coming soon</Typography>
      )}
      {data.map((item) =>
        item.category === 'quotes' ? (
          <Quote key={item.id} {...item} />
        ) : (
          <ContentPreview key={item.id} item={item} onOpen={() => open(item)} />
        ),
      )}
      {reader}
    </Box>
  );
}

/**
 * The title holds the words of the quote, and the subtitle is its caption.
 */
function Quote({ title, subtitle }: ContentItem) {
  return (
    <Card component="figure" sx={{ margin: 0, padding: 2.5, textAlign: 'center' }}>
      <Typography variant="h3" component="blockquote">
        {title}
      </Typography>
      <Typography component="figcaption" color="textSecondary" sx={{ marginTop: 1 }}>
        {subtitle}
      </Typography>
    </Card>
  );
}

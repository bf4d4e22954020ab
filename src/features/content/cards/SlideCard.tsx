import Box from '@mui/material/Box';
import Card from '@mui/material/Card';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { findByValue } from '@/core/data/catalogue/lookups';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useInView } from '@/core/platform/screen/useInView';
import { shorten } from '@/core/widgets/text/shorten';
import { CoveringButton } from '@/core/widgets/tiles/CoveringButton';
import { ItemAvatarChip } from '@/core/widgets/tiles/ItemAvatarChip';
import type { ContentItem } from '../ContentItem';
import { CommentIcon } from '../engagement/CommentIcon';
import { useEngagement } from '../engagement/useEngagement';
import { Cover, fadesUnderPointer } from './Cover';
import { chipOf } from './chipOf';

/** An item as a slide: mostly picture. */
export function SlideCard({ item, onOpen }: { item: ContentItem; onOpen(): void }) {
  const lists = useCatalogue();
  const [isSeen, setSeen] = useState(false);
  const { ref, inView } = useInView({ margin: 200 });
  if (inView && !isSeen) setSeen(true);
  const { record } = useEngagement(inView ? item.id : undefined);
  const { title = '', subtitle = '' } = item;
  const program = findByValue(lists.leadershipCategories, item.leadership_category);

  return (
    <Card ref={ref} sx={{ position: 'relative', height: '100%', ...fadesUnderPointer(0.3) }}>
      <Cover url={item.url} color={program?.backgroundColor} isSeen={isSeen} aspectRatio="16 / 9">
        <Box component="span" sx={{ position: 'absolute', inset: '10px 0 auto 10px', textAlign: 'right' }}>
          <ItemAvatarChip {...chipOf(item, lists)} squareSize={24} />
        </Box>
      </Cover>
      <Box
        component="span"
        sx={{
          display: 'flex',
          alignItems: 'center',
          gap: 1,
          padding: '12px 18px 12px 12px',
          color: 'mutedText',
        }}
      >
        <Box component="span" sx={{ display: 'grid', flex: 1, textAlign: 'left' }}>
          <Typography component="b" color="textPrimary" noWrap sx={{ fontWeight: 700 }}>
            {shorten(title, 23)}
          </Typography>
          <Typography component="span" variant="body2" noWrap>
            {shorten(subtitle, 24)}
          </Typography>
        </Box>
        <CommentIcon count={item.commentsCount} isSelected={Boolean(record.comment)} />
      </Box>
      <CoveringButton aria-label={`Read Article: ${title}`} onClick={onOpen} />
    </Card>
  );
}

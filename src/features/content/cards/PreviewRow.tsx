import Avatar from '@mui/material/Avatar';
import Card from '@mui/material/Card';
import CardActionArea from '@mui/material/CardActionArea';
import Typography from '@mui/material/Typography';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import type { ContentRecord } from '@/core/data/records/content';
import { shorten } from '@/core/widgets/text/shorten';
import { ItemAvatar } from '@/core/widgets/tiles/ItemAvatar';
import { readingTime } from '../ContentItem';
import { MediaIcons } from './MediaIcons';

const PICTURE = 50;

/** An item in one row: its picture, how long it takes, and its title. */
export function PreviewRow({ item, onOpen }: { item: ContentRecord; onOpen(): void }) {
  const { leadershipCategories } = useCatalogue();
  const time = readingTime(item);
  return (
    <Card sx={{ height: '100%' }}>
      <CardActionArea
        onClick={onOpen}
        sx={{ display: 'flex', justifyContent: 'start', gap: 1.5, height: '100%', padding: 1.25 }}
      >
        <Avatar aria-hidden variant="rounded" src={item.url} alt="" sx={{ width: PICTURE, height: PICTURE }}>
          <ItemAvatar item={item.leadership_category} dict={leadershipCategories} squareSize={PICTURE} />
        </Avatar>
        <span>
          <Typography
            component="span"
            variant="body2"
            color="secondary"
            sx={{ display: 'flex', alignItems: 'center', gap: 0.5 }}
          >
            <u>{time ? `Open ${time}:` : 'Read Article:'}</u> <MediaIcons item={item} />
          </Typography>
          <Typography
            component="span"
            variant="subtitle1"
            sx={{ display: 'block', fontWeight: 600, lineHeight: 1.25 }}
          >
            {shorten(item.title ?? '', 40, 39)}
          </Typography>
        </span>
      </CardActionArea>
    </Card>
  );
}

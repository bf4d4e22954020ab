import Avatar from '@mui/material/Avatar';
import Box from '@mui/material/Box';
import Card from '@mui/material/Card';
import CardActionArea from '@mui/material/CardActionArea';
import { useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import type { ContentRecord } from '@/core/data/records/content';
import { cssUrl } from '@/core/data/storedText';
import { shorten } from '@/core/widgets/text/shorten';
import { gradientPlaceholderImage } from '@/core/widgets/tiles/gradientPlaceholderImage';
import { ItemAvatar } from '@/core/widgets/tiles/ItemAvatar';
import { readingTime } from '../ContentItem';
import { MediaIcons } from './MediaIcons';

const PICTURE = 50;

/** An item in one row: its picture, how long it takes, and its title. */
export function PreviewRow({ item, onOpen }: { item: ContentRecord; onOpen(): void }) {
  const time = readingTime(item);
  return (
    <Card sx={{ height: '100%' }}>
      <CardActionArea
        onClick={onOpen}
        sx={{ display: 'flex', justifyContent: 'start', gap: 1.5, height: '100%', padding: 1.25 }}
      >
        <Avatar aria-hidden variant="rounded" src={item.url} alt="" sx={{ width: PICTURE, height: PICTURE }}>
          <Placeholder program={item.leadership_category} />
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

/** For an item whose picture is missing or can't be loaded. */
function Placeholder({ program }: { program?: string }) {
  const { leadershipCategories } = useCatalogue();
  const { palette } = useTheme();
  const ground = gradientPlaceholderImage(palette.primary.dark, palette.common.white);
  return (
    <Box component="span" sx={{ padding: 1, background: `${cssUrl(ground)} center / cover` }}>
      <ItemAvatar item={program} dict={leadershipCategories} squareSize={PICTURE - 16} />
    </Box>
  );
}

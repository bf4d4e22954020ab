import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';
import { AudioPlayer } from '@/core/widgets/players/AudioPlayer';
import { VideoPlayer } from '@/core/widgets/players/VideoPlayer';
import { YoutubePlayer } from '@/core/widgets/players/YoutubePlayer';
import { ItemAvatarChip } from '@/core/widgets/tiles/ItemAvatarChip';
import { type ContentItem, isQuote, mediaOf } from '../ContentItem';
import { chipOf } from '../cards/chipOf';
import { STACK } from './Section';

/** Module, title, picture and media. */
export function ItemHead({
  item,
  overWriteQualityValue,
}: {
  item: ContentItem;
  overWriteQualityValue?: string;
}) {
  const chip = chipOf(item, useCatalogue(), overWriteQualityValue);
  const { title = '', subtitle, url } = item;
  const media = mediaOf(item);
  return (
    <Box sx={{ ...STACK, gap: 1.5, overflowWrap: 'anywhere' }}>
      <div>
        {chip.item && <ItemAvatarChip {...chip} squareSize={28} />}
        <Typography variant="h2" component="h3">
          {isQuote(item) ? `“${title}”` : title}
        </Typography>
      </div>
      <Box sx={{ display: 'flex', alignItems: 'center', gap: 2 }}>
        <Typography color="textSecondary" sx={{ flex: 1, fontSize: 17 }}>
          {subtitle}
        </Typography>
        <OutsidePicture
          src={url}
          alt={title}
          sx={{ width: '36%', aspectRatio: '3 / 2', objectFit: 'cover', borderRadius: '12px' }}
        />
      </Box>
      {media.youtube && <YoutubePlayer contentData={item} />}
      {media.video && <VideoPlayer contentData={item} />}
      {media.audio && <AudioPlayer contentData={item} />}
    </Box>
  );
}

import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';
import { ItemAvatarChip } from '@/core/widgets/tiles/ItemAvatarChip';
import { type ContentItem, isQuote } from '../ContentItem';
import { chipOf } from '../cards/chipOf';
import { ContentPlayers } from './ContentPlayers';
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
  return (
    <Box sx={{ ...STACK, gap: 1.5 }}>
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
      <ContentPlayers item={item} />
    </Box>
  );
}

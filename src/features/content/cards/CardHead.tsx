import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import type { CatalogueLists } from '@/core/data/catalogue/entries';
import { ItemAvatar } from '@/core/widgets/tiles/ItemAvatar';
import { type ContentItem, isQuote } from '../ContentItem';
import { chipOf } from './chipOf';

const BLOCK = { display: 'block' };

/** Who says what. Made of spans, since it stands inside a button. */
export function CardHead({ item, lists }: { item: ContentItem; lists: CatalogueLists }) {
  const { title, subtitle, source } = item;
  const quote = isQuote(item);
  return (
    <Box component="span" sx={{ display: 'grid', gap: 1, padding: 2, overflowWrap: 'anywhere' }}>
      <Box component="span" sx={{ display: 'flex', alignItems: 'center', gap: 1.5 }}>
        <Box component="span" aria-hidden sx={{ flex: 'none' }}>
          <ItemAvatar {...chipOf(item, lists)} squareSize={36} />
        </Box>
        <span>
          {!quote && (
            <Typography
              component="b"
              variant="subtitle1"
              sx={{ ...BLOCK, fontWeight: 700, lineHeight: 1.25 }}
            >
              {title}
            </Typography>
          )}{' '}
          <Typography component="span" variant="body2" color="textSecondary" sx={BLOCK}>
            {quote ? subtitle : source}
          </Typography>
        </span>
      </Box>{' '}
      {quote ? (
        <Typography component="q" variant="h4">
          {title}
        </Typography>
      ) : (
        <Typography component="span">{subtitle}</Typography>
      )}
    </Box>
  );
}

/*
 * Draws one content as a card that is a button as a whole, with a label made from its word count.
 */
import AutoStoriesIcon from '@mui/icons-material/AutoStoriesOutlined';
import Avatar from '@mui/material/Avatar';
import Card from '@mui/material/Card';
import CardActionArea from '@mui/material/CardActionArea';
import Typography from '@mui/material/Typography';
import type { ContentRecord } from '@/core/data/records/content';

/**
 * Counts 6 minutes for 1000 words: 250 words give 1.5, rounded to 2. The limit of 90 keeps "0 min"
 * away, as 91 words give 0.546, rounded to 1. A missing count is taken as 0 and gets the plain
 * label.
 */
const readingLabel = (words = 0) =>
  words > 90 ? `Open ${Math.round((words / 100) * 0.6)} min read:` : 'Read Article:';

interface Props {
  /** A recommended tip brings one of its conclusions along. */
  item: ContentRecord & { summary?: string };
  onOpen: () => void;
}

/** A tip's picture and title, as a card that opens it. */
export function ContentPreview({ item, onOpen }: Props) {
  // Everything inside is a span, since the action area is a button and may not hold block
  // elements. The explicit spaces keep the lines apart when the button's text is read as one. The
  // icon shows when there is no picture or it fails to load.
  return (
    <Card sx={{ flex: 1, minWidth: 0 }}>
      <CardActionArea
        onClick={onOpen}
        sx={{ display: 'flex', justifyContent: 'start', gap: 1.5, padding: 1.25 }}
      >
        <Avatar variant="rounded" src={item.url} alt="" sx={{ width: 56, height: 56 }}>
          <AutoStoriesIcon />
        </Avatar>
        <span>
          <Typography component="span" variant="body2" color="secondary" sx={{ display: 'block' }}>
            {readingLabel(item.textWordCount)}{' '}
          </Typography>
          <Typography
            component="span"
            variant="subtitle1"
            sx={{ fontWeight: 600, lineHeight: 1.25, display: 'block' }}
          >
            {item.title}
          </Typography>
          {item.summary && (
            <Typography component="span" variant="body2" color="textSecondary" sx={{ display: 'block' }}>
              {' '}
              {item.summary}
            </Typography>
          )}
        </span>
      </CardActionArea>
    </Card>
  );
}

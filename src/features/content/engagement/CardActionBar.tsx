/*
 * Draws a card's counters and buttons from two sources: the item brings the shared counts, while
 * the live record from useEngagement decides how the person's own buttons look. Only the bookmark
 * is written from here, as a deed from contentDeeds handed to carryOut. The other buttons call
 * onOpen with a kind and leave the rest to the host.
 */
import ReadIcon from '@mui/icons-material/AutoStoriesOutlined';
import NotKeptIcon from '@mui/icons-material/BookmarkBorderRounded';
import KeptIcon from '@mui/icons-material/BookmarkRounded';
import VoteIcon from '@mui/icons-material/FavoriteRounded';
import FollowUpIcon from '@mui/icons-material/FlagRounded';
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import Typography from '@mui/material/Typography';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { type ContentItem, type OpenKind, readingTime } from '../ContentItem';
import { UnreadBadge } from '../comments/UnreadBadge';
import { CommentIcon } from './CommentIcon';
import { bookmarkContent, unbookmarkContent } from './contentDeeds';
import { carryOut } from './Reading';
import { useEngagement } from './useEngagement';
import { useReading } from './useReading';

/** A card keeps this place free while it is out of sight. Only large text needs more. */
export const CARD_BAR_HEIGHT = 100;

/**
 * Both rows spread this, and the upper one then overrides the columns, so its override has to come
 * after the spread.
 */
const COLUMNS = { display: 'grid', gridTemplateColumns: 'repeat(3, 1fr)', alignItems: 'center' };

/** The counters and the three buttons of a card. */
export function CardActionBar({ item, onOpen }: { item: ContentItem; onOpen(kind: OpenKind): void }) {
  const reading = useReading(item);
  const { record, isBookmarked } = useEngagement(item.id);
  // The defaults cover missing counts, and the tests for more than zero below also hide a count
  // that downvotes have pushed under zero. With 0 votes and 3 comments the left cell stays as an
  // empty box, which keeps the reading time in the middle column.
  const { contentVotes: votes = 0, commentsCount: comments = 0 } = item;
  // The deed starts as soon as it is passed as an argument; carryOut only receives its promise.
  // Which deed runs depends on isBookmarked as last rendered.
  const toggleBookmark = () =>
    carryOut(
      reading,
      isBookmarked ? unbookmarkContent(reading) : bookmarkContent(reading, record.comment),
      'bookmark',
    );

  // The minimum heights of the two rows, 36 and 64, add up to CARD_BAR_HEIGHT, so the three
  // numbers have to change together. The border turns transparent instead of going away, so the
  // row is equally high with and without counts.
  return (
    <Box sx={{ minHeight: CARD_BAR_HEIGHT, paddingInline: 2 }}>
      <Typography
        component="div"
        variant="body2"
        color="textSecondary"
        sx={{
          ...COLUMNS,
          gridTemplateColumns: '1fr minmax(0, auto) 1fr',
          gap: 0.5,
          minHeight: 36,
          borderBottom: 1,
          borderColor: votes > 0 || comments > 0 ? 'hairline' : 'transparent',
        }}
      >
        <Box sx={{ display: 'flex', alignItems: 'center', gap: 0.5, whiteSpace: 'nowrap' }}>
          {votes > 0 && (
            <>
              <VoteIcon titleAccess="Votes" sx={{ fontSize: 16, color: 'errorText' }} />
              {votes}
            </>
          )}
        </Box>
        <Typography variant="inherit" noWrap>
          {readingTime(item)}
        </Typography>
        {comments > 0 && (
          <ButtonBase
            onClick={() => onOpen('comment')}
            sx={{ justifySelf: 'end', height: 36, font: 'inherit', whiteSpace: 'nowrap' }}
          >
            <UnreadBadge contentId={item.id}>View comments</UnreadBadge>
          </ButtonBase>
        )}
      </Typography>
      <Box sx={{ ...COLUMNS, color: 'mutedText', '& > button': BUTTON }}>
        <ButtonBase aria-pressed={isBookmarked} onClick={oncePerTap(toggleBookmark)}>
          {isBookmarked ? <KeptIcon sx={{ color: 'accentText' }} /> : <NotKeptIcon />}
          Bookmark
        </ButtonBase>
        <ButtonBase onClick={() => onOpen('comment')}>
          <CommentIcon count={record.commentVotes} isSelected={Boolean(record.comment)} />
          Comment
        </ButtonBase>
        {record.read ? (
          <ButtonBase onClick={() => onOpen('content')} sx={{ color: 'accentText' }}>
            <FollowUpIcon />
            Follow-up
          </ButtonBase>
        ) : (
          <ButtonBase onClick={() => onOpen('read')}>
            <ReadIcon />
            Read
          </ButtonBase>
        )}
      </Box>
    </Box>
  );
}

/**
 * Applied through a child selector, so it reaches only direct button children of the lower row. It
 * may stand below the component because it is read at render, after the module has been evaluated.
 */
const BUTTON = {
  flexDirection: 'column',
  gap: 0.25,
  minHeight: 64,
  typography: 'body2',
  borderRadius: '8px',
};

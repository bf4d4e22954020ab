import ReplyIcon from '@mui/icons-material/ReplyRounded';
import ThumbIcon from '@mui/icons-material/ThumbUpOutlined';
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQueryOnce } from '@/core/data/live/useQueryOnce';
import { shorten } from '@/core/widgets/text/shorten';
import { Byline } from './Byline';
import { type CommentSorting, commentEntries, commentsQuery } from './otherComments';
import { UnreadBadge } from './UnreadBadge';

interface Props {
  contentId: string;
  sorting?: CommentSorting;
  /** How many are read. Short ones are among them, and are not shown. */
  visualCommentsLimit: number;
  /** Stands in their place until they are read. */
  placeholder?: ReactNode;
  onOpen(): void;
}

/** A glimpse of the talk about a content, below its card. */
export function OtherUsersComments({
  contentId,
  sorting = 'commentVotes',
  visualCommentsLimit,
  placeholder,
  onOpen,
}: Props) {
  const { data, status } = useQueryOnce(commentsQuery(useGateway(), contentId, sorting, visualCommentsLimit));
  if (status === 'loading') return placeholder;
  const entries = commentEntries(data);
  if (entries.length === 0) return null;
  return (
    <ButtonBase onClick={onOpen} sx={FRAME}>
      <Box component="span" sx={OVER_FIRST_AVATAR}>
        <UnreadBadge contentId={contentId} />
      </Box>
      {entries.map(({ userId, userName, text, commentVotes, commentsBack = [] }) => (
        <span key={userId}>
          <Box
            component="span"
            sx={{ display: 'flex', alignItems: 'center', gap: 0.5, color: 'mutedText', typography: 'body2' }}
          >
            <Byline name={userName} />
            <ThumbIcon titleAccess="Upvotes" sx={{ fontSize: 16 }} />
            {Math.max(1, commentVotes)}
            <ReplyIcon titleAccess="Replies" sx={{ fontSize: 18, marginLeft: 1 }} />
            {commentsBack.length || ''}
          </Box>
          <Typography component="span" sx={{ display: 'block', paddingLeft: 3.25 }}>
            {shorten(text, 100, 99)}
          </Typography>
        </span>
      ))}
    </ButtonBase>
  );
}

const OVER_FIRST_AVATAR = { position: 'absolute', display: 'flex', top: 16, left: 16 };

const FRAME = {
  display: 'grid',
  gridTemplateColumns: 'minmax(0, 1fr)',
  gap: 1.5,
  width: '100%',
  padding: 2,
  textAlign: 'left',
  // Names too: one that is endless would push all comments out of the card.
  overflowWrap: 'anywhere',
  borderTop: 1,
  borderColor: 'hairline',
};

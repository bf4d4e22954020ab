import CollapseIcon from '@mui/icons-material/ExpandLessRounded';
import ExpandIcon from '@mui/icons-material/ExpandMoreRounded';
import ThumbIcon from '@mui/icons-material/ThumbUpRounded';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import ButtonBase from '@mui/material/ButtonBase';
import Card from '@mui/material/Card';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { ReportIssueButton } from '@/core/widgets/ReportIssueButton';
import { shorten } from '@/core/widgets/text/shorten';
import { carryOut } from '../engagement/Reading';
import { Byline } from './Byline';
import { type Commenting, upvoteComment } from './commentDeeds';
import type { OtherCommentEntry } from './otherComments';
import { Replies } from './Replies';
import { useReplyField } from './useReplyField';

interface Props {
  commenting: Commenting;
  entry: OtherCommentEntry;
  ifUnlocked(action: () => void): void;
}

export function OtherComment({ commenting, entry, ifUnlocked }: Props) {
  const { userId: author, userName, text, commentVotes, commentsBack } = entry;
  const [hasVoted, setVoted] = useState(false);
  const [showsReplies, setShowsReplies] = useState(false);
  const reply = useReplyField(commenting, author, commentsBack);

  function upvote() {
    setVoted(true);
    carryOut(commenting, upvoteComment(commenting, author), 'vote', () => setVoted(false));
  }

  return (
    <Card
      component="article"
      aria-label={`Comment by ${userName}`}
      sx={{ display: 'grid', gap: 1, padding: 2 }}
    >
      <Box sx={{ display: 'flex' }}>
        <Byline name={userName} />
        <ReportIssueButton
          isFlush
          title="Report issue with comment"
          issue={`Issue with comment - ${text}`}
          item={`Content comments - ${userName} - ${author} - ${commenting.item.id}`}
          dict={entry}
        />
      </Box>
      <Words text={text} />
      <Box sx={{ display: 'flex', alignItems: 'center', gap: 1 }}>
        <ThumbIcon
          titleAccess="Upvotes"
          fontSize="small"
          sx={{ color: hasVoted ? 'accentText' : 'mutedText' }}
        />
        <Typography sx={{ flex: 1 }}>{commentVotes}</Typography>
        <Button variant="outlined" size="small" disabled={hasVoted} onClick={upvote}>
          Upvote
        </Button>
        {reply.hasRoom && !reply.isOpen && (
          <Button variant="outlined" size="small" onClick={() => ifUnlocked(reply.open)}>
            Reply
          </Button>
        )}
      </Box>
      {reply.isOpen && reply.field}
      {commentsBack && (
        <ButtonBase
          aria-expanded={showsReplies}
          onClick={() => setShowsReplies(!showsReplies)}
          sx={{ justifySelf: 'start', minHeight: 32, typography: 'body2', color: 'accentText' }}
        >
          Show Replies ({commentsBack.length}) {showsReplies ? <CollapseIcon /> : <ExpandIcon />}
        </ButtonBase>
      )}
      {commentsBack && showsReplies && (
        <Replies commenting={commenting} author={author} replies={commentsBack} />
      )}
    </Card>
  );
}

function Words({ text }: { text: string }) {
  const [isWhole, setWhole] = useState(false);
  const beginning = shorten(text, 200, 198);
  if (isWhole || beginning === text) return <Typography>“{text}”</Typography>;
  return (
    <Typography
      component={ButtonBase}
      aria-expanded={false}
      onClick={() => setWhole(true)}
      sx={{ textAlign: 'left' }}
    >
      “{beginning}”
    </Typography>
  );
}

/*
 * Lists the answers to one comment, each with its writer's name, its text and one action. The
 * person's own replies can be deleted through `removeReply`, while those of others can be
 * reported. Names and texts go through `shownName` and `shownText` before display, but the report
 * and the deletion work with the entry as stored.
 */
import DeleteIcon from '@mui/icons-material/DeleteOutlineRounded';
import ReplyIcon from '@mui/icons-material/SubdirectoryArrowRightRounded';
import Box from '@mui/material/Box';
import IconButton from '@mui/material/IconButton';
import Typography from '@mui/material/Typography';
import type { CommentReplyEntry } from '@/core/data/records/contentEngagement';
import { ReportIssueButton } from '@/core/widgets/ReportIssueButton';
import { carryOut } from '../engagement/Reading';
import { type Commenting, removeReply } from './commentDeeds';
import { shownName, shownText } from './otherComments';

interface Props {
  commenting: Commenting;
  /** Whose comment they answer. */
  author: string;
  replies: CommentReplyEntry[];
}

export function Replies({ commenting, author, replies }: Props) {
  const { user, item } = commenting;
  return replies.map((reply) => {
    // Keep `reply` itself unchanged for the deletion: `arrayRemove` matches a whole element, so a
    // cut name or a masked text in its place would remove nothing. The entries have no id, which
    // is why the key is built from writer, name and text.
    const { userId, userName, comment } = reply;
    // Compared by id, since names can be shared or changed.
    const isOwn = userId === user.uid;
    return (
      <div key={`${userId} ${userName} ${comment}`}>
        <Box sx={{ display: 'flex', alignItems: 'center', gap: 0.75, minHeight: 30 }}>
          <ReplyIcon fontSize="small" sx={{ color: 'mutedText' }} />
          <Typography
            variant="body2"
            sx={{ flex: 1, fontWeight: 700, color: isOwn ? 'errorText' : 'text.secondary' }}
          >
            {isOwn ? 'Me' : shownName(userName)}
          </Typography>
          {isOwn ? (
            <IconButton
              aria-label="Delete reply"
              size="small"
              onClick={() => carryOut(commenting, removeReply(commenting, author, reply), 'change')}
            >
              <DeleteIcon fontSize="small" />
            </IconButton>
          ) : (
            <ReportIssueButton
              isFlush
              title="Report issue with comment"
              issue={`Issue with comment - ${userName} - ${userId} - ${comment}`}
              item={`Content comments - ${item.id}`}
              dict={reply}
            />
          )}
        </Box>
        <Typography sx={{ paddingLeft: 3.25 }}>“{shownText(comment)}”</Typography>
      </div>
    );
  });
}

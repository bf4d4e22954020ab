/*
 * Draws the comment bubble with its count for both action bars.
 */
import NoCommentIcon from '@mui/icons-material/ChatBubbleOutlineRounded';
import OwnCommentIcon from '@mui/icons-material/ChatBubbleRounded';
import Badge from '@mui/material/Badge';

/** Filled once the person has commented. */
export function CommentIcon({ count, isSelected }: { count: number | undefined; isSelected: boolean }) {
  // A missing count becomes NaN and then 0, a negative one 0, and Badge hides a zero.
  return (
    <Badge badgeContent={Math.max(0, Number(count) || 0)} color="secondary">
      {isSelected ? <OwnCommentIcon sx={{ color: 'accentText' }} /> : <NoCommentIcon />}
    </Badge>
  );
}

/*
 * Shows the person's state on an opened item and turns taps into deeds. Record and bookmark state
 * come in through engagement, so the bar holds no copy of them; the one thing it remembers is
 * whether the commitments were shown. Deeds go through carryOut, which gets their promise, while
 * showing, closing and removing from a list are left to the host's callbacks.
 */
import NotKeptIcon from '@mui/icons-material/BookmarkBorderRounded';
import KeptIcon from '@mui/icons-material/BookmarkRounded';
import FlagIcon from '@mui/icons-material/FlagRounded';
import NotDislikedIcon from '@mui/icons-material/ThumbDownOutlined';
import DislikedIcon from '@mui/icons-material/ThumbDownRounded';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import IconButton from '@mui/material/IconButton';
import { useState } from 'react';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { actionsOf } from '../ContentItem';
import { CommentIcon } from './CommentIcon';
import {
  bookmarkContent,
  devoteContent,
  downvoteContent,
  unbookmarkContent,
  upvoteContent,
} from './contentDeeds';
import { carryOut, type Reading } from './Reading';
import type { Engagement } from './useEngagement';

interface Props {
  reading: Reading;
  engagement: Engagement;
  showComments(): void;
  showCommitments(): void;
  handleClose(): void;
  /**
   * Left out by a host without a list; the optional call in toggleDislike then does nothing.
   */
  removeItemFromList?: (id: string) => void;
}

/** The buttons that stay in sight below an opened item. */
export function DialogActionBar({ reading, engagement: { record, isBookmarked }, ...host }: Props) {
  const { item } = reading;
  // Goes from false to true and not back while the bar is mounted, so Close takes the place of
  // Commitments for good.
  const [commitmentsShown, setCommitmentsShown] = useState(false);
  const isDisliked = record.vote === 'down';

  function toggleBookmark() {
    // Two deeds, since the rules refuse four votes at once.
    const writes = isBookmarked
      ? [unbookmarkContent(reading)]
      : [bookmarkContent(reading, record.comment), upvoteContent(reading, record.comment)];
    // Promise.all makes one outcome of the writes: a refusal of either is reported once, although
    // each batch commits by itself.
    carryOut(reading, Promise.all(writes), 'bookmark');
  }

  // Taking a dislike back leaves the dialog open. A new dislike also drops the bookmark and closes
  // the dialog.
  function toggleDislike() {
    if (isDisliked) return carryOut(reading, devoteContent(reading), 'vote');
    carryOut(
      reading,
      Promise.all([downvoteContent(reading, record.comment), unbookmarkContent(reading)]),
      'vote',
    );
    // The writes are not awaited, so the item leaves the list and the dialog closes while they are
    // still under way.
    host.removeItemFromList?.(item.id);
    host.handleClose();
  }

  function showCommitments() {
    setCommitmentsShown(true);
    host.showCommitments();
  }

  // An item without actions offers Close from the start; one with actions does so once its
  // commitments have been shown.
  return (
    <Box sx={{ display: 'flex', flex: 1, alignItems: 'center', gap: 1 }}>
      <IconButton aria-label="Bookmark" aria-pressed={isBookmarked} onClick={oncePerTap(toggleBookmark)}>
        {isBookmarked ? <KeptIcon sx={{ color: 'accentText' }} /> : <NotKeptIcon />}
      </IconButton>
      <IconButton aria-label="Not for me" aria-pressed={isDisliked} onClick={oncePerTap(toggleDislike)}>
        {isDisliked ? <DislikedIcon sx={{ color: 'errorText' }} /> : <NotDislikedIcon />}
      </IconButton>
      {!item.isNonCommunity && (
        <IconButton aria-label="Comments" onClick={host.showComments}>
          <CommentIcon count={item.commentsCount} isSelected={Boolean(record.comment)} />
        </IconButton>
      )}
      {!commitmentsShown && actionsOf(item).length > 0 ? (
        <Button startIcon={<FlagIcon />} onClick={showCommitments} sx={{ marginLeft: 'auto' }}>
          Commitments
        </Button>
      ) : (
        <Button variant="outlined" onClick={oncePerTap(host.handleClose)} sx={{ marginLeft: 'auto' }}>
          Close
        </Button>
      )}
    </Box>
  );
}

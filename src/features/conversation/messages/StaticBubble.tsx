import UnfoldIcon from '@mui/icons-material/ExpandMore';
import Typography from '@mui/material/Typography';
import { memo } from 'react';
import { cutText } from '@/core/data/cutText';
import { displayName } from '@/core/data/user/names';
import { formatDateTime } from '@/core/platform/dates';
import { Bubble } from './Bubble';
import { joinedText, type ShownMessage } from './ShownMessage';

export interface BubbleLayout {
  /** The reader is the coach: the sides are swapped. */
  invertCoach?: boolean;
  /** The writer's name and the date above a bubble. */
  showDetail?: boolean;
}

interface Props extends BubbleLayout {
  message: ShownMessage;
  /** What stands between two sentences. */
  separator?: string;
  /** With it a long text is cut short, and a tap asks for the whole. */
  onUnfold?: () => void;
}

const LONGEST_UNCUT = 60;
const CUT_TO = 55;

/** A whole message in one bubble. */
export const StaticBubble = memo(
  ({ message, separator, onUnfold, invertCoach = false, showDetail }: Props) => {
    const { isCoach, username, createdAt } = message;
    const text = joinedText(message, separator);
    // A single sign from the bot is a leftover; from a person, who has a name, it is a message.
    if (text.length < (isCoach && !username ? 2 : 1)) return null;

    const look = { isAnswer: !isCoach, side: isCoach === invertCoach ? 'right' : 'left' } as const;
    return (
      <div>
        {showDetail && (isCoach || invertCoach) && username && createdAt && (
          <Typography variant="body2" color="textSecondary" sx={{ textAlign: look.side, marginBottom: 0.25 }}>
            {displayName(username)} - {formatDateTime(createdAt, true)}
          </Typography>
        )}
        {onUnfold && text.length > LONGEST_UNCUT ? (
          <Bubble as="button" dir="auto" aria-expanded={false} onClick={onUnfold} {...look}>
            {cutText(text, CUT_TO)}...
            <UnfoldIcon sx={{ marginLeft: 0.5, verticalAlign: 'bottom' }} />
          </Bubble>
        ) : (
          <Bubble dir="auto" {...look}>
            {text}
          </Bubble>
        )}
      </div>
    );
  },
);

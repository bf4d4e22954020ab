/*
 * Draws a thumb up or down as a toggle button. It keeps no state: the parent passes the vote and
 * handles the click.
 */
import DownIcon from '@mui/icons-material/ThumbDownRounded';
import UpIcon from '@mui/icons-material/ThumbUpRounded';
import IconButton from '@mui/material/IconButton';

interface Props {
  direction: 'up' | 'down';
  /** The vote that stands. */
  vote: string | undefined;
  size?: number;
  onClick(): void;
}

export function Thumb({ direction, vote, size = 20, onClick }: Props) {
  const Icon = direction === 'up' ? UpIcon : DownIcon;
  // An empty or missing vote equals neither direction, so both thumbs then stay unpressed.
  const isChosen = vote === direction;
  return (
    <IconButton aria-label={`Thumb ${direction}`} aria-pressed={isChosen} onClick={onClick}>
      <Icon
        sx={{ fontSize: size, color: isChosen ? 'accentText' : 'mutedText', opacity: isChosen ? 1 : 0.7 }}
      />
    </IconButton>
  );
}

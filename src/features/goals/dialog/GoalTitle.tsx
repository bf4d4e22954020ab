/*
 * Shows a goal's title as a card that turns into a text field when tapped. Which of the two is
 * drawn depends on `typed` alone, and the host owns it: `onType` opens, updates and closes the
 * field, while `onChange` hands over the finished title.
 */
import FlagIcon from '@mui/icons-material/OutlinedFlagRounded';
import Button from '@mui/material/Button';
import Card from '@mui/material/Card';
import CardActionArea from '@mui/material/CardActionArea';
import OutlinedInput from '@mui/material/OutlinedInput';
import Typography from '@mui/material/Typography';
import { useRuledText } from '@/core/widgets/fields/useRuledText';
import { shorten } from '@/core/widgets/text/shorten';
import { ActionCaption } from '@/core/widgets/tiles/ActionCaption';
import { LONGEST_TITLE, SHORTEST_TITLE, titleOf } from '../actions/goalActions';
import type { Goal } from '../Goal';
import { Hint } from './Hint';

const KEPT_OF_TOO_LONG = 75;

interface Props {
  goal: Goal;
  /** The new title so far. The host keeps it, so that it outlasts an early closing. */
  typed: string | undefined;
  /**
   * Undefined closes the field.
   */
  onType(title: string | undefined): void;
  onChange(title: string): void;
}

export function GoalTitle({ goal, typed, onType, onChange }: Props) {
  // The hook runs even while the card is shown, so it needs a text when nothing is typed.
  const field = useRuledText({
    value: typed ?? '',
    rule: (text) => shorten(text, LONGEST_TITLE, KEPT_OF_TOO_LONG),
    onChange: onType,
  });

  // The field closes without waiting for the write. After a refusal the host can open it again by
  // setting `typed` to the lost title.
  function save(title: string) {
    onChange(title);
    onType(undefined);
  }

  // An emptied field is not a closed one, hence the comparison with undefined. Length is checked
  // on the trimmed text, and that same text is saved, so blanks alone cannot make a title long
  // enough. Until the title is approved, the hint stays and the button says "Update".
  return (
    <div>
      {typed === undefined ? (
        <Card>
          <CardActionArea
            onClick={() => onType(titleOf(goal))}
            sx={{ display: 'flex', gap: 1.5, padding: 2 }}
          >
            <FlagIcon fontSize="large" sx={{ color: 'accentText' }} />
            <Typography variant="h5" component="span" sx={{ flex: 1 }}>
              {shorten(titleOf(goal), LONGEST_TITLE, LONGEST_TITLE)}
            </Typography>{' '}
            <ActionCaption>Change</ActionCaption>
          </CardActionArea>
        </Card>
      ) : (
        <OutlinedInput
          fullWidth
          multiline
          autoFocus
          {...field}
          inputProps={{ 'aria-label': 'Goal title' }}
          endAdornment={
            <Button
              variant="outlined"
              disabled={typed.trim().length < SHORTEST_TITLE}
              onClick={() => save(typed.trim())}
              sx={{ flex: 'none', color: 'errorText' }}
            >
              {goal.intentionApproved ? 'Change' : 'Update'}
            </Button>
          }
        />
      )}
      {!goal.intentionApproved && <Hint>AI generated goal title.</Hint>}
    </div>
  );
}

/*
 * Offers the words of the current step as chips, with a last chip that opens a dialog for a word
 * of one's own. A tapped chip goes to `onChoose` at once. A typed word goes to `onAdd` just as it
 * was typed, since trimming and making a key happen in `ownWord`. The state of the dialog stays
 * here, and the parent learns only of a saved word.
 */
import AddIcon from '@mui/icons-material/AddRounded';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Chip from '@mui/material/Chip';
import TextField from '@mui/material/TextField';
import { useState } from 'react';
import { SmallDialog } from '@/core/widgets/dialogs/SmallDialog';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { iconForKeyword } from '@/core/widgets/pictures/iconForKeyword';
import type { OfferedWord, Step } from './sentence';

const SHORTEST_WORD = 3;
/**
 * A sentiment without an entry, such as 'neutral' or the 'normal' of one's own words, gets
 * `themeAlertOrange`.
 */
const COLORS: Record<string, string> = {
  negative: 'themeBlue',
  positive: 'themeAlertGreen',
  good: 'themeAlertGreen',
  bad: 'themeAlertRed',
};

interface Props {
  step: Step;
  onChoose(word: OfferedWord): void;
  onAdd(typed: string): void;
}

/** The words of one step, and the way to add one's own. */
export function WordChips({ step, onChoose, onAdd }: Props) {
  const [isAdding, setAdding] = useState(false);
  const [typed, setTyped] = useState('');
  // Spaces around the word do not count: ' ab ' has two letters and brings up no Save button.
  const isWord = typed.trim().length >= SHORTEST_WORD;

  function save() {
    // Stops a submit that comes without the Save button, such as Enter in the field.
    if (!isWord) return;
    setAdding(false);
    onAdd(typed);
  }

  const actions = (
    <>
      <Button variant="outlined" onClick={() => setAdding(false)}>
        Cancel
      </Button>
      {isWord && <Button type="submit">Save</Button>}
    </>
  );

  return (
    <Box role="group" aria-label={`${step.lead} ...`} sx={{ display: 'flex', flexWrap: 'wrap', gap: 1 }}>
      {step.words.map((word) => (
        <Chip
          key={word.key}
          variant="outlined"
          label={word.text}
          icon={iconForKeyword(word.key)}
          onClick={oncePerTap(() => onChoose(word))}
          sx={{ '& .MuiChip-icon': { color: COLORS[word.sentiment ?? ''] ?? 'themeAlertOrange' } }}
        />
      ))}
      <Chip label="Add more" icon={<AddIcon color="inherit" />} onClick={oncePerTap(() => setAdding(true))} />
      <SmallDialog
        open={isAdding}
        onClose={() => setAdding(false)}
        title="Add personal word"
        onSubmit={save}
        actions={actions}
      >
        <TextField
          autoFocus
          fullWidth
          margin="dense"
          label={`${step.lead || 'new word'}:`}
          placeholder="manage"
          value={typed}
          onChange={(event) => setTyped(event.target.value)}
        />
      </SmallDialog>
    </Box>
  );
}

import AddIcon from '@mui/icons-material/Add';
import Button from '@mui/material/Button';
import Fab from '@mui/material/Fab';
import MenuItem from '@mui/material/MenuItem';
import Stack from '@mui/material/Stack';
import TextField from '@mui/material/TextField';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { messageOf } from '@/core/data/errors/messageOf';
import { useSave } from '@/core/data/useSave';
import { SmallDialog } from '@/core/widgets/dialogs/SmallDialog';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';

export interface AddField {
  label: string;
  placeholder?: string;
  /** Makes the field a select. */
  options?: readonly string[];
  /** Stays in the form for the next record. */
  isKept?: boolean;
}

export interface AddForm<Name extends string = string> {
  title: string;
  /** In their order. None may stay empty. */
  fields: Record<Name, AddField>;
  incompleteText: string;
  /** Stores the record, and answers with the message for the page. */
  add(entries: Record<Name, string>): Promise<string>;
}

/** The plus button with its form. What was typed stays until it is stored. */
export function AddButton({ form, say }: { form: AddForm; say(message: string): void }) {
  const [isOpen, setIsOpen] = useState(false);
  const [entries, setEntries] = useState<Record<string, string>>({});
  const [isIncomplete, setIsIncomplete] = useState(false);
  const { state, busy, save, reset } = useSave();
  const isEmpty = (name: string) => !entries[name]?.trim();

  function open() {
    setIsIncomplete(false);
    if (!busy) reset();
    setIsOpen(true);
  }

  async function store() {
    say('');
    try {
      say(await form.add(entries));
    } catch (cause) {
      // The page says it too, since the form may have been closed while the write waited.
      const message = `Nothing was added. ${messageOf(cause)}`;
      say(message);
      throw new Error(message, { cause });
    }
    setEntries(Object.fromEntries(Object.entries(entries).filter(([name]) => form.fields[name]?.isKept)));
    setIsOpen(false);
  }

  function submit() {
    // The second tap of a double tap may reach the form while it fades.
    if (!isOpen) return;
    const hasGap = Object.keys(form.fields).some(isEmpty);
    setIsIncomplete(hasGap);
    if (!hasGap) void save(store);
  }

  return (
    <>
      <Fab size="small" aria-label={form.title} onClick={open} sx={{ zIndex: 0, boxShadow: 1 }}>
        <AddIcon />
      </Fab>
      <SmallDialog
        open={isOpen}
        title={form.title}
        maxWidth="sm"
        onClose={() => setIsOpen(false)}
        onSubmit={submit}
        status={
          isIncomplete ? (
            <Typography role="alert" color="error">
              {form.incompleteText}
            </Typography>
          ) : (
            <SaveStatus state={state} />
          )
        }
        actions={
          <>
            <Button variant="outlined" onClick={() => setIsOpen(false)}>
              Cancel
            </Button>
            <Button type="submit" variant="contained" loading={busy}>
              Save
            </Button>
          </>
        }
      >
        <Stack sx={{ gap: 2, paddingTop: 1 }}>
          {Object.entries(form.fields).map(([name, { label, placeholder, options }], position) => (
            <TextField
              key={name}
              autoFocus={position === 0}
              select={Boolean(options)}
              label={label}
              placeholder={placeholder}
              error={isIncomplete && isEmpty(name)}
              value={entries[name] ?? ''}
              onChange={({ target }) => setEntries({ ...entries, [name]: target.value })}
            >
              {options?.map((option) => (
                <MenuItem key={option} value={option}>
                  {option}
                </MenuItem>
              ))}
            </TextField>
          ))}
        </Stack>
      </SmallDialog>
    </>
  );
}

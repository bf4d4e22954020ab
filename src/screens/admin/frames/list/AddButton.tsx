import AddIcon from '@mui/icons-material/Add';
import Fab from '@mui/material/Fab';
import MenuItem from '@mui/material/MenuItem';
import TextField from '@mui/material/TextField';
import { useState } from 'react';
import { messageOf } from '@/core/data/errors/messageOf';
import { EditDialog } from '@/core/widgets/dialogs/EditDialog';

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
  const isEmpty = (name: string) => !entries[name]?.trim();

  function open() {
    setIsIncomplete(false);
    setIsOpen(true);
  }

  async function store() {
    const hasGap = Object.keys(form.fields).some(isEmpty);
    setIsIncomplete(hasGap);
    if (hasGap) throw new Error(form.incompleteText);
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
  }

  return (
    <>
      <Fab size="small" aria-label={form.title} onClick={open} sx={{ zIndex: 0, boxShadow: 1 }}>
        <AddIcon />
      </Fab>
      <EditDialog
        open={isOpen}
        title={form.title}
        maxWidth="sm"
        onSave={store}
        onClose={() => setIsOpen(false)}
      >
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
      </EditDialog>
    </>
  );
}

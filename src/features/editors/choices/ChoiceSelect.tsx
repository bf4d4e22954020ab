import Box from '@mui/material/Box';
import MenuItem from '@mui/material/MenuItem';
import Select from '@mui/material/Select';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import { type Option, textOf } from '../options';

export interface Choice {
  value: unknown;
  label: ReactNode;
  /** A colour that marks the entry in the open list. */
  tint?: string;
}

export const choicesOf = (options: Option[]): Choice[] =>
  options.map((option) => ({ value: option.value, label: textOf(option) }));

export const REMOVE: Choice = { value: '', label: '---REMOVE---' };

/** Keeps a stored value in sight that the host does not offer. */
export const noAccess = (value: unknown): Choice => ({ value, label: `${value} [NO ACCESS]` });

interface Props {
  name: string;
  choices: Choice[];
  value: unknown;
  /** Shown while nothing is chosen. */
  placeholder?: string;
  disabled?: boolean;
  onChange(value: unknown): void;
}

/** A drop-down whose values keep their type. A value that is not among its choices counts as none. */
export function ChoiceSelect({ name, choices, value, placeholder, disabled, onChange }: Props) {
  const chosen = choices.findIndex((choice) => choice.value === value);
  return (
    <Select<number | ''>
      fullWidth
      size="small"
      disabled={disabled || choices.length === 0}
      value={chosen < 0 ? '' : chosen}
      onChange={({ target }) => onChange(choices[Number(target.value)]?.value)}
      displayEmpty={Boolean(placeholder)}
      renderValue={chosen < 0 ? () => <Box sx={{ color: 'text.secondary' }}>{placeholder}</Box> : undefined}
      inputProps={{ 'aria-label': name }}
      sx={{ minWidth: 0 }}
    >
      {choices.map(({ label, tint }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the position is the entry's value
        <MenuItem key={position} value={position} sx={{ whiteSpace: 'normal', backgroundColor: tint }}>
          {label}
        </MenuItem>
      ))}
    </Select>
  );
}

/** Heads a drop-down with its label and what is stored. */
export function ChoiceHeading({ label, stored }: { label: string; stored?: string }) {
  return (
    <Typography color="textSecondary" sx={{ marginBottom: -1, '& b': { color: 'text.primary' } }}>
      <b>{label}</b>
      {stored && ` - ${stored}`}
    </Typography>
  );
}

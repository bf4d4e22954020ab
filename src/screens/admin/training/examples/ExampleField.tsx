import TextField, { type TextFieldProps } from '@mui/material/TextField';
import type { ClipboardEvent, KeyboardEvent } from 'react';
import { piecesOf } from './listEdits';

interface Props extends Pick<TextFieldProps, 'label' | 'slotProps'> {
  value: string;
  onChange(text: string): void;
  /** A text with "#" was pasted: all that the field would now hold, in pieces. */
  onPieces(pieces: string[]): void;
  onEnter?(): void;
}

/** The field of one sentence. It wraps, but takes no line break. */
export function ExampleField({ onChange, onPieces, onEnter, ...props }: Props) {
  function paste(event: ClipboardEvent) {
    const pasted = event.clipboardData.getData('text');
    if (!pasted.includes('#')) return;
    event.preventDefault();
    const { value, selectionStart, selectionEnd } = event.target as HTMLTextAreaElement;
    onPieces(piecesOf(value.slice(0, selectionStart) + pasted + value.slice(selectionEnd)));
  }

  function press(event: KeyboardEvent) {
    if (event.key !== 'Enter' || event.nativeEvent.isComposing) return;
    event.preventDefault();
    onEnter?.();
  }

  return (
    <TextField
      {...props}
      fullWidth
      multiline
      maxRows={6}
      size="small"
      onChange={({ target }) => onChange(target.value)}
      onPaste={paste}
      onKeyDown={press}
    />
  );
}

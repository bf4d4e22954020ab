import SendIcon from '@mui/icons-material/SendRounded';
import IconButton from '@mui/material/IconButton';
import OutlinedInput from '@mui/material/OutlinedInput';
import { type ReactNode, useState } from 'react';
import { cutText } from '@/core/data/cutText';
import { LengthNote } from '@/core/widgets/fields/LengthNote';
import { useRuledText } from '@/core/widgets/fields/useRuledText';
import { VoiceInputButton } from './VoiceInputButton';

interface Props {
  /** Also the field's name. */
  placeholder: string;
  value: string;
  /** The largest number of characters. */
  longest?: number;
  onChange(text: string): void;
  onSend(): void;
  /** From this length on the send button stands out. */
  invitingLength?: number;
  /** A shorter text can't be sent. */
  shortest?: number;
  /** The send button works on an empty field too. */
  sendsEmpty?: boolean;
  /** One can type, but not send yet. */
  waits?: boolean;
  /** By default any text may be sent. */
  maySend?: boolean;
  /** The button's name while it can't send. */
  idleLabel?: string;
  inPlaceOfSend?: ReactNode;
  autoFocus?: boolean;
}

/** A few lines to type or dictate, with their send button. */
export function MessageField(props: Props) {
  const {
    placeholder,
    value,
    onChange,
    onSend,
    longest = Number.POSITIVE_INFINITY,
    invitingLength = 1,
    shortest = 1,
    sendsEmpty,
    autoFocus,
  } = props;
  const {
    maySend = !props.waits && (sendsEmpty || value.trim().length >= shortest),
    idleLabel = 'Write message',
  } = props;
  const fit = (text: string) => cutText(text, longest);
  // Sending ends a dictation, whose late words would fill the emptied field again.
  const [timesSent, setTimesSent] = useState(0);

  function send() {
    setTimesSent(timesSent + 1);
    onSend();
  }

  return (
    <>
      <OutlinedInput
        fullWidth
        multiline
        minRows={2}
        maxRows={4}
        autoFocus={autoFocus}
        placeholder={placeholder}
        {...useRuledText({ value, onChange, rule: fit })}
        inputProps={{ 'aria-label': placeholder }}
        sx={{ '& > button:first-of-type:not(:last-of-type)': { margin: '0 6px 0 -6px' } }}
        startAdornment={
          <VoiceInputButton key={timesSent} existingText={value} returnText={(text) => onChange(fit(text))} />
        }
        endAdornment={
          props.inPlaceOfSend ?? (
            <IconButton
              edge="end"
              aria-label={maySend ? 'Send message' : idleLabel}
              disabled={!maySend}
              onClick={send}
              sx={{ color: value.length >= invitingLength ? 'errorText' : 'mutedText' }}
            >
              <SendIcon />
            </IconButton>
          )
        }
      />
      <LengthNote text={value} longest={longest} />
    </>
  );
}

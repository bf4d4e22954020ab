/*
 * Shows what was said on one day: a bubble with question, message and comment, and below it the
 * note field or a button to start a note. The bubble is a single button that asks the parent to
 * show the texts in full. The parent holds `isUncut`, so this component keeps no state of its own.
 */
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import type { Theme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import { shorten } from '@/core/widgets/text/shorten';
import type { TimelineItem } from './timelineItems';

interface Props {
  item: TimelineItem;
  /** A text that only repeats it is left out. */
  subject: string | undefined;
  isUncut: boolean;
  onUncut(): void;
  /** Stands in place of the comment. */
  noteBox: ReactNode;
  onAddNote?(): void;
}

/**
 * Without a value the text is coloured as a success. Otherwise 51 and more is a success, 15 to 50
 * a warning and less than 15 an error.
 */
const colorOf = (value = 100) => (value > 50 ? 'successText' : value < 15 ? 'errorText' : 'warningText');

/** The words of one day of a timeline. */
export function TimelineTexts({ item, subject, isUncut, onUncut, noteBox, onAddNote }: Props) {
  // Texts of a single character count as nothing said, just like empty ones.
  const told = (text = '') => (text.length > 1 && text !== subject ? text : undefined);
  const cut = (text: string, longest: number) => (isUncut ? text : shorten(text, longest));
  const message = told(item.message);
  // While the field is open it stands for the comment, which would otherwise appear twice. With
  // neither field nor comment, the dots below offer to write one, provided `onAddNote` is given.
  const comment = noteBox ? undefined : told(item.comment);
  // The question is shown only along with a message, and only when longer than ten characters.
  const { question = '' } = item;

  return (
    <Box sx={{ display: 'grid', gap: 1 }}>
      {(message || comment) && (
        <ButtonBase aria-expanded={isUncut} onClick={onUncut} sx={bubble}>
          {message && question.length > 10 && (
            <Typography component="span" variant="body2" color="textSecondary">
              {cut(question, 79)}
            </Typography>
          )}
          {message && (
            <Typography component="span" sx={{ color: colorOf(item.value) }}>
              {cut(message, 279)}
            </Typography>
          )}
          {comment && <Typography component="span">"{cut(comment, 79)}"</Typography>}
        </ButtonBase>
      )}
      {noteBox}
      {onAddNote && !noteBox && !comment && (
        <ButtonBase
          aria-label="Write a note"
          onClick={onAddNote}
          sx={{ font: 'inherit', color: 'errorText' }}
        >
          ...
        </ButtonBase>
      )}
    </Box>
  );
}

/**
 * `as const` keeps 'column' a literal type; widened to a string it would not fit `sx`.
 */
const bubble = ({ palette, borderRadius }: Theme) =>
  ({
    flexDirection: 'column',
    gap: 0.5,
    // The words belong to the day below them, so the line breaks off above.
    marginTop: 1.5,
    padding: 1.5,
    borderRadius: `${borderRadius}px`,
    border: `1px solid ${palette.hairline}`,
    backgroundColor: palette.backPrimary,
    overflowWrap: 'anywhere',
  }) as const;

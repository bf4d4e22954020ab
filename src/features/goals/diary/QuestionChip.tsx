import Typography from '@mui/material/Typography';
import { iconForKeyword } from '@/core/widgets/pictures/iconForKeyword';
import { shorten } from '@/core/widgets/text/shorten';
import type { Entry } from './journalDays';

const chip = {
  display: 'flex',
  alignItems: 'center',
  gap: 0.75,
  minHeight: 24,
  '& svg': { fontSize: 18, color: 'accentText' },
};

/** What a key thought was the answer to. */
export function QuestionChip({ entry, longest }: { entry: Entry; longest: number }) {
  return (
    <Typography component="span" variant="body2" sx={chip}>
      {iconForKeyword(entry.bot_utter)}
      {entry.questionTitle ? shorten(entry.questionTitle, longest, longest - 1) : 'Key Thought'}
    </Typography>
  );
}

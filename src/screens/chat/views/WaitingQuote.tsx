/*
 * Shows the quote held in the chat state as a figure with its origin below, but only to users who
 * want mentoring. For others, or without a quote, it draws nothing.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { wantsMentoring } from '../answer/offers';
import { useChatState } from '../screen/ChatContext';

/** Something to read while a reply takes long. It stays until the next answer. */
export function WaitingQuote() {
  const quote = useChatState(({ user, quote }) => (wantsMentoring(user) ? quote : undefined));
  if (!quote) return null;
  // Parts of one character or none are left out together with the separator: a title of "-" and a
  // source of "Seneca" give just "Seneca".
  const origin = [quote.title, quote.source].filter(({ length }) => length > 1).join(' | ');

  return (
    <Box component="figure" sx={{ maxWidth: 480, margin: '24px auto 0' }}>
      <Typography variant="h3" component="blockquote" align="center" sx={{ fontSize: 18, fontWeight: 700 }}>
        “{quote.text}”
      </Typography>
      <Typography
        component="figcaption"
        variant="body2"
        color="textSecondary"
        align="right"
        sx={{ marginTop: 1 }}
      >
        {origin}
      </Typography>
    </Box>
  );
}

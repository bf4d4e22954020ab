/** What stands between the cards of the creator's editors. */
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';

/**
 * Called as a function, so that its keyed element can stand in a card array. Pass a `key` where
 * one list repeats a text.
 */
export const heading = (text: string, key = text) => (
  <Typography key={key} variant="h6" component="h3" sx={{ marginTop: 3 }}>
    {text}
  </Typography>
);

/**
 * The text is the key, so it must be unique within its list.
 */
export const help = (text: string) => (
  <Typography key={text} variant="body2" color="textSecondary" sx={{ marginBlock: 1.5 }}>
    {text}
  </Typography>
);

export function Warning({ children }: { children: ReactNode }) {
  return <Typography sx={{ marginBlock: 0.5, color: 'errorText' }}>{children}</Typography>;
}

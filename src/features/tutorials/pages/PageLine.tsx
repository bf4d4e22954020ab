import Typography, { type TypographyProps } from '@mui/material/Typography';
import { withName } from './withName';

/** One of a page's texts; nothing where staff left it empty. */
export function PageLine({ text, name, ...look }: { text?: string; name: string } & TypographyProps) {
  if (!text) return null;
  return (
    <Typography variant="subtitle1" component="p" {...look}>
      {withName(text, name)}
    </Typography>
  );
}

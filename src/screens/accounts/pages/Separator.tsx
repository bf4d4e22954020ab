import Divider from '@mui/material/Divider';

/** A line with a few words in its middle. */
export function Separator({ children }: { children: string }) {
  return (
    <Divider
      role="presentation"
      sx={{ color: 'mutedText', typography: 'body1', '&::before, &::after': { borderColor: 'hairline' } }}
    >
      {children}
    </Divider>
  );
}

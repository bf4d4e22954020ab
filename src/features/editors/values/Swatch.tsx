import Box from '@mui/material/Box';

export const isColor = (text: unknown): text is string => typeof text === 'string' && text.includes('#');

export function Swatch({ color }: { color: string }) {
  return (
    <Box
      component="span"
      // As a property, a stored text can be a colour and nothing else.
      style={{ backgroundColor: color }}
      sx={{
        display: 'inline-block',
        width: 20,
        height: 20,
        marginInline: 0.75,
        border: 1,
        borderColor: 'divider',
        borderRadius: 0.5,
        verticalAlign: 'middle',
      }}
    />
  );
}

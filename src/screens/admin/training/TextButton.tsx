import ButtonBase, { type ButtonBaseProps } from '@mui/material/ButtonBase';

const look = {
  font: 'inherit',
  textAlign: 'left',
  overflowWrap: 'anywhere',
  justifyContent: 'start',
  minHeight: 24,
  borderRadius: 0.5,
  '&:hover': { textDecoration: 'underline' },
};

/** Words within a line or a cell that can be pressed. `tone` is a role of the palette. */
export function TextButton({
  tone = 'accentText',
  ...props
}: Omit<ButtonBaseProps, 'sx'> & { tone?: string }) {
  return <ButtonBase disableRipple {...props} sx={{ ...look, color: tone }} />;
}

import Box from '@mui/material/Box';
import { styled } from '@mui/material/styles';

/** A bordered panel on the page's ground, on which cards stand out. */
export const Framed = styled(Box)(({ theme }) => ({
  minWidth: 0,
  padding: theme.spacing(1.5, 2),
  border: `1px solid ${theme.palette.divider}`,
  borderRadius: theme.borderRadius,
}));

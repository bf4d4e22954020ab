/*
 * A full-width, left-aligned grid that stacks its children 8 pixels apart.
 */
import { styled } from '@mui/material/styles';

export const MessageColumn = styled('div')({
  display: 'grid',
  gridTemplateColumns: 'minmax(0, 1fr)',
  gap: 8,
  width: '100%',
  textAlign: 'left',
});

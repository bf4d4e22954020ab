import ButtonBase, { type ButtonBaseProps } from '@mui/material/ButtonBase';

const COVER = { position: 'absolute', inset: 0, borderRadius: 'inherit' } as const;

/**
 * Makes a whole card one button with a short name; it comes last in a positioned parent. The card's texts stand
 * beside it, where a screen reader finds them: inside a named button they would be lost.
 */
export const CoveringButton = (props: ButtonBaseProps & { 'aria-label': string }) => (
  <ButtonBase {...props} sx={COVER} />
);

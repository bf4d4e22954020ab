import { useTheme } from '@mui/material/styles';
import type { ItemAvatarProps } from './ItemAvatar';
import { itemTitle, squareLook } from './itemLook';
import { PictureSquare } from './PictureSquare';

/** The large picture of a program or module. With `squareSize="100%"` it grows with its box. */
export function ItemSquareAvatar({ squareSize = 50, ...item }: ItemAvatarProps) {
  const look = squareLook(item, useTheme().palette.white);
  return <PictureSquare {...look} size={squareSize} alt={itemTitle(item)} sx={{ opacity: 0.94 }} />;
}

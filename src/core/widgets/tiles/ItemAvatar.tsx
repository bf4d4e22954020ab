import { useTheme } from '@mui/material/styles';
import { avatarLook, type Item, itemTitle } from './itemLook';
import { PictureSquare } from './PictureSquare';

export interface ItemAvatarProps extends Item {
  /** A CSS length. */
  squareSize?: number | string;
}

/** The icon of a program or module on its colour. */
export function ItemAvatar({ squareSize = 50, ...item }: ItemAvatarProps) {
  const look = avatarLook(item, useTheme().palette.themeNotice);
  return (
    <PictureSquare {...look} size={squareSize} alt={itemTitle(item)} sx={{ maxWidth: 100, maxHeight: 100 }} />
  );
}

import Avatar from '@mui/material/Avatar';
import { useTheme } from '@mui/material/styles';
import type { CSSProperties } from 'react';
import { defaultItemImage } from '../media';
import { isHexColor, textOn } from '../readableColor';
import type { Look } from './itemLook';

interface Props extends Look {
  size: number | string;
  alt?: string;
  sx?: CSSProperties;
}

/** A picture or an icon on a rounded square of colour. */
export function PictureSquare({ picture, color, size, alt = '', sx }: Props) {
  const { borderRadius } = useTheme();
  const isAddress = typeof picture === 'string';
  return (
    <Avatar
      component="span"
      variant="rounded"
      src={isAddress ? picture : undefined}
      alt={alt}
      sx={{
        width: size,
        height: 'auto',
        aspectRatio: '1',
        padding: '3px',
        // Capped, or a small square would turn into a disc.
        borderRadius: `min(${borderRadius}px, 28%)`,
        backgroundColor: color ?? 'transparent',
        color: isHexColor(color) ? textOn(color) : 'inherit',
        '& > img': { borderRadius: 'inherit' },
        '& > svg': { maxWidth: '100%', maxHeight: '100%' },
        ...sx,
      }}
    >
      {/* The avatar falls back on its child when the address can't be loaded. */}
      {isAddress ? <img src={defaultItemImage} alt={alt} width="100%" /> : picture}
    </Avatar>
  );
}

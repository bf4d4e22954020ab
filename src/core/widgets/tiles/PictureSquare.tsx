import Box from '@mui/material/Box';
import { useTheme } from '@mui/material/styles';
import type { CSSProperties } from 'react';
import { defaultItemImage } from '../media';
import { OutsidePicture } from '../pictures/OutsidePicture';
import { isHexColor, textOn } from '../readableColor';
import type { Look } from './itemLook';

interface Props extends Look {
  size: number | string;
  alt?: string;
  sx?: CSSProperties;
}

const FILLING = {
  width: '100%',
  height: '100%',
  objectFit: 'cover',
  borderRadius: 'inherit',
  color: 'transparent',
};

/** A picture or an icon on a rounded square of colour. The control kit's avatar would load each picture twice. */
export function PictureSquare({ picture, color, size, alt = '', sx }: Props) {
  const { borderRadius } = useTheme();
  return (
    <Box
      component="span"
      sx={{
        display: 'flex',
        alignItems: 'center',
        justifyContent: 'center',
        flexShrink: 0,
        width: size,
        aspectRatio: '1',
        padding: '3px',
        overflow: 'hidden',
        // Capped, or a small square would turn into a disc.
        borderRadius: `min(${borderRadius}px, 28%)`,
        backgroundColor: color ?? 'transparent',
        color: isHexColor(color) ? textOn(color) : 'inherit',
        '& > svg': { maxWidth: '100%', maxHeight: '100%' },
        ...sx,
      }}
    >
      {typeof picture === 'string' ? (
        <OutsidePicture src={picture} fallback={defaultItemImage} alt={alt} sx={FILLING} />
      ) : (
        picture
      )}
    </Box>
  );
}

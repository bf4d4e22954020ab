import Box from '@mui/material/Box';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';

interface Props {
  src: string;
  alt: string;
  ground: string;
  height?: number;
}

/** A picture 150 px wide. The ground shows how its transparent parts will look. */
export function PictureOnGround({ src, alt, ground, height }: Props) {
  return (
    <Box
      style={{ backgroundColor: ground }}
      sx={{ width: 150, minHeight: 40, borderRadius: 1, overflow: 'hidden' }}
    >
      <OutsidePicture src={src} alt={alt} sx={{ display: 'block', width: 150, height, objectFit: 'cover' }} />
    </Box>
  );
}

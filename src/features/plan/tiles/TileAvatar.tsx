import Box from '@mui/material/Box';
import { sproutImage } from '@/core/widgets/media';

/** The icon of a program or module at the left of a wide `PictureTile`. */
export function TileAvatar({ icon }: { icon: string | undefined }) {
  return (
    <Box
      component="img"
      src={icon || sproutImage}
      alt=""
      sx={{ width: 'min(30%, 110px)', padding: 1.5, objectFit: 'contain' }}
    />
  );
}

import { sproutImage } from '@/core/widgets/media';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';

/** The icon of a program or module at the left of a wide `PictureTile`. */
export function TileAvatar({ icon }: { icon: string | undefined }) {
  return (
    <OutsidePicture
      src={icon}
      fallback={sproutImage}
      alt=""
      sx={{ width: 'min(30%, 110px)', padding: 1.5, objectFit: 'contain' }}
    />
  );
}

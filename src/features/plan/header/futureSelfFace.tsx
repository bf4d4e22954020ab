import type { FutureSelf } from '@/core/data/records/user';
import { sproutImage } from '@/core/widgets/media';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';

/** A person's future self on a tile. While there is none, the tile invites to choose one. */
export const futureSelfFace = ({ text, icon, explanationShort }: Partial<FutureSelf> = {}) => ({
  title: text || 'My Future Self',
  subtitle: text ? explanationShort : 'Define who you want to be',
  avatarImage: <OutsidePicture src={text && icon} fallback={sproutImage} alt="" />,
  clickText: text ? 'Change' : 'Set Up',
});

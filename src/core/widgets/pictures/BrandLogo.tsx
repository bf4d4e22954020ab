import { useBrand } from '@/core/data/brand/useBrand';
import { placeholderImage } from '../media';
import { OutsidePicture, type OutsidePictureProps } from './OutsidePicture';

/** The logo of the edition; ours where it has none, or that can't be loaded. */
export function BrandLogo({ fallback = placeholderImage, ...look }: Omit<OutsidePictureProps, 'src'>) {
  const { programLogo = '' } = useBrand();
  return (
    <OutsidePicture src={programLogo.length > 5 ? programLogo : undefined} fallback={fallback} {...look} />
  );
}

import { useBrand } from '@/core/data/brand/useBrand';
import { placeholderImage } from '@/core/widgets/media';

/** The picture that stands for the end users' app. */
export function useBrandLogo(): string {
  const { programLogo } = useBrand();
  return programLogo?.includes('http') ? programLogo : placeholderImage;
}

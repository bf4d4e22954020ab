import type { SvgIconProps } from '@mui/material/SvgIcon';
import { FACES } from '@/core/widgets/faces';

/** From which value on a face from 1 to 5 stands, and in which colour. The highest band comes first. */
export type Bands = readonly (readonly [from: number, face: 1 | 2 | 3 | 4 | 5, color: string])[];

interface Props extends Pick<SvgIconProps, 'titleAccess'> {
  value: number;
  bands: Bands;
  size: number;
  /** For light colours: a dark disc to stand on. */
  onDisc?: boolean;
}

const DISC = { borderRadius: '50%', backgroundColor: 'themeDarkBlue' };

/** The face for a value; none below the lowest band. */
export function Face({ value, bands, size, onDisc, titleAccess }: Props) {
  const [, rating, color] = bands.find(([from]) => value >= from) ?? [];
  const Icon = FACES.find((face) => face.rating === rating)?.Face;
  return (
    Icon && (
      <Icon titleAccess={titleAccess} sx={{ display: 'block', fontSize: size, color, ...(onDisc && DISC) }} />
    )
  );
}

import Skeleton from '@mui/material/Skeleton';
import type { ReactNode } from 'react';
import { useInView } from 'react-intersection-observer';

interface Props {
  /** Of the placeholder. */
  height?: number | string;
  /** For what is known to be in view when it is first drawn. */
  atOnce?: boolean;
  children: ReactNode;
}

/** Builds its children when their place first comes into view, and keeps them. */
export function OnceInView({ height = 200, atOnce, children }: Props) {
  const { ref, inView } = useInView({ triggerOnce: true, initialInView: atOnce, rootMargin: '200px' });
  return inView ? children : <Skeleton ref={ref} variant="rounded" animation={false} height={height} />;
}

import Skeleton from '@mui/material/Skeleton';
import type { ReactNode } from 'react';
import { useInView } from '@/core/platform/screen/useInView';

interface Props {
  /** Of the placeholder. */
  height?: number | string;
  /** For what is known to be in view when it is first drawn. */
  atOnce?: boolean;
  children: ReactNode;
}

/** Builds its children when their place first comes into view, and keeps them. */
export function OnceInView({ height = 200, atOnce, children }: Props) {
  const { ref, inView } = useInView({ once: true, atOnce, margin: 200 });
  return inView ? children : <Skeleton ref={ref} variant="rounded" animation={false} height={height} />;
}

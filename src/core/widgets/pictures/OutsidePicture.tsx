import Box from '@mui/material/Box';
import type { SxProps, Theme } from '@mui/material/styles';
import { useEffect, useState } from 'react';

export interface OutsidePictureProps {
  src?: string;
  /** One of our own pictures. Without it nothing is drawn in place of a missing one. */
  fallback?: string;
  alt: string;
  sx?: SxProps<Theme>;
}

/** A picture whose address comes from a record, and may be dead or out of reach. */
export function OutsidePicture({ src, fallback, alt, sx }: OutsidePictureProps) {
  const [failed, setFailed] = useState<string>();
  useEffect(() => {
    if (!failed) return;
    // Perhaps only the connection was missing.
    const retry = () => setFailed(undefined);
    addEventListener('online', retry);
    return () => removeEventListener('online', retry);
  }, [failed]);
  const shown = src && src !== failed ? src : fallback;
  return shown ? <Box component="img" src={shown} alt={alt} sx={sx} onError={() => setFailed(src)} /> : null;
}

import Box from '@mui/material/Box';
import { useTheme } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { cssUrl } from '@/core/data/storedText';

interface Props {
  url: string | undefined;
  /** Of the gradient that stands in for a missing picture. */
  color: string | undefined;
  /** The picture loads only once its card has been in view. */
  isSeen: boolean;
  aspectRatio: string;
  children?: ReactNode;
}

export function Cover({ url, color, isSeen, aspectRatio, children }: Props) {
  const { palette } = useTheme();
  const gradient = `linear-gradient(215deg, ${palette.white} 10%, ${color || palette.secondary.light} 90%)`;
  return (
    <Box
      component="span"
      style={{ aspectRatio, backgroundImage: url && isSeen ? `${cssUrl(url)}, ${gradient}` : gradient }}
      sx={{
        position: 'relative',
        display: 'grid',
        placeItems: 'center',
        width: '100%',
        maxHeight: 400,
        backgroundSize: 'cover',
        backgroundPosition: 'center 30%',
      }}
    >
      {children}
    </Box>
  );
}

export const fadesUnderPointer = (opacity: number) => ({
  transition: 'opacity 0.2s',
  '@media (hover: hover)': { '&:hover': { opacity } },
});

/*
 * Shows a page's main picture, or else moves through its other pictures on a timer and starts
 * again after the last. Nothing is drawn for a page that has neither.
 */
import Box from '@mui/material/Box';
import { useEffect, useState } from 'react';
import type { OnboardingPageRecord } from '@/core/data/records/onboardingPage';
import { PagedView } from './PagedView';

const SHOWN_FOR_MS = 3000;

/** A page's main picture or, without one, its pictures in turn. Without `alt` they are decoration. */
export function PagePicture({
  page: { imageMain, images },
  alt = '',
}: {
  page: OnboardingPageRecord;
  alt?: string;
}) {
  if (imageMain) return <Picture src={imageMain} alt={alt} />;
  return images?.length ? <PicturesInTurn images={images} alt={alt} /> : null;
}

/**
 * Needs at least one picture, which the caller checks. A given `alt` is numbered from 0, as in
 * "Tutorial 0"; an empty one stays empty.
 */
function PicturesInTurn({ images, alt }: { images: string[]; alt: string }) {
  const [step, setStep] = useState(0);

  useEffect(() => {
    // Each step sets the timer for the next: three pictures go 0, 1, 2, 0. A single picture stays
    // at step 0, so no further timer follows.
    const timer = setTimeout(() => setStep((step + 1) % images.length), SHOWN_FOR_MS);
    return () => clearTimeout(timer);
  }, [step, images.length]);

  return (
    <Box sx={{ width: '100%' }}>
      <PagedView pages={images} step={step} turnsByItself>
        {(src, index) => <Picture src={src} alt={alt && `${alt} ${index}`} />}
      </PagedView>
    </Box>
  );
}

const Picture = (props: { src: string; alt: string }) => (
  <Box
    component="img"
    {...props}
    draggable={false}
    sx={{
      display: 'block',
      maxWidth: '100%',
      maxHeight: 'max(240px, 30vh)',
      marginInline: 'auto',
      borderRadius: '12px',
    }}
  />
);

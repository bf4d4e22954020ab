/*
 * Draws up to two tiles from the person's live badges: the newest earned one outside the total,
 * and the newest of the total. A click passes on the family whose milestones should open; without
 * `onShow` the tiles are only for looking at.
 */
import Box from '@mui/material/Box';
import { titleFor } from '@/core/data/catalogue/lookups';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { BadgeTile } from './BadgeTile';
import { ALL_FAMILIES, earnedBadges, TOTAL_FAMILY } from './badgeLists';
import { useBadges } from './useBadges';

/** The latest badge for the total of points, and the latest of any other kind. */
export function LatestBadgeTiles({ onShow }: { onShow?(family: string): void }) {
  const { currentCategory, achievementSelf: self } = useSessionUser();
  const program = titleFor(useCatalogue().leadershipCategories, currentCategory, 'My Program');
  // The defaults apply here, so both badges come from the 30 most recently earned of all families,
  // less those without a picture.
  const { latest, latestTotal } = earnedBadges(useBadges().data);
  // The empty string covers both a missing badge and a badge without a family, and fails the
  // length check below.
  const { family = '' } = latest ?? {};

  return (
    <Box sx={TILES}>
      {latest && family.length > 2 && family !== TOTAL_FAMILY && (
        <BadgeTile
          badge={latest}
          title={latest.title || 'My program'}
          otherwise={program}
          onShow={onShow && (() => onShow(ALL_FAMILIES))}
        />
      )}
      {latestTotal?.family === TOTAL_FAMILY && (
        <BadgeTile
          badge={latestTotal}
          title={[self?.icon && self.text, latestTotal.title].filter(Boolean).join(': ')}
          otherwise={program}
          onShow={onShow && (() => onShow(TOTAL_FAMILY))}
        />
      )}
    </Box>
  );
}

/**
 * The inner `min` keeps a column from overflowing a container narrower than 340px. With neither
 * tile drawn, the grid disappears and takes up no gap in its parent.
 */
const TILES = {
  display: 'grid',
  gridTemplateColumns: 'repeat(auto-fit, minmax(min(100%, 340px), 1fr))',
  gap: 1,
  marginInline: '-10px',
  '&:empty': { display: 'none' },
};

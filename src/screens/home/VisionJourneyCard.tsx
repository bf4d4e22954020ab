/*
 * Draws the person's vision as one tile: an icon, the shortened text and, behind both, a program
 * picture or a gradient. The session user and the catalogue supply the content, and
 * useVisionDialog supplies both the change handler and the dialog it opens. Without a change
 * handler the tile is a plain box with no caption.
 */
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import { alpha, type Theme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { lookupValueField } from '@/core/data/catalogue/lookups';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { cssUrl, isAddress } from '@/core/data/storedText';
import { settinggoal } from '@/core/widgets/media';
import { shorten } from '@/core/widgets/text/shorten';
import { ActionCaption } from '@/core/widgets/tiles/ActionCaption';
import { useVisionDialog } from '@/features/plan/vision/useVisionDialog';
import { HomeCard } from '@/features/tutorials/HomeCard';

/**
 * Passed to shorten as the limit for the vision text, so that a long vision does not stretch the
 * tile.
 */
const LONGEST = 80;

/** The person's vision on the home screen. */
export function VisionJourneyCard({ title = 'Vision and Journey' }: { title?: string }) {
  const { achievementGoal = '', achievementSelf, currentCategory } = useSessionUser();
  const programPicture = lookupValueField(useCatalogue().leadershipCategories, currentCategory, 'url');
  const { change, dialog } = useVisionDialog();
  // The program picture shows only if the person has an icon of their own and the catalogue value
  // is an address. Otherwise tile falls back to the gradient.
  const picture = achievementSelf?.icon && isAddress(programPicture) ? programPicture : undefined;

  return (
    <HomeCard title={title}>
      <Box component={change ? ButtonBase : 'div'} onClick={change} sx={(theme) => tile(theme, picture)}>
        <img src={achievementSelf?.icon || settinggoal} alt="" width={56} height={56} />
        <Typography component="span" variant="h3" sx={{ fontSize: '1.2rem', overflowWrap: 'anywhere' }}>
          {shorten(achievementGoal, LONGEST)}
        </Typography>{' '}
        {change && <ActionCaption sx={corner}>Change</ActionCaption>}
      </Box>
      {dialog}
    </HomeCard>
  );
}

function tile({ palette, borderRadius }: Theme, picture?: string) {
  // The page's ground is laid over the picture, so that the words can be read on any picture.
  const edge = alpha(palette.backPrimary, 0.8);
  // Over a picture the middle, where the words stand, is covered more densely: 0.8 at the edges,
  // 0.94 from 30% to 70%. Over the gradient it is an even 0.8.
  const middle = picture ? alpha(palette.backPrimary, 0.94) : edge;
  const veil = `linear-gradient(to right, ${edge}, ${middle} 30% 70%, ${edge})`;
  const behind = picture
    ? `${cssUrl(picture)} center / cover`
    : `linear-gradient(110deg, ${palette.themeGold}, ${palette.secondary.light})`;
  // The first background layer is painted on top, so the veil has to come before what it covers.
  // The radius carries its unit because sx would multiply a bare number by the theme's radius.
  return {
    position: 'relative',
    display: 'flex',
    alignItems: 'center',
    justifyContent: 'start',
    gap: 2,
    minHeight: 104,
    padding: '20px 16px',
    // Room for the caption in its corner.
    'button&': { padding: { xs: '38px 16px 20px', sm: '24px 96px 24px 16px' } },
    borderRadius: `${borderRadius}px`,
    textAlign: 'left',
    color: palette.pageText,
    background: `${veil}, ${behind}`,
    '& img': { flex: 'none', objectFit: 'contain' },
  } as const;
}

/**
 * Positioned against the tile, which is relative for this reason.
 */
const corner = { position: 'absolute', top: 10, right: 10 } as const;

/*
 * Draws one tutorial page: its texts, a picture if it has one, and a button if it names a known
 * route. Each text passes through `personal`, which gives an empty string for a missing one.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { Link } from 'react-router';
import { ROUTES } from '@/core/routes';
import type { TutorialPage } from './tutorialTopics';

interface Props {
  page: TutorialPage;
  /** Puts the person's name into a text. */
  personal(text?: string): string;
  /**
   * Called on the button's click, along with the navigation, so that the owner can close.
   */
  onLeave(): void;
}

export function TutorialPageView({ page, personal, onLeave }: Props) {
  // `||` rather than `??`, so that an empty imageMain also falls back to the first of `images`.
  const picture = page.imageMain || page.images?.[0];
  // Pages store a route's key, such as ADMIN_LEADERSHIP_QUALITIES, not its path. An unknown or
  // missing key finds nothing, and no button is drawn.
  const route = Object.entries(ROUTES).find(([name]) => name === page.buttonLandingPage)?.[1];

  // Empty texts are hidden so that they leave no gap. An img always matches `:empty`, hence the
  // exception.
  return (
    <Box
      component="section"
      sx={({ styles }) => ({
        ...styles.loadingCenterPadding,
        gap: 1,
        px: 0,
        '& > :empty:not(img)': { display: 'none' },
      })}
    >
      {page.h2 && (
        <Typography variant="h5" component="h4">
          {personal(page.h2)}
        </Typography>
      )}
      <Typography sx={{ color: 'supportText' }}>{personal(page.h3)}</Typography>
      <Typography sx={{ fontWeight: 700 }}>{personal(page.h4)}</Typography>
      <Typography>{personal(page.h5)}</Typography>
      {picture && (
        <Box
          component="img"
          src={picture}
          alt="Tutorial"
          sx={{ maxWidth: '100%', maxHeight: 220, borderRadius: 3 }}
        />
      )}
      <Typography>{personal(page.h6)}</Typography>
      {route && (
        <Button component={Link} to={route} onClick={onLeave}>
          {personal(page.button)}
        </Button>
      )}
    </Box>
  );
}

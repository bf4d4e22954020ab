/*
 * Shows the headings of the current page in a card and puts the stepper it gets as children in one
 * of two places, both with the look of `band`: inside the card, or in a bar fixed to the lower
 * edge on mobile. Without a page it shows the linked logos and leaves the children out, so there
 * is no stepper to press.
 */
import Box from '@mui/material/Box';
import Card from '@mui/material/Card';
import Divider from '@mui/material/Divider';
import type { Theme } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { Link } from 'react-router';
import type { OnboardingPageRecord } from '@/core/data/records/onboardingPage';
import { useIsMobile } from '@/core/platform/screen/isMobile';
import { ROUTES } from '@/core/routes';
import { captionLogoImage, logoImage } from '@/core/widgets/media';
import { PageHeadings } from '../stepper/PageHeadings';

interface Props {
  page?: OnboardingPageRecord;
  name: string;
  /** The stepper: in the card, but on a phone in a bar at the lower edge, where the thumb is. */
  children: ReactNode;
}

/** The headings of the page in sight or, while there is none, the logo. */
export function WelcomeHeader({ page, name, children }: Props) {
  // Read before the early return, because React needs the same hooks in each render while `page`
  // may come and go.
  const isMobile = useIsMobile();
  if (!page) return <CaptionedLogo />;

  return (
    <header>
      <Card>
        <Box sx={{ padding: 2.5 }}>
          <PageHeadings page={page} name={name} />
        </Box>
        {!isMobile && <Box sx={band}>{children}</Box>}
      </Card>
      {isMobile && <Box sx={[band, AT_LOWER_EDGE]}>{children}</Box>}
    </header>
  );
}

function CaptionedLogo() {
  return (
    <header>
      <Box component={Link} to={ROUTES.HOME} sx={{ display: 'grid', justifyItems: 'center', gap: 1, pb: 2 }}>
        <img src={logoImage} alt="Velmo Logo Chatbot Journaling" height={76} />
        <img src={captionLogoImage} alt="Velmo Logo Leadership Coach" height={36} />
      </Box>
      <Divider />
    </header>
  );
}

/**
 * A function, so that `sx` fills in the colours of the current theme. The doubled && outweighs the
 * button's own rules.
 */
const band = ({ palette }: Theme) => ({
  padding: '10px 12px',
  backgroundColor: palette.secondary.light,
  '--focus-ring': palette.onSecondaryLight,
  '&& .MuiButton-outlined': { color: palette.onSecondaryLight, '&:disabled': { opacity: 0.4 } },
});

/**
 * Comes after `band` in the `sx` list, so that its bottom padding replaces the 10px there and adds
 * the inset that keeps the buttons clear of the phone's lower edge.
 */
const AT_LOWER_EDGE = {
  position: 'fixed',
  inset: 'auto 0 0',
  zIndex: 'appBar',
  paddingBottom: 'calc(10px + env(safe-area-inset-bottom))',
};

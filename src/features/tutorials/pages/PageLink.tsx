import Button from '@mui/material/Button';
import { Link } from 'react-router';
import type { OnboardingPageRecord } from '@/core/data/records/onboardingPage';
import { ROUTES } from '@/core/routes';
import { withName } from './withName';

interface Props {
  page: OnboardingPageRecord;
  name: string;
  onLeave?: () => void;
}

/** The button that leads to the screen which a page names, if there is such a screen. */
export function PageLink({ page, name, onLeave }: Props) {
  const route = Object.entries(ROUTES).find(([key]) => key === page.buttonLandingPage)?.[1];
  if (!route) return null;
  return (
    <Button component={Link} to={route} onClick={onLeave}>
      {withName(page.button, name)}
    </Button>
  );
}

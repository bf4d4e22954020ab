/*
 * Asks for the catalogue again on arrival and meanwhile explains why there is nothing to see.
 * Admins get links to the pages where programs and modules are made; everybody else is asked to
 * come back later and can reload.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { useEffect } from 'react';
import { Link } from 'react-router';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { isAdmin } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { defaultNewUserData } from '@/core/data/user/newUserData';
import { ROUTES } from '@/core/routes';
import { ReloadButton } from '@/core/widgets/status/ReloadButton';

/** Stands in for all screens while the server has no program or no module for the person. */
export function EmptyCatalogue() {
  // `refresh` must stay the same function between renders, or the effect below would ask again
  // each time it changes.
  const { refresh } = useCatalogue();
  // Somebody who comes back from making them wants to see them.
  useEffect(() => void refresh(), [refresh]);

  return (
    <Box component="main" sx={(theme) => ({ ...theme.styles.loadingCenterPadding, pt: 12, px: 3 })}>
      <Typography component="h1" variant="h6">
        There is nothing here yet
      </Typography>
      {isAdmin(useSessionUser()) ? <WayToStaffPages /> : <ComeBackLater />}
    </Box>
  );
}

function WayToStaffPages() {
  // Read from the defaults for new accounts, so that the names in the text stay right when those
  // defaults change.
  const { currentCategory, currentLeadershipQuality } = defaultNewUserData;
  return (
    <>
      <Typography sx={{ my: 2 }}>
        People need an active program with an active module. New accounts start with the program "
        {currentCategory}" and its module "{currentLeadershipQuality}", so make these two first.
      </Typography>
      <Button component={Link} to={ROUTES.ADMIN_LEADERSHIP_CATEGORIES}>
        Make Programs
      </Button>
      <Button component={Link} to={ROUTES.ADMIN_LEADERSHIP_QUALITIES}>
        Make Modules
      </Button>
    </>
  );
}

const ComeBackLater = () => (
  <>
    <Typography sx={{ my: 2 }}>No coaching program is ready for you yet. Please come back later.</Typography>
    <ReloadButton />
  </>
);

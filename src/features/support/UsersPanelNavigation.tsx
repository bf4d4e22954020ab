/*
 * Draws the navigation beside a coach's home screen, in one of two forms chosen by the host. On
 * the coaches' host it is the vertical tab column, and a choice navigates to the panel with the
 * tab in the router's state. Elsewhere it is a list of applications, whose upper part depends on
 * whether the current path belongs to the end users' app. The cards of that list are real links,
 * so they need no click handlers.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Card from '@mui/material/Card';
import CardActionArea from '@mui/material/CardActionArea';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import { Link, useLocation, useNavigate } from 'react-router';
import { isCoachHost } from '@/core/platform/isCoachHost';
import { ROUTES } from '@/core/routes';
import { PAGE_ICONS } from '@/core/widgets/page/pageIcons';
import { BrandLogo } from '@/core/widgets/pictures/BrandLogo';
import { PanelTabs } from './PanelTabs';

interface Application {
  icon: ReactNode;
  name: string;
  line: string;
}

/** Beside a coach's home screen. On the coaches' own host it leads straight to the tabs of the users panel. */
export function UsersPanelNavigation() {
  // Called before the host is checked, because a hook must not depend on a condition.
  const navigate = useNavigate();
  if (!isCoachHost()) return <Switcher />;
  return (
    <Card sx={{ padding: 2 }}>
      <PanelTabs vertical onChange={(value) => navigate(ROUTES.COACH, { state: { value } })} />
    </Card>
  );
}

/** The switch between a coach's applications: the end users' app, the users panel and the creator tool. */
function Switcher() {
  // True if the route occurs anywhere in the path, so pages below it count as well.
  const isInUserView = useLocation().pathname.includes(ROUTES.PROGRAM);
  // Shared by both branches: as a plain description while the user is in that app, and as a card
  // with a link when not.
  const userView: Application = {
    icon: <BrandLogo alt="App" sx={{ width: 20 }} />,
    name: 'Enduser App',
    line: 'Explore AI chat, modules, goals',
  };

  // Within the end users' app its own card would lead to where the user already is, so a
  // description and a button to the home page take its place. The cards for the panel and the
  // creator tool follow in either case.
  return (
    <Box component="nav" aria-label="Applications" sx={{ display: 'grid', gap: 1.5 }}>
      {isInUserView ? (
        <>
          <Box sx={{ p: 2 }}>
            <Description {...userView} />
          </Box>
          <Caption>Admin view</Caption>
          <Button component={Link} to={ROUTES.HOME} variant="outlined" color="secondary">
            Home
          </Button>
        </>
      ) : (
        <>
          <Typography variant="h6" component="p" sx={{ ...LABEL, px: 2, pt: 1 }}>
            <PAGE_ICONS.Home /> Home
          </Typography>
          <Caption>Choose your application</Caption>
          <ApplicationCard {...userView} button="App" to={ROUTES.PROGRAM} />
        </>
      )}
      <ApplicationCard
        icon={<PAGE_ICONS.Users />}
        name="Users Panel"
        line="Manage users, clients & teams"
        button="Users"
        to={ROUTES.COACH}
      />
      <ApplicationCard
        icon={<PAGE_ICONS.Creator />}
        name="Creator Tool"
        line="Manage content, programs & brand"
        button="Creator"
        to={ROUTES.COACH_CONTENT}
      />
    </Box>
  );
}

/**
 * Shared by the home line and the descriptions. It may stand below `Switcher`, because it is read
 * only on rendering, when the module has long been evaluated.
 */
const LABEL = { display: 'flex', alignItems: 'center', gap: 1, '& svg': { color: 'accentText' } };

function Caption({ children }: { children: string }) {
  return (
    <Typography variant="body2" color="textSecondary" sx={{ px: 2 }}>
      {children}
    </Typography>
  );
}

function Description({ icon, name, line }: Application) {
  return (
    <div>
      <Typography variant="h6" component="p" sx={LABEL}>
        {icon} {name}
      </Typography>
      <Typography variant="body2" color="textSecondary">
        {line}
      </Typography>
    </div>
  );
}

/**
 * The whole card is one link. The button inside is only its visible sign: a `span` without a role
 * and outside the tab order, because a real button within a link would be invalid HTML and a
 * second stop for the keyboard. Whatever is not `button` or `to` goes on to `Description`.
 */
function ApplicationCard({ button, to, ...application }: Application & { button: string; to: string }) {
  return (
    <Card>
      <CardActionArea
        component={Link}
        to={to}
        sx={{ display: 'grid', justifyContent: 'stretch', gap: 1, p: 2, color: 'inherit' }}
      >
        <Description {...application} />
        <Button
          component="span"
          role="none"
          tabIndex={-1}
          variant="outlined"
          color="secondary"
          size="small"
          sx={{ justifySelf: 'end' }}
        >
          {button}
        </Button>
      </CardActionArea>
    </Card>
  );
}

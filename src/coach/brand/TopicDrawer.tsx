/*
 * Draws a panel at the right edge that shows either help or branding, with a button to close it.
 * It keeps no open state of its own: it is open for as long as the parent renders it, and each way
 * out ends in the parent's `onClose`. What the two topics offer depends on the role of the session
 * user, and the branding topic also on the set in force.
 */
import Button from '@mui/material/Button';
import Drawer from '@mui/material/Drawer';
import Paper from '@mui/material/Paper';
import Typography from '@mui/material/Typography';
import { Link } from 'react-router';
import { useBrand } from '@/core/data/brand/useBrand';
import { hasRole, isCoach } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useCloseOnBack } from '@/core/platform/back/useCloseOnBack';
import { openExternal } from '@/core/platform/openExternal';
import { ROUTES } from '@/core/routes';
import { settings } from '@/core/settings';
import { ProgramBrandCard } from './ProgramBrandCard';

export type Topic = 'support' | 'brand';

const PAPER = { width: 500, maxWidth: '100%', p: 3, gap: 2 };

export function TopicDrawer({ topic, onClose }: { topic: Topic; onClose(): void }) {
  const isCoachAdmin = hasRole(useSessionUser(), 'COACHADMIN');
  const brandTitle = isCoachAdmin ? 'Brand Preview' : 'Orvana';
  const title = topic === 'support' ? 'Support' : brandTitle;
  // Always on, because the drawer is mounted only while it is open.
  useCloseOnBack(true, onClose);

  return (
    <Drawer
      open
      anchor="right"
      onClose={onClose}
      slotProps={{ paper: { 'aria-label': title, sx: PAPER }, transition: { appear: true } }}
    >
      <Typography variant="h4" component="h2">
        {title}
      </Typography>
      {topic === 'support' ? <SupportTopic onLeave={onClose} /> : <BrandTopic />}
      <Button variant="outlined" onClick={onClose} sx={{ mt: 'auto', ml: 'auto' }}>
        Close
      </Button>
    </Drawer>
  );
}

/**
 * The link changes the route but does not unmount the drawer by itself, so it calls `onLeave` as
 * well.
 */
function SupportTopic({ onLeave }: { onLeave(): void }) {
  const user = useSessionUser();
  return (
    <>
      <Typography>Stuck, or curious about something? We are glad to help.</Typography>
      <Button component={Link} to={ROUTES.SUPPORT} onClick={onLeave}>
        Support Chats
      </Button>
      {isCoach(user) && (
        <Button variant="outlined" color="secondary" onClick={() => openExternal(settings.links.booking)}>
          Book 1-on-1
        </Button>
      )}
    </>
  );
}

function BrandTopic() {
  const user = useSessionUser();
  const brand = useBrand();
  // Undefined, and so not own, when the set names no such programs or the person administers none.
  const isOwn = brand.programMinPrograms?.some((program) => user.adminPrograms?.includes(program));
  // Coach admins without a brand of their own get an empty card. The brand in force joins it only
  // with a title of three or more characters: "ab" leaves the empty card alone, "Acme" shows both.
  // For everybody else the second card shows whatever the title is.
  const invites = hasRole(user, 'COACHADMIN') && !isOwn;
  return (
    <Paper variant="outlined" sx={{ display: 'grid', gap: 4, p: 2 }}>
      {invites && <ProgramBrandCard defaultSet={{}} />}
      {(!invites || (brand.programTitle ?? '').length > 2) && <ProgramBrandCard defaultSet={brand} />}
    </Paper>
  );
}

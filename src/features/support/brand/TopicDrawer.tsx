/*
 * Fills a side drawer with either the support chat or a preview of the brand, as the caller's
 * topic says. The drawer has no open state of its own: it is open while mounted, and both the
 * close button and the back handling call `onClose`, upon which the caller has to unmount it.
 */
import Button from '@mui/material/Button';
import Drawer from '@mui/material/Drawer';
import Paper from '@mui/material/Paper';
import Typography from '@mui/material/Typography';
import { useBrand } from '@/core/data/brand/useBrand';
import { hasRole, isCoach, ROLES } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { countsAsFilled } from '@/core/data/storedText';
import { useCloseOnBack } from '@/core/platform/back/useCloseOnBack';
import { BookingTile } from '../BookingTile';
import { SupportChatBox } from '../conversations/SupportChatBox';
import { SERVICE } from '../conversations/sides';
import { ProgramBrandCard } from './ProgramBrandCard';

export type Topic = 'support' | 'brand';

const PAPER = { width: 500, maxWidth: '100%', p: 3, gap: 2 };

export function TopicDrawer({ topic, onClose }: { topic: Topic; onClose(): void }) {
  const isCoachAdmin = hasRole(useSessionUser(), ROLES.COACHADMIN);
  const brandTitle = isCoachAdmin ? 'Brand Preview' : 'Orvana';
  const title = topic === 'support' ? 'Support' : brandTitle;
  useCloseOnBack(true, onClose);

  // `appear` makes the drawer slide in although it is open from its first render; by default it
  // would skip that transition.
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
      {topic === 'support' ? <SupportTopic /> : <BrandTopic />}
      <Button variant="outlined" onClick={onClose} sx={{ flex: 'none', alignSelf: 'end', mt: 'auto' }}>
        Close
      </Button>
    </Drawer>
  );
}

function SupportTopic() {
  const user = useSessionUser();
  const { programCode } = useBrand();
  // A coach admin writes to the service even when the brand has a program code. Others write under
  // that code, or to the service when it is not filled.
  const asksOwnCoaches = !hasRole(user, ROLES.COACHADMIN) && countsAsFilled(programCode);
  return (
    <>
      <SupportChatBox user={user} groupId={asksOwnCoaches ? programCode : SERVICE} />
      {isCoach(user) && <BookingTile />}
    </>
  );
}

function BrandTopic() {
  const user = useSessionUser();
  const brand = useBrand();
  // Without a program list this is undefined, which counts as not their own.
  const isOwn = brand.programMinPrograms?.some((program) => user.adminPrograms?.includes(program));
  const invites = hasRole(user, ROLES.COACHADMIN) && !isOwn;
  // A coach admin without an own brand sees the invitation, and below it the current brand if that
  // has a title; an untitled one would repeat the invitation. Everybody else gets one card, titled
  // or not.
  return (
    <Paper variant="outlined" sx={{ display: 'grid', gap: 4, p: 2 }}>
      {invites && <ProgramBrandCard defaultSet={{}} />}
      {(!invites || countsAsFilled(brand.programTitle)) && <ProgramBrandCard defaultSet={brand} />}
    </Paper>
  );
}

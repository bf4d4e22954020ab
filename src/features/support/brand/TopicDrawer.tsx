import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Drawer from '@mui/material/Drawer';
import Paper from '@mui/material/Paper';
import Typography from '@mui/material/Typography';
import { useBrand } from '@/core/data/brand/useBrand';
import { hasRole, isCoach, ROLES } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { isFilled } from '@/core/data/storedText';
import { useCloseOnBack } from '@/core/platform/back/useCloseOnBack';
import { openExternal } from '@/core/platform/openExternal';
import { settings } from '@/core/settings';
import { Badge_hotline } from '@/core/widgets/media';
import { ImageTile } from '@/core/widgets/tiles/ImageTile';
import { SupportChatBox } from '../conversations/SupportChatBox';
import { ProgramBrandCard } from './ProgramBrandCard';

export type Topic = 'support' | 'brand';

const PAPER = { width: 500, maxWidth: '100%', p: 3, gap: 2 };

export function TopicDrawer({ topic, onClose }: { topic: Topic; onClose(): void }) {
  const isCoachAdmin = hasRole(useSessionUser(), ROLES.COACHADMIN);
  const brandTitle = isCoachAdmin ? 'Brand Preview' : 'Orvana';
  const title = topic === 'support' ? 'Support' : brandTitle;
  useCloseOnBack(true, onClose);

  return (
    <Drawer
      open
      anchor="right"
      onClose={onClose}
      slotProps={{ paper: { 'aria-label': title, sx: PAPER }, transition: { appear: true } }}
    >
      <Box sx={{ display: 'flex', alignItems: 'center', justifyContent: 'space-between' }}>
        <Typography variant="h4" component="h2">
          {title}
        </Typography>
        <Button variant="outlined" onClick={onClose}>
          Close
        </Button>
      </Box>
      {topic === 'support' ? <SupportTopic /> : <BrandTopic />}
    </Drawer>
  );
}

function SupportTopic() {
  const user = useSessionUser();
  const { programCode } = useBrand();
  const asksOwnCoaches = !hasRole(user, ROLES.COACHADMIN) && isFilled(programCode);
  return (
    <>
      <SupportChatBox groupId={asksOwnCoaches ? programCode : 'default'} />
      {isCoach(user) && (
        <ImageTile
          title="Book 1-on-1"
          subtitle="Service Call"
          strongSubtitle
          image={Badge_hotline}
          backgroundColor="white"
          button="Zoom"
          onClick={() => openExternal(settings.links.booking)}
        />
      )}
    </>
  );
}

function BrandTopic() {
  const user = useSessionUser();
  const brand = useBrand();
  const isOwn = brand.programMinPrograms?.some((program) => user.adminPrograms?.includes(program));
  const invites = hasRole(user, ROLES.COACHADMIN) && !isOwn;
  return (
    <Paper variant="outlined" sx={{ display: 'grid', gap: 4, p: 2 }}>
      {invites && <ProgramBrandCard defaultSet={{}} />}
      {(!invites || isFilled(brand.programTitle)) && <ProgramBrandCard defaultSet={brand} />}
    </Paper>
  );
}

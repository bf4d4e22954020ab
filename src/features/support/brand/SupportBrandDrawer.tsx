/*
 * Shows floating buttons and remembers which topic was chosen last. Pressing a button sets the
 * topic, which mounts the drawer; closing clears it, which removes the drawer again. The session
 * user supplies the unread count and the role, the brand supplies the logo, and together they
 * decide whether the second button appears.
 */
import SupportAgent from '@mui/icons-material/SupportAgentRounded';
import Badge from '@mui/material/Badge';
import Box from '@mui/material/Box';
import Fab from '@mui/material/Fab';
import { type ReactNode, useState } from 'react';
import { useBrand } from '@/core/data/brand/useBrand';
import { isCoach } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { isAddress } from '@/core/data/storedText';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { placeholderImage, settinggoal } from '@/core/widgets/media';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';
import { spokenName, unreadOf } from '../unread';
import type { Topic } from './TopicDrawer';

/**
 * The drawer's code is fetched through a dynamic import. `Topic` comes in as a type, which leaves
 * no import at run time; a plain import of a value from that module would pull it into this
 * bundle.
 */
const TopicDrawer = lazyComponent(() => import('./TopicDrawer'), 'TopicDrawer');

interface Props {
  /** Not even coaches and leaders get the brand's button without a logo. */
  brandNeedsLogo?: boolean;
  /** Further buttons. */
  children?: ReactNode;
}

/** The round buttons at the right edge of a wide window, and the drawer that they open. */
export function SupportBrandDrawer({ brandNeedsLogo, children }: Props) {
  const user = useSessionUser();
  const { programLogo } = useBrand();
  const [topic, setTopic] = useState<Topic>();

  // The badge and the spoken label share this number. At 0 the badge hides itself.
  const unread = unreadOf(user, { type: 'SUPPORT' }).length;
  const hasLogo = isAddress(programLogo);
  // A logo is enough for anybody. Without one, a coach sees the button with the `settinggoal`
  // picture, unless `brandNeedsLogo` is set.
  const showsBrand =
    hasLogo || (!brandNeedsLogo && (isCoach(user) || user.onboardingResponses?.includes('Executive')));

  return (
    <Box
      component="aside"
      sx={{ position: 'fixed', top: '50%', right: 24, zIndex: 'fab', display: 'grid', gap: 2 }}
    >
      <Badge color="error" overlap="circular" badgeContent={unread} sx={{ '& > span': { zIndex: 'appBar' } }}>
        <Fab
          size="medium"
          aria-label={spokenName({ label: 'Ask for help', unread })}
          onClick={() => setTopic('support')}
        >
          <SupportAgent />
        </Fab>
      </Badge>
      {showsBrand && (
        <Fab size="medium" onClick={() => setTopic('brand')}>
          <OutsidePicture
            src={hasLogo ? programLogo : settinggoal}
            fallback={placeholderImage}
            alt={hasLogo ? 'AI Coaching Chatbot' : 'My Vision'}
            sx={{ width: 40, height: 40, borderRadius: '50%', objectFit: 'cover' }}
          />
        </Fab>
      )}
      {children}
      {topic && <TopicDrawer topic={topic} onClose={() => setTopic(undefined)} />}
    </Box>
  );
}

/*
 * Lays out the settings page: a header, then a centred stack of name, personal cards, brand
 * picture, panels and sign-out. The screen size decides whether the header stands beside the stack
 * or above it, and the same flag is handed to the header so that both agree. The host decides
 * whether the personal cards appear.
 */
import AccountIcon from '@mui/icons-material/AccountCircle';
import Box from '@mui/material/Box';
import Stack from '@mui/material/Stack';
import { useEffect } from 'react';
import { useBrand } from '@/core/data/brand/useBrand';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { logAnalyticsEvent } from '@/core/platform/analytics';
import { isCoachHost } from '@/core/platform/isCoachHost';
import { useScreen } from '@/core/platform/useScreen';
import { OutsidePicture } from '@/core/widgets/OutsidePicture';
import { CurrentFocusCard } from '@/home/topics/CurrentFocusCard';
import { useSkillLinkReturn } from '../linking/useSkillLinkReturn';
import { SignOutButton } from '../SignOutButton';
import { ChangeNameDialog } from './ChangeNameDialog';
import { LifeStageSetting } from './LifeStageSetting';
import { FutureSelfTile } from './page/FutureSelfTile';
import { ProfileHeader } from './page/ProfileHeader';
import { ProfilePanels } from './page/ProfilePanels';

/**
 * `start` keeps the header card at its own height. Stretched to the height of the settings, it
 * would have no room to stick while they scroll.
 */
const SIDE_BY_SIDE = { display: 'grid', gridTemplateColumns: '1fr 3fr', alignItems: 'start' };

/** Everything that can be set about a person. On the coach hosts it is reduced to the account. */
export function ProfilePage() {
  const user = useSessionUser();
  // The defaults keep the length check below from failing without a brand. A programBrand of 10
  // characters or fewer counts as no picture.
  const { programBrand = '', programTitle = '' } = useBrand();
  const isDesktop = useScreen().screen === 'desktop';
  useSkillLinkReturn();
  // The empty list logs the view when the page mounts, not on each render.
  useEffect(() => logAnalyticsEvent('screen_view', 'PageProfile'), []);

  // The 32 added to the width equals the side padding of `p: 2` at MUI's default spacing, 16px
  // twice.
  return (
    <Box sx={[isDesktop && SIDE_BY_SIDE]}>
      <ProfileHeader isDesktop={isDesktop} />
      <Stack
        sx={({ maxWidthDialog }) => ({
          gap: 2,
          width: '100%',
          maxWidth: maxWidthDialog + 32,
          mx: 'auto',
          p: 2,
        })}
      >
        <Stack sx={{ alignItems: 'center' }}>
          <AccountIcon sx={{ fontSize: 60, color: 'mutedText' }} />
          <ChangeNameDialog simple />
        </Stack>
        {!isCoachHost() && (
          <>
            <FutureSelfTile />
            <LifeStageSetting user={user} />
            <CurrentFocusCard />
          </>
        )}
        {programBrand.length > 10 && (
          <OutsidePicture src={programBrand} alt={programTitle} sx={{ alignSelf: 'center', maxWidth: 150 }} />
        )}
        <ProfilePanels />
        <SignOutButton sx={{ alignSelf: 'center', marginBlock: 2 }} />
      </Stack>
    </Box>
  );
}

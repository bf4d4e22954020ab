/*
 * Draws the head of the account settings: the title with its help button, and below it an account
 * symbol with the dialog for changing the name. Where the screen is not a desktop's, a compact bar
 * repeats the title and the help.
 */
import AccountIcon from '@mui/icons-material/AccountCircle';
import Stack from '@mui/material/Stack';
import { useIsDesktop } from '@/core/platform/screen/useScreen';
import { HeaderCard } from '@/core/widgets/page/HeaderCard';
import { HeaderTitle } from '@/core/widgets/page/HeaderTitle';
import { PAGE_ICONS } from '@/core/widgets/page/pageIcons';
import { CompactBar } from '@/features/frames/CompactBar';
import { ChangeNameDialog } from '@/features/profile/ChangeNameDialog';
import { HelpButton } from '@/features/tutorials/HelpButton';

/**
 * The side card of the page takes its title from here too, so both change together.
 */
export const PROFILE_TITLE = 'Account Settings';

export function ProfileHeader() {
  const isDesktop = useIsDesktop();
  return (
    <HeaderCard>
      <HeaderTitle Icon={PAGE_ICONS.Settings} title={PROFILE_TITLE}>
        <HelpButton family="settings" about={PROFILE_TITLE} />
      </HeaderTitle>
      <Stack sx={{ alignItems: 'center', pt: 1 }}>
        <AccountIcon sx={{ fontSize: 60, color: 'mutedText' }} />
        <ChangeNameDialog simple />
      </Stack>
      {!isDesktop && <CompactBar title={PROFILE_TITLE} help="settings" />}
    </HeaderCard>
  );
}

/*
 * Puts the account settings together as one narrow column: side card, header, the cards about the
 * person's plan, the brand's picture, the panels and the button for signing out. It passes on
 * little data, since the panels and most cards read the session user themselves. The return from
 * linking the skill and the screen view are handled by hooks before anything is drawn.
 */
import { useBrand } from '@/core/data/brand/useBrand';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { isCoachHost } from '@/core/platform/isCoachHost';
import { useScreenView } from '@/core/platform/useScreenView';
import { CardColumn } from '@/core/widgets/page/CardColumn';
import { PAGE_ICONS } from '@/core/widgets/page/pageIcons';
import { SideCard } from '@/core/widgets/page/SideCard';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';
import { CurrentFocusCard } from '@/features/plan/topics/CurrentFocusCard';
import { LifeStageSetting } from '@/features/profile/LifeStageSetting';
import { useSkillLinkReturn } from '../linking/useSkillLinkReturn';
import { SignOutButton } from '../SignOutButton';
import { FutureSelfTile } from './FutureSelfTile';
import { PROFILE_TITLE, ProfileHeader } from './ProfileHeader';
import { ProfilePanels } from './ProfilePanels';

/** Everything that can be set about a person. On the coach hosts it is reduced to the account. */
export function ProfilePage() {
  const user = useSessionUser();
  // The defaults spare the length test below an undefined value. The picture needs a text of more
  // than ten characters: one of 10 draws nothing, one of 11 is taken as its source.
  const { programBrand = '', programTitle = '' } = useBrand();
  useSkillLinkReturn();
  useScreenView('PageProfile');

  return (
    <CardColumn
      narrow
      side={<SideCard Icon={PAGE_ICONS.Settings} title={PROFILE_TITLE} hint="Make the app your own" />}
      header={<ProfileHeader />}
    >
      {!isCoachHost() && (
        <>
          <FutureSelfTile />
          <LifeStageSetting user={user} />
          <CurrentFocusCard />
        </>
      )}
      {programBrand.length > 10 && (
        <OutsidePicture src={programBrand} alt={programTitle} sx={{ justifySelf: 'center', maxWidth: 150 }} />
      )}
      <ProfilePanels />
      <SignOutButton sx={{ justifySelf: 'center', marginBlock: 2 }} />
    </CardColumn>
  );
}

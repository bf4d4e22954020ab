import { useNavigate } from 'react-router';
import { findByValue } from '@/core/data/catalogue/lookups';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { isCoachee } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { ROUTES } from '@/core/routes';
import { sproutImage } from '@/core/widgets/media';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';
import { ImageTile } from '@/core/widgets/tiles/ImageTile';
import { ItemAvatar } from '@/core/widgets/tiles/ItemAvatar';
import { programTileAction } from './programTileAction';

/** The person's program or, in the public edition, the future self. Without `onChange` it leads to the insights. */
export function ProgramTile({ onChange }: { onChange?(): void }) {
  const user = useSessionUser();
  const navigate = useNavigate();
  const { leadershipCategories } = useCatalogue();
  const program = findByValue(leadershipCategories, user.currentCategory);

  const isPublic = user.programs?.includes(PUBLIC_EDITION) && program?.program === PUBLIC_EDITION;
  // A coachee can't set up a future self: the choice rewrites plan and vision.
  if (isPublic && (user.achievementSelf?.text || !isCoachee(user))) return <FutureSelfTile />;

  const action = programTileAction(user, onChange ? 'insights' : 'home');
  return (
    <ImageTile
      title={program?.text || 'My Program'}
      subtitle={program?.explanationShort}
      avatarImage={<ItemAvatar item={user.currentCategory} dict={leadershipCategories} />}
      backgroundColor="transparent"
      clickText={action}
      onClick={action && (onChange ?? (() => navigate(ROUTES.STATS)))}
    />
  );
}

function FutureSelfTile() {
  const user = useSessionUser();
  const navigate = useNavigate();
  const self = user.achievementSelf?.text ? user.achievementSelf : undefined;
  const choosing = !isCoachee(user) && {
    clickText: self ? 'Change' : 'Set Up',
    onClick: () => navigate(ROUTES.ONBOARDING, { state: { allowBack: true } }),
  };

  return (
    <ImageTile
      title={self?.text ?? 'My Future Self'}
      subtitle={self ? self.explanationShort : 'Define who you want to be'}
      avatarImage={<OutsidePicture src={self?.icon} fallback={sproutImage} alt="" />}
      backgroundColor={self ? 'transparent' : 'white'}
      {...choosing}
    />
  );
}

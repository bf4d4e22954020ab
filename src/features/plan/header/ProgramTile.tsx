/*
 * Chooses between two faces for the same place in the grid: the program, or the future self for
 * people of the public edition. The program's tap depends on how far the person has come and on
 * whether the parent passed `onChange`; the future self ignores `onChange` and leads to the
 * onboarding.
 */
import { useNavigate } from 'react-router';
import { findByValue } from '@/core/data/catalogue/lookups';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { isCoachee } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { ROUTES } from '@/core/routes';
import { ImageTile } from '@/core/widgets/tiles/ImageTile';
import { ItemAvatar } from '@/core/widgets/tiles/ItemAvatar';
import { futureSelfFace } from './futureSelfFace';
import { programTileAction } from './programTileAction';

/** The person's program or, in the public edition, the future self. Without `onChange` it leads to the insights. */
export function ProgramTile({ onChange }: { onChange?(): void }) {
  const user = useSessionUser();
  const navigate = useNavigate();
  const { leadershipCategories } = useCatalogue();
  const program = findByValue(leadershipCategories, user.currentCategory);

  // Both conditions count: the person belongs to the public edition, and the chosen program is one
  // of its own. Someone with a second edition who picked a program there sees the ordinary tile.
  const isPublic = user.programs?.includes(PUBLIC_EDITION) && program?.program === PUBLIC_EDITION;
  // A coachee can't set up a future self: the choice rewrites plan and vision.
  if (isPublic && (user.achievementSelf?.text || !isCoachee(user))) return <FutureSelfTile />;

  // The presence of `onChange` tells the place. Where no action is due, text and handler are both
  // undefined, so the tile can't be tapped without saying what it does.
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
  // `clickText` is split off so that spreading the face can't hand it to a coachee, who gets no
  // handler either: spreading `false` adds nothing.
  const { clickText, ...face } = futureSelfFace(user.achievementSelf);
  const choosing = !isCoachee(user) && {
    clickText,
    onClick: () => navigate(ROUTES.ONBOARDING, { state: { allowBack: true } }),
  };

  return (
    <ImageTile
      {...face}
      backgroundColor={user.achievementSelf?.text ? 'transparent' : 'white'}
      {...choosing}
    />
  );
}

/*
 * Renders the tile that opens the catalogue, or for a coachee a locked one without a click
 * handler.
 */
import AddIcon from '@mui/icons-material/AddCircleRounded';
import LockIcon from '@mui/icons-material/LockRounded';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import { isCoachee } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { MODULE_SET_BY_COACH } from '../model/planTexts';
import { PlainTile } from './PlainTile';

/** The way from the plan to the catalogue; for a coachee, the reason why there is none. */
export function CatalogueTile({ onClick }: { onClick(): void }) {
  const user = useSessionUser();
  if (isCoachee(user))
    return <PlainTile icon={<LockIcon />} title="My Modules" subtitle={MODULE_SET_BY_COACH} />;

  const { programs = [] } = user;
  // With the public edition the tile reads "Show Programs" and "Add Module". One other program
  // alone gives "Show Program" and "My Modules"; two others give "Show Programs" and "My Modules".
  const hasPublic = programs.includes(PUBLIC_EDITION);
  return (
    <PlainTile
      icon={<AddIcon />}
      title={hasPublic || programs.length > 1 ? 'Show Programs' : 'Show Program'}
      subtitle={hasPublic ? 'Add Module' : 'My Modules'}
      onClick={onClick}
    />
  );
}

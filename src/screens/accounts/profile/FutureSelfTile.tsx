import Card from '@mui/material/Card';
import { useNavigate } from 'react-router';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { ROUTES } from '@/core/routes';
import { ImageTile } from '@/core/widgets/tiles/ImageTile';
import { futureSelfFace } from '@/features/plan/header/futureSelfFace';

/** Leads to the choice of a future self. That choice belongs to the public programs, and is hidden with them. */
export function FutureSelfTile() {
  const navigate = useNavigate();
  const { achievementSelf, hidePublicContent } = useSessionUser();
  if (hidePublicContent && (achievementSelf?.text ?? '').length <= 1) return null;

  return (
    <Card sx={{ '& > *': { outlineOffset: -3 } }}>
      <ImageTile
        backgroundColor="transparent"
        {...futureSelfFace(achievementSelf)}
        onClick={() => navigate(ROUTES.ONBOARDING, { state: { allowBack: true } })}
      />
    </Card>
  );
}

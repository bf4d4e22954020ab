import Card from '@mui/material/Card';
import { useNavigate } from 'react-router';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { ROUTES } from '@/core/routes';
import { Badge_XP_start } from '@/core/widgets/media';
import { ImageTile } from '@/core/widgets/tiles/ImageTile';

const INVITATION = { title: 'My Future Self', subtitle: 'Define who you want to be', clickText: 'Set Up' };

/** Leads to the choice of a future self. That choice belongs to the public programs, and is hidden with them. */
export function FutureSelfTile() {
  const navigate = useNavigate();
  const { achievementSelf, hidePublicContent } = useSessionUser();
  const { text, icon, explanationShort } = achievementSelf ?? {};
  if (hidePublicContent && (text ?? '').length <= 1) return null;

  return (
    <Card sx={{ '& > *': { outlineOffset: -3 } }}>
      <ImageTile
        backgroundColor="transparent"
        image={(text && icon) || Badge_XP_start}
        {...(text ? { title: text, subtitle: explanationShort, clickText: 'Change' } : INVITATION)}
        onClick={() => navigate(ROUTES.ONBOARDING, { state: { allowBack: true } })}
      />
    </Card>
  );
}

/*
 * Shows the signed-in person's vision as a small tile, shortened, and draws nothing while there is
 * none. A coachee gets no `change`, so the tile then has neither the click text nor a click
 * handler.
 */
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { settinggoal } from '@/core/widgets/media';
import { shorten } from '@/core/widgets/text/shorten';
import { ImageTile } from '@/core/widgets/tiles/ImageTile';
import { useVisionDialog } from './useVisionDialog';

const LONGEST = 54;

export function MyVisionTile() {
  const { achievementGoal: vision } = useSessionUser();
  const { change, dialog } = useVisionDialog();
  // Must stay below the hooks, which React needs to run in the same order on every render.
  if (!vision) return null;

  return (
    <>
      <ImageTile
        title="My Vision"
        subtitle={shorten(vision, LONGEST, LONGEST - 1)}
        avatarImage={<img src={settinggoal} alt="" />}
        backgroundColor="transparent"
        clickText={change && 'Change'}
        onClick={change}
      />
      {dialog}
    </>
  );
}

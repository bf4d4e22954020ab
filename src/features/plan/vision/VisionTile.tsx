/*
 * Shows the signed-in person's vision in full, the whole face of the card being one button. The
 * person comes from the session and not from a prop, so this tile cannot show the vision of a
 * coach's client. Without a vision the heading line stands alone and can still be tapped to write
 * one.
 */
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import Card from '@mui/material/Card';
import { alpha, type Theme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { showNotice } from '@/core/data/notice';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { settinggoal } from '@/core/widgets/media';
import { ActionCaption } from '@/core/widgets/tiles/ActionCaption';
import { FocusHeading } from '../topics/FocusHeading';
import { useVisionDialog } from './useVisionDialog';

const VISION_SET_BY_COACH =
  'Your north-star-goal is set by your assigned coach, please contact your coach if you want to change your vision under ... More > Support.';

/** The person's vision, and the way to change it. */
export function VisionTile() {
  const user = useSessionUser();
  // A coachee gets no `change`, so the default steps in and a tap explains who sets the vision
  // instead of opening the dialog.
  const { change = () => showNotice(VISION_SET_BY_COACH), dialog } = useVisionDialog();

  // The parts inside the button are drawn as spans because HTML allows no block elements within a
  // button.
  return (
    <Card>
      <ButtonBase onClick={change} sx={face}>
        <Box component="span" sx={firstLine}>
          <FocusHeading picture={settinggoal} alt="North Star Goal">
            My Vision
          </FocusHeading>
          <ActionCaption>Change</ActionCaption>
        </Box>
        {user.achievementGoal && (
          <Typography component="span" variant="h3">
            <b>“</b>
            {user.achievementGoal}
            <b>”</b>
          </Typography>
        )}
      </ButtonBase>
      {dialog}
    </Card>
  );
}

/**
 * The negative offset draws the focus outline inside the edge of the button.
 */
const face = ({ palette }: Theme) => ({
  display: 'grid',
  gap: 1,
  width: '100%',
  padding: '16px 20px 24px',
  borderRadius: 'inherit',
  outlineOffset: -3,
  backgroundImage: `radial-gradient(circle at top left, ${alpha(palette.themeGold, 0.3)}, transparent 60%),
    radial-gradient(circle at bottom right, ${alpha(palette.secondary.light, 0.25)}, transparent 60%)`,
});

/**
 * The heading may grow but not shrink, so on a narrow card the caption wraps to a second line,
 * where `justifyContent` keeps it at the end.
 */
const firstLine = {
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'end',
  gap: 1,
  '& > :first-of-type': { flex: '1 0 auto' },
};

/*
 * Draws the top of the home screen from the session user, the clock and the screen width. The
 * width decides on two pieces: a desktop gets the vision tile next to the program tile, any other
 * screen a compact bar below the tiles instead. That bar is titled with the person's future self,
 * or with 'Coaching Plan' while its text is missing or empty.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useIsDesktop } from '@/core/platform/screen/useScreen';
import { useNow } from '@/core/platform/useNow';
import { HeaderCard } from '@/core/widgets/page/HeaderCard';
import { CompactBar } from '@/features/frames/CompactBar';
import { HelpButton } from '@/features/tutorials/HelpButton';
import { TileGrid } from '../TileGrid';
import { MyVisionTile } from '../vision/MyVisionTile';
import { dateLine, greeting } from './greeting';
import { ProgramTile } from './ProgramTile';

/** The top of the home screen: the date, a greeting, and where the person is heading. */
export function HomeHeader() {
  const user = useSessionUser();
  // One reading serves both the date line and the greeting, so the two can't fall on different
  // sides of midnight.
  const time = useNow();
  const isDesktop = useIsDesktop();

  return (
    <HeaderCard>
      <Box sx={{ display: 'flex', alignItems: 'center', justifyContent: 'space-between', gap: 2, pt: 1 }}>
        <Typography sx={({ styles }) => styles.textTodayDate}>{dateLine(time)}</Typography>
        <HelpButton family="path" about="Home" />
      </Box>
      <Typography variant="h1" color="info" sx={{ pb: 1 }}>
        {greeting(time, user.username)}
      </Typography>
      <Box sx={{ mx: '-10px', mt: 0.5 }}>
        <TileGrid>
          <ProgramTile />
          {isDesktop && <MyVisionTile />}
        </TileGrid>
      </Box>
      {!isDesktop && <CompactBar title={user.achievementSelf?.text || 'Coaching Plan'} help="total" />}
    </HeaderCard>
  );
}

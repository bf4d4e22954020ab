/*
 * Shows the plan as a card: tiles for program, vision, main module and latest badge, and below
 * them two rings with the progress in module and program. The session user and the catalogue say
 * which module and program are meant, and the engagements supply the percentages. Two flags held
 * here open the dialogs: the tiles lead to the catalogue, where a choice is made, and the rings to
 * the completion of the program's modules.
 */
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import Card from '@mui/material/Card';
import { useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { filterByField, titleFor } from '@/core/data/catalogue/lookups';
import { leadingModule } from '@/core/data/catalogue/resolveQualityPath';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { isCoachee } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { ImageTile } from '@/core/widgets/tiles/ImageTile';
import { ItemAvatar } from '@/core/widgets/tiles/ItemAvatar';
import { PercentDoughnut } from '@/core/widgets/tiles/PercentDoughnut';
import { BadgeTile } from '@/features/xp/badges/BadgeTile';
import { earnedBadges } from '@/features/xp/badges/badgeLists';
import { useBadges } from '@/features/xp/badges/useBadges';
import { useMilestones } from '@/features/xp/badges/useMilestones';
import { moduleCompletion, programCompletion } from '@/features/xp/completion';
import { useEngagements } from '@/features/xp/useEngagements';
import { ProgramCatalogue } from '../catalogue/ProgramCatalogue';
import { TileGrid } from '../TileGrid';
import { MyVisionTile } from '../vision/MyVisionTile';
import { ProgramTile } from './ProgramTile';

/**
 * The import sits in a function, so loading this card doesn't load the dialog's code by itself;
 * that starts when `lazyDialog` calls the function.
 */
const ModuleCompletionDialog = lazyDialog(
  () => import('@/features/xp/ModuleCompletionDialog'),
  'ModuleCompletionDialog',
);

/**
 * Pixels. The program's ring has this width and the module's 0.7 of it, which is 91. It is also
 * the height of the row that holds a ring, so the smaller one is centred beside the larger.
 */
const RING_SIZE = 130;

/** The home header as a card among the insights: no greeting, but the main module and the progress made. */
export function PlanSummary() {
  const user = useSessionUser();
  const { currentCategory: program } = user;
  const { leadershipCategories, leadershipQualities } = useCatalogue();
  // The module that leads on the path, which need not be the one stored as main: a stored module
  // that the catalogue lacks is passed over. With none at all, the lookups below get an empty
  // string instead of undefined.
  const module = leadingModule(user, leadershipQualities)?.value ?? '';
  const engagements = useEngagements(user.uid);
  const [isChoosing, setIsChoosing] = useState(false);
  const [showsModules, setShowsModules] = useState(false);
  // Shared by the program's tile and the module's tile, since the catalogue dialog changes both. A
  // coachee gets it from neither: the module tile leaves the click out, and `ProgramTile` offers a
  // coachee no change.
  const choose = () => setIsChoosing(true);
  const moduleName = titleFor(leadershipQualities, module, 'My Module');
  const programName = titleFor(leadershipCategories, program, 'My Program');

  // The area around the rings is a button rendered as a div, because the figures inside it are not
  // allowed in an HTML button element. Both dialogs stay mounted and follow their flags, and the
  // completion dialog receives the same engagements as the rings, so their numbers agree.
  return (
    <Card sx={{ p: { xs: 1, sm: 1.5 } }}>
      <TileGrid>
        <ProgramTile onChange={choose} />
        <MyVisionTile />
        <ImageTile
          title="Today's Module"
          subtitle={moduleName}
          strongSubtitle
          avatarImage={<ItemAvatar item={module} dict={leadershipQualities} />}
          backgroundColor="transparent"
          {...(!isCoachee(user) && { clickText: 'Change', onClick: choose })}
        />
        <ProgramBadge program={program} name={programName} />
      </TileGrid>
      <Box sx={{ m: '10px', pt: 1, borderTop: 1, borderColor: 'hairline' }}>
        <ButtonBase
          component="div"
          onClick={() => setShowsModules(true)}
          sx={{ display: 'block', py: 1, borderRadius: 3, textAlign: 'center' }}
        >
          <Box sx={{ display: 'flex', justifyContent: 'center', gap: 2, mb: 1.5 }}>
            <Ring
              name={moduleName}
              percentage={moduleCompletion(engagements, module)}
              size={0.7 * RING_SIZE}
            />
            <Ring name={programName} percentage={programCompletion(engagements, program)} size={RING_SIZE} />
          </Box>
          <Typography variant="body2" color="info">
            Experience Points (XP) • Module & program
          </Typography>
        </ButtonBase>
      </Box>
      <ModuleCompletionDialog
        open={showsModules}
        modules={filterByField(leadershipQualities, program)}
        engagements={engagements}
        mainModule={module}
        onClose={() => setShowsModules(false)}
      />
      <ProgramCatalogue
        open={isChoosing}
        firstSessionDone={user.firstSessionDone}
        onClose={() => setIsChoosing(false)}
      />
    </Card>
  );
}

function ProgramBadge({ program, name }: { program: string | undefined; name: string }) {
  // Both hooks have to run before the early return below, as React needs the same hooks in the
  // same order on every render.
  const { latest } = earnedBadges(useBadges().data, program);
  const { show, dialog } = useMilestones();
  // Without an earned badge for the program the grid simply has one tile less.
  if (!latest) return null;
  // The milestones dialog is rendered beside the tile that opens it, so `show` has a visible
  // effect only while this component returns both.
  return (
    <>
      <BadgeTile
        badge={latest}
        title={latest.title || 'My program'}
        otherwise={name}
        onShow={() => show(program)}
      />
      {dialog}
    </>
  );
}

function Ring({ name, percentage, size }: { name: string; percentage: number; size: number }) {
  // The name takes the flexible upper row and the doughnut the fixed lower one. A name that wraps
  // onto more lines therefore doesn't push its ring out of line with the other.
  return (
    <Box
      component="figure"
      sx={{
        display: 'grid',
        gridTemplateRows: `1fr ${RING_SIZE}px`,
        placeItems: 'center',
        gap: 1,
        flex: '0 1 220px',
        m: 0,
      }}
    >
      <Typography component="figcaption" variant="h6" sx={{ overflowWrap: 'break-word' }}>
        {name}
      </Typography>
      <Box sx={{ width: size }}>
        <PercentDoughnut percentage={percentage} colorMain={useTheme().palette.themeAlertGreen} />
      </Box>
    </Box>
  );
}

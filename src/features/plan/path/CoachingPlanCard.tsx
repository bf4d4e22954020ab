/*
 * Lays out the plan as tiles: the way to the catalogue, one tile per module on the resolved path
 * and, in some cases, a closing one for support or a test. The path comes from `useQualityPath`,
 * so showing this card also sets off the repair of outdated module values. A tap on a tile sets
 * the state that opens the catalogue or the module's dialog. The same tiles fill either a grid or
 * a swiped row.
 */
import TestIcon from '@mui/icons-material/FactCheckOutlined';
import SupportIcon from '@mui/icons-material/SupportAgentRounded';
import Box from '@mui/material/Box';
import { useState } from 'react';
import { useNavigate } from 'react-router';
import { useBrand } from '@/core/data/brand/useBrand';
import type { ModuleEntry } from '@/core/data/catalogue/entries';
import { findByValue } from '@/core/data/catalogue/lookups';
import type { Engagements } from '@/core/data/records/insight';
import { isTeamMember } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { ROUTES } from '@/core/routes';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';
import { HomeCard } from '@/features/frames/HomeCard';
import { moduleCompletion } from '@/features/xp/completion';
import { ProgramCatalogue } from '../catalogue/ProgramCatalogue';
import { isNewcomer } from '../homeCards';
import { useQualityPath } from '../model/useQualityPath';
import { TOPIC_TILE, TopicTile } from '../tiles/TopicTile';
import { CatalogueTile } from './CatalogueTile';
import { PlainTile } from './PlainTile';
import { SwipedTiles } from './SwipedTiles';
import { PLAN } from './scrollToPlan';

const ModuleOverviewDialog = lazyDialog(
  () => import('../overview/ModuleOverviewDialog'),
  'ModuleOverviewDialog',
);

interface Props {
  /** Two tiles a row, in place of the row that is swiped. */
  cardMode?: boolean;
  /** With them the tiles show how far the person has come. */
  engagements?: Engagements;
  /** With it the row closes with "Do a Test", for those who have no coach to contact. */
  onTest?(): void;
}

/** The modules of the person's plan, led by the way to the catalogue. */
export function CoachingPlanCard({ cardMode, engagements, onTest }: Props) {
  const user = useSessionUser();
  const navigate = useNavigate();
  const { modules, mainQuality } = useQualityPath(user);
  // One value serves both dialogs, so they are not open together; undefined means that neither is.
  const [opened, setOpened] = useState<'catalogue' | 'module'>();
  // `close` leaves this set, so the module's dialog keeps its content while it slides away. Until
  // the first tap on a module the dialog is not mounted.
  const [selected, setSelected] = useState<ModuleEntry>();
  const close = () => setOpened(undefined);

  // The lookup runs on `modules` and not on the whole catalogue, because the marks below compare
  // entries by identity.
  const todays = findByValue(modules, user.todaysLeadershipQuality);
  // In the grid the closing tile only fills the gap in the last row.
  const hasClosingTile = !cardMode || modules.length % 2 === 0;
  // A team member gets the coach's tile whether or not `onTest` is given; for others without
  // `onTest` nothing is rendered. In a grid of two columns, 4 modules and the catalogue's tile
  // make 5, so this one completes the third row, while 3 modules make 4 and leave no gap.
  const closingTile = isTeamMember(user) ? (
    <PlainTile
      key="coach"
      icon={<SupportIcon />}
      title="Contact Coach"
      subtitle="Support/Help"
      onClick={() => navigate(ROUTES.SUPPORT)}
    />
  ) : (
    onTest && (
      <PlainTile
        key="test"
        icon={<TestIcon />}
        title="Do a Test"
        subtitle="Self-Assessment"
        onClick={onTest}
      />
    )
  );
  // The order matters to the swiped row: index 0 is the catalogue's tile and index 1 the first
  // module, which is where `SwipedTiles` starts after the plan changes.
  const tiles = [
    <CatalogueTile key="catalogue" onClick={() => setOpened('catalogue')} />,
    ...modules.map((module) => (
      <TopicTile
        key={module.qid}
        item={module}
        completion={moduleCompletion(engagements, module.value)}
        mark={module === mainQuality ? 'main' : module === todays ? 'today' : undefined}
        onClick={() => {
          setSelected(module);
          setOpened('module');
        }}
      />
    )),
    hasClosingTile && closingTile,
  ];

  return (
    <div id={PLAN}>
      <HomeCard
        title="Coaching Plan"
        help="path"
        footer={
          isNewcomer(user) ? 'Measurements • Personalized Tips' : 'Personal development • Coaching modules'
        }
      >
        {cardMode ? (
          <Box sx={grid}>{tiles}</Box>
        ) : (
          <SwipedTiles plan={modules.map(({ value }) => value).join()}>{tiles}</SwipedTiles>
        )}
        <BrandPicture />
      </HomeCard>
      <ProgramCatalogue open={opened === 'catalogue'} onClose={close} />
      {selected && <ModuleOverviewDialog open={opened === 'module'} module={selected} onClose={close} />}
    </div>
  );
}

/** Two columns, or one where large text needs the room. */
const grid = {
  display: 'grid',
  gridTemplateColumns: `repeat(auto-fill, minmax(max(${TOPIC_TILE.minWidth}, (100% - 12px) / 2), 1fr))`,
  gap: 1.5,
};

function BrandPicture() {
  const { programBrand = '', programTitle = '' } = useBrand();
  // An address of ten characters or fewer, the empty default included, shows no picture.
  if (programBrand.length <= 10) return null;
  return (
    <OutsidePicture
      src={programBrand}
      alt={programTitle}
      sx={{ maxWidth: 150, maxHeight: 120, mx: 'auto' }}
    />
  );
}

/*
 * Shows the questionnaires open to a user as a carousel of tiles and passes the id of a clicked
 * one to `onOpen`. The list comes from `useQuestionnaires`, and its status matters only while
 * there are no tiles: a card that stands alone then shows progress, a failure with a retry or an
 * empty notice, and one among others draws nothing. Newcomers read the tagline above the carousel
 * and get another footer in its usual place.
 */
import AddIcon from '@mui/icons-material/AddCircleOutlineRounded';
import AssessmentIcon from '@mui/icons-material/FactCheckOutlined';
import { useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import type { Ref } from 'react';
import type { UserRecord } from '@/core/data/records/user';
import { countsAsFilled } from '@/core/data/storedText';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { HomeCard } from '@/features/frames/HomeCard';
import { isNewcomer } from '@/features/plan/homeCards';
import { PictureTile } from '@/features/plan/tiles/PictureTile';
import type { Questionnaire } from './run/runRecords';
import { useQuestionnaires } from './useQuestionnaires';

/**
 * The dynamic import keeps the carousel out of this module's static imports, so a bundler can put
 * it in a chunk of its own.
 */
const Carousel = lazyComponent(() => import('@/core/widgets/carousel/Carousel'), 'Carousel');

const TITLE = 'Self-Assessments';
const TAGLINE = 'Strength & weakness • Personality test';

interface Props {
  user: UserRecord;
  /** From `useAssessments`. */
  onOpen(questionnaireId: string): void;
  /** Among other cards this one is left out while it has no tiles. Where it is all there is, it says why. */
  standsAlone?: boolean;
  /**
   * Attached to the filled row alone. While there are no tiles it points to nothing, so a caller
   * that scrolls to it must expect null.
   */
  ref?: Ref<HTMLDivElement>;
}

/** The row of questionnaires that a person can take. */
export function SelfAssessmentTiles({ user, onOpen, standsAlone, ref }: Props) {
  const { data, status, retry } = useQuestionnaires(user);
  const isNew = isNewcomer(user);

  // The tiles are asked before the status, so tiles already at hand stay on screen while the
  // status is loading or failed.
  if (data.tiles.length === 0) {
    if (!standsAlone) return null;
    return (
      <HomeCard title={TITLE}>
        {status === 'loading' && <LoadingProgress />}
        {status === 'failed' && <LoadFailure inline what="The questionnaires" onRetry={retry} />}
        {status === 'ready' && (
          <Typography color="textSecondary">There are no questionnaires yet.</Typography>
        )}
      </HomeCard>
    );
  }
  return (
    <div ref={ref}>
      <HomeCard
        title={TITLE}
        help="assessments"
        footer={isNew ? 'Monthly benchmark • Change & improvement' : TAGLINE}
      >
        {isNew && (
          <Typography variant="body2" color="info" align="center">
            {TAGLINE}
          </Typography>
        )}
        <Carousel label="Questionnaires" phoneWidth="max(50vw, 19ch)" desktopWidth="max(200px, 19ch)">
          {data.tiles.map((questionnaire) => (
            <Tile
              key={questionnaire.id}
              questionnaire={questionnaire}
              onClick={() => onOpen(questionnaire.id)}
            />
          ))}
        </Carousel>
      </HomeCard>
    </div>
  );
}

function Tile({ questionnaire, onClick }: { questionnaire: Questionnaire; onClick(): void }) {
  // The default title also reaches the label, so a questionnaire without a title is announced as
  // "Open Assessment". The stored colour and icon are used only if `countsAsFilled` accepts them;
  // otherwise the tile is the theme's blue with the assessment icon.
  const { title = 'Assessment', subtitle, backgroundColor, url, icon } = questionnaire;
  const { palette } = useTheme();
  return (
    <PictureTile
      title={title}
      subtitle={subtitle}
      label={`Open ${title}`}
      color={countsAsFilled(backgroundColor) ? backgroundColor : palette.themeBlue}
      picture={url}
      fade="behind"
      icon={<AddIcon fontSize="small" />}
      height="max(20vh, 200px, 22ch)"
      onClick={onClick}
    >
      {countsAsFilled(icon) ? (
        <OutsidePicture src={icon} alt="" sx={emblem} />
      ) : (
        <AssessmentIcon sx={emblem} />
      )}
    </PictureTile>
  );
}

/**
 * Shared by the stored icon and its substitute, so both take the same space in a tile. It can
 * stand below `Tile` because it is read when a tile is drawn, after the module has run.
 */
const emblem = { width: '100%', height: '60%', alignSelf: 'center', objectFit: 'contain' } as const;

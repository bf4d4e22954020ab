/*
 * Draws one module as a card that unfolds, either as a picture tile or as a plain row with an
 * avatar. Whether it is unfolded is held by the parent and comes in as isExpanded, so a tap only
 * calls onUnfold or onChoose, and the card changes once its props do. The details that fold out
 * below are one large button that chooses the module.
 */
import CheckIcon from '@mui/icons-material/Check';
import ExpandMoreIcon from '@mui/icons-material/ExpandMore';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import ButtonBase from '@mui/material/ButtonBase';
import Card from '@mui/material/Card';
import Collapse from '@mui/material/Collapse';
import LinearProgress from '@mui/material/LinearProgress';
import Typography from '@mui/material/Typography';
import type { ModuleEntry } from '@/core/data/catalogue/entries';
import { scrollBehavior } from '@/core/platform/screen/motion';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { ItemAvatar } from '@/core/widgets/tiles/ItemAvatar';
import { completionLabel } from '@/features/xp/completion';
import { PictureTile } from '../tiles/PictureTile';
import { TileAvatar } from '../tiles/TileAvatar';

interface Props {
  module: ModuleEntry;
  /**
   * Selects the picture tile, and with it another label and spacing in the details.
   */
  withPicture: boolean;
  isMain: boolean;
  isExpanded: boolean;
  /**
   * In percent, from 0 to 100, as the determinate progress bar expects it.
   */
  completion: number;
  onUnfold(): void;
  onChoose(): void;
}

/** A module in a program's list: a first tap unfolds it, a tap on what unfolded chooses it. */
export function ModuleCard(props: Props) {
  const { module, withPicture, isMain, isExpanded, onUnfold, onChoose } = props;
  const title = isMain ? `${module.text} (active)` : module.text;

  // Only the picture tile changes its action once unfolded, from onUnfold to onChoose, and shows a
  // check mark for it. The plain row keeps calling onUnfold, so there the choice is made in the
  // details alone.
  return (
    <Card sx={[isMain && { outline: 2, outlineColor: 'secondary.main', outlineStyle: 'solid' }]}>
      {withPicture ? (
        <PictureTile
          title={title}
          subtitle={module.explanationShort}
          color={module.backgroundColor}
          picture={module.url}
          fade="beside"
          icon={isExpanded ? <CheckIcon /> : <ExpandMoreIcon />}
          height="max(160px, 18ch)"
          expanded={isExpanded}
          onClick={isExpanded ? onChoose : onUnfold}
        >
          <TileAvatar icon={module.icon} />
        </PictureTile>
      ) : (
        <ButtonBase aria-expanded={isExpanded} onClick={onUnfold} sx={{ ...area, gap: 1.5 }}>
          <ItemAvatar image={module.icon} backgroundColor={module.backgroundColor} />
          <Box component="span" sx={{ display: 'grid', flex: 1 }}>
            <Typography component="span" variant="subtitle1" sx={{ fontWeight: 700, lineHeight: 1.3 }}>
              {title}
            </Typography>{' '}
            <Typography component="span" color="textSecondary">
              {module.explanationShort}
            </Typography>
          </Box>
          {!isExpanded && <ExpandMoreIcon />}
        </ButtonBase>
      )}
      <Collapse in={isExpanded} unmountOnExit onEntered={bringIntoView}>
        <Details {...props} />
      </Collapse>
    </Card>
  );
}

/**
 * Shared by the plain row and the details. The negative offset draws the focus outline inside the
 * edge, since a Card clips what reaches beyond it.
 */
const area = {
  display: 'flex',
  width: '100%',
  padding: 1.5,
  textAlign: 'left',
  borderRadius: '12px',
  outlineOffset: -3,
} as const;

/**
 * Runs when the unfolding has ended, because only then do the details have their full height. It
 * scrolls the parent, so that the card's head comes along, and "nearest" does not move a card that
 * is already in full view.
 */
const bringIntoView = (details: HTMLElement) =>
  details.parentElement?.scrollIntoView({ block: 'nearest', behavior: scrollBehavior() });

/**
 * The inner Choose is a span without role or tab stop, since a button must not contain another
 * button and the keyboard needs only one stop here.
 */
function Details({ module, withPicture, completion, onChoose }: Props) {
  // An empty label leaves out the bar too. The parentheses go only on a picture card above 99: at
  // 99 they are still there, at 100 they are not.
  const progress = completionLabel(completion, withPicture ? 'Pro Level' : '100% completed');

  return (
    <ButtonBase
      onClick={oncePerTap(onChoose)}
      sx={{
        ...area,
        flexWrap: 'wrap',
        justifyContent: 'flex-end',
        gap: 1.5,
        paddingTop: withPicture ? 1.5 : 0,
      }}
    >
      <Typography component="span" sx={{ width: '100%' }}>
        {module.definition}
      </Typography>
      {progress && (
        <Typography component="span" variant="body2" color="textSecondary" sx={{ flex: 1 }}>
          {withPicture && completion > 99 ? progress : `(${progress})`}
          <LinearProgress
            aria-hidden
            variant="determinate"
            color="secondary"
            value={completion}
            sx={{ marginTop: 0.5 }}
          />
        </Typography>
      )}
      <Button
        component="span"
        role="none"
        tabIndex={-1}
        size="small"
        startIcon={<CheckIcon titleAccess="Choose the skill" />}
      >
        Choose
      </Button>
    </ButtonBase>
  );
}

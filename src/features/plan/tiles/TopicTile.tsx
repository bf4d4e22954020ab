import ChevronRightIcon from '@mui/icons-material/ChevronRight';
import StarIcon from '@mui/icons-material/StarRounded';
import TodayIcon from '@mui/icons-material/TodayRounded';
import Box from '@mui/material/Box';
import { alpha, type Theme } from '@mui/material/styles';
import type { ModuleEntry } from '@/core/data/catalogue/entries';
import { sproutImage } from '@/core/widgets/media';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';
import { completionLabel } from '@/features/xp/completion';
import { PictureTile } from './PictureTile';

/** Grows with the person's text size, so that the longest word of a title stays whole. */
export const TOPIC_TILE = {
  minWidth: 'min(100%, 16ch)',
  maxWidth: 'max(200px, 17ch)',
  height: 'max(clamp(160px, 44vw, 190px), 18ch)',
};

interface Props {
  /** A module or program, or an entry made up in their shape. */
  item: Pick<ModuleEntry, 'text' | 'explanationShort' | 'backgroundColor' | 'url' | 'icon'>;
  /** From `moduleCompletion`. */
  completion?: number;
  mark?: 'main' | 'today';
  /** In place of the short explanation and the arrow. */
  subtitle?: string;
  onClick(): void;
}

/** The square tile of a module, as the coaching plan and the chat show it. */
export function TopicTile({ item, completion = 0, mark, subtitle, onClick }: Props) {
  const progress = completionLabel(completion);

  return (
    <div style={cell}>
      <PictureTile
        title={item.text}
        subtitle={subtitle || item.explanationShort}
        label={subtitle && `${item.text}: ${subtitle}`}
        color={item.backgroundColor}
        picture={item.url}
        fade="behind"
        icon={subtitle === undefined && <ChevronRightIcon fontSize="small" />}
        height={TOPIC_TILE.height}
        onClick={onClick}
      >
        <OutsidePicture src={item.icon} fallback={sproutImage} alt="" sx={avatar} />
        {mark === 'main' && <StarIcon titleAccess="Main module" sx={corner} />}
        {mark === 'today' && <TodayIcon titleAccess="Today's Module" sx={corner} />}
        {progress && (
          <Box component="span" sx={progressTag}>
            {progress}
          </Box>
        )}
      </PictureTile>
    </div>
  );
}

const cell = { width: '100%', maxWidth: TOPIC_TILE.maxWidth, marginInline: 'auto' };

const avatar = { width: '100%', padding: '12px 12px 20px', objectFit: 'contain' } as const;

const tag = ({ palette }: Theme) =>
  ({
    position: 'absolute',
    color: palette.themeGold,
    backgroundColor: alpha(palette.common.black, 0.7),
  }) as const;

const corner = (theme: Theme) => ({
  ...tag(theme),
  top: 8,
  right: 8,
  padding: '3px',
  borderRadius: '50%',
  fontSize: 26,
});

const progressTag = (theme: Theme) => ({
  ...tag(theme),
  ...theme.typography.body2,
  color: theme.palette.themeGold,
  left: 0,
  bottom: 0,
  padding: '1px 8px 1px 12px',
  borderTopRightRadius: 8,
  fontWeight: 700,
});

/*
 * Draws a module as a card: an avatar chip above, a dark strip with name and short explanation
 * below, and a picture or a gradient behind both. The spans only display; a single button laid
 * over the card takes the click and calls onChoose.
 */
import ChooseIcon from '@mui/icons-material/ChevronRightRounded';
import Box from '@mui/material/Box';
import { alpha, useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import type { ModuleEntry } from '@/core/data/catalogue/entries';
import { cssUrl } from '@/core/data/storedText';
import { CoveringButton } from '@/core/widgets/tiles/CoveringButton';
import { ItemAvatarChip } from '@/core/widgets/tiles/ItemAvatarChip';

export function ModuleTile({ module, onChoose }: { module: ModuleEntry; onChoose(): void }) {
  const { palette, styles } = useTheme();
  const { value, text, explanationShort, icon, backgroundColor, url = '' } = module;
  // Both are required, though value is not displayed: a module without it gives no tile at all.
  if (!value || !text) return null;
  const { borderRadius, backgroundColor: plain } = styles.cardJournalDayHighlight;
  // The module's own colour comes first; with none, or an empty string, the theme's card colour
  // takes its place and fades to white.
  const gradient = `linear-gradient(${backgroundColor || plain} 0%, ${palette.white} 90%)`;

  // A url counts as a picture only from two characters on, so a missing one, which defaults to an
  // empty string, leads to the gradient. A picture covers the card, and the strip's 70% black
  // keeps the white text readable on it.
  return (
    <Box
      style={{
        borderRadius,
        background: url.length > 1 ? `${cssUrl(url)} right 40% / cover no-repeat` : gradient,
      }}
      sx={{
        position: 'relative',
        display: 'flex',
        flexDirection: 'column',
        alignItems: 'stretch',
        justifyContent: 'space-between',
        minHeight: 160,
        minWidth: 0,
        overflow: 'hidden',
        textAlign: 'left',
      }}
    >
      <Box component="span" sx={{ padding: 1.25 }}>
        <ItemAvatarChip image={icon} backgroundColor={backgroundColor} textBlock={text} squareSize={24} />
      </Box>
      <Box
        component="span"
        sx={{
          display: 'flex',
          alignItems: 'center',
          minHeight: 56,
          paddingInline: 1.5,
          color: 'white',
          backgroundColor: alpha(palette.black, 0.7),
        }}
      >
        <Box component="span" sx={{ display: 'grid', flex: 1 }}>
          <Typography component="b" sx={{ color: 'inherit', fontWeight: 700 }}>
            {text}
          </Typography>
          <Typography component="span" variant="body2" sx={{ color: 'inherit' }}>
            {explanationShort}
          </Typography>
        </Box>
        <ChooseIcon />
      </Box>
      <CoveringButton aria-label={`Choose ${text}`} onClick={onChoose} />
    </Box>
  );
}

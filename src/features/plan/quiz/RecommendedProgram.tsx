/*
 * Draws one recommended program as a tappable card: avatar, title with text, and a picture that
 * fades in from the left. The colours come from the program's record, with the theme's blue where
 * that has no usable one.
 */
import Box from '@mui/material/Box';
import Card from '@mui/material/Card';
import CardActionArea from '@mui/material/CardActionArea';
import { alpha, useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import type { ProgramEntry } from '@/core/data/catalogue/entries';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';
import { isHexColor } from '@/core/widgets/readableColor';
import { ItemAvatar } from '@/core/widgets/tiles/ItemAvatar';

interface Props {
  program: ProgramEntry;
  /**
   * May be missing, in which case the title stands alone.
   */
  text: string | undefined;
  onClick(): void;
}

export function RecommendedProgram({ program, text, onClick }: Props) {
  const { icon, url, backgroundColor } = program;
  const { palette } = useTheme();
  // `alpha` throws on a colour format it can't parse, so a stored value is used only if it is a
  // hex colour.
  const tint = alpha(isHexColor(backgroundColor) ? backgroundColor : palette.themeBlue, 0.16);

  // The avatar prefers the icon if there is a background colour to put it on. Without one the
  // picture comes first and the icon is the last resort.
  return (
    <Card>
      <CardActionArea
        onClick={oncePerTap(onClick)}
        sx={{ display: 'flex', gap: 1.5, minHeight: 96, paddingLeft: 1.5, backgroundColor: tint }}
      >
        <Box component="span" aria-hidden sx={{ flex: 'none' }}>
          <ItemAvatar
            image={(backgroundColor && icon) || url || icon}
            backgroundColor={backgroundColor}
            squareSize={56}
          />
        </Box>
        <Typography component="span" sx={{ flex: 1, paddingBlock: 1.5 }}>
          <Box component="b" sx={{ display: 'block' }}>
            {program.text}:
          </Box>{' '}
          {text}
        </Typography>
        <OutsidePicture src={url} alt="" sx={picture} />
      </CardActionArea>
    </Card>
  );
}

/**
 * The mask leaves the left edge transparent and is opaque from the middle on: at a width of 150
 * the fade covers the first 75 pixels, so the picture blends into the tint beside the text.
 */
const picture = {
  alignSelf: 'stretch',
  width: { xs: 64, sm: 150 },
  objectFit: 'cover',
  maskImage: 'linear-gradient(to right, transparent, black 50%)',
} as const;

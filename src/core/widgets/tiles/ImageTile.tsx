import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import ButtonBase from '@mui/material/ButtonBase';
import { type Theme, useTheme } from '@mui/material/styles';
import type { MouseEventHandler, ReactNode } from 'react';
import { cssUrl } from '@/core/data/storedText';
import { Badge_XP_congrats } from '../media';
import { OutsidePicture } from '../pictures/OutsidePicture';
import { isHexColor, readableColor, textOn } from '../readableColor';
import { ActionCaption } from './ActionCaption';
import { ImageTileTexts, type TileTexts } from './ImageTileTexts';

interface Props extends TileTexts {
  image?: string;
  /** Shown where there is no `image`: an avatar or an icon. */
  avatarImage?: ReactNode;
  /** For what is locked or not yet reached. */
  avatarGreyOut?: boolean;
  backgroundImage?: string;
  /** "white" stands for the page's ground, in dark mode too. */
  backgroundColor?: string;
  /** The content of a button on the right. */
  button?: ReactNode;
  /** With it only the button acts; without it the button is part of the tile. */
  buttonClick?: () => void;
  onClick?: MouseEventHandler;
}

/** A wide tile: a picture, two lines of text, and perhaps a button. */
export function ImageTile(props: Props) {
  const { clickText, button, buttonClick, onClick } = props;
  const frame = frameStyle(useTheme(), props);

  const content = (
    <>
      <Picture {...props} />
      <Box component="span" sx={textCell}>
        <ImageTileTexts {...props} />{' '}
        {clickText && <ActionCaption sx={{ order: 1, marginLeft: 'auto' }}>{clickText}</ActionCaption>}
      </Box>{' '}
      {button && buttonClick && (
        <Button variant="contained" onClick={buttonClick} sx={tileButton}>
          {button}
        </Button>
      )}
      {button && !buttonClick && (
        <Button component="span" role="none" tabIndex={-1} sx={tileButton}>
          {button}
        </Button>
      )}
    </>
  );

  return onClick && !buttonClick ? (
    <ButtonBase onClick={onClick} sx={frame}>
      {content}
    </ButtonBase>
  ) : (
    <Box sx={frame}>{content}</Box>
  );
}

// The caption shares the first line, as far as that has room for both. The second line has the whole width.
const textCell = {
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: '2px 8px',
  flex: '1 0 5rem',
  maxWidth: '100%',
  '& > :first-of-type': { flex: 1 },
  '& > :nth-of-type(2)': { order: 2, flex: '0 0 100%', minWidth: 0 },
};
// Where its longest word needs the room, it moves below the texts.
const tileButton = {
  flex: 'none',
  minWidth: 'min-content',
  maxWidth: '33%',
  marginLeft: 'auto',
  paddingInline: 1.5,
  '&&': { textAlign: 'center' },
};

function frameStyle({ palette, styles }: Theme, props: Props) {
  const { backgroundColor, backgroundImage, color, buttonClick, onClick } = props;
  const isPressable = onClick || (!buttonClick && (props.button || props.clickText));
  const isTransparent = backgroundColor === 'transparent';
  const ground = backgroundColor === 'white' ? palette.backPrimary : backgroundColor || palette.backPaper;
  const onGround = (text: string) =>
    isHexColor(ground) && isHexColor(text) ? readableColor(text, ground) : text;
  // Shaded until it can be read, the theme's text would end up a dull grey.
  const textColor = onGround(palette.themeText) === palette.themeText ? palette.themeText : textOn(ground);
  const highlight = { backgroundColor: palette.themeGold, '&, & > span > svg': { color: palette.black } };

  return {
    ...(isTransparent ? styles.CardDialogueButtonTransparent : styles.CardDialogueButton),
    position: 'relative',
    display: 'flex',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 1.5,
    width: '100%',
    minWidth: 'min(100%, 150px + 11vw)',
    padding: '10px',
    textAlign: 'left',
    color: color ?? textColor,
    backgroundColor: ground,
    backgroundImage: backgroundImage ? cssUrl(backgroundImage) : 'none',
    backgroundPosition: 'center',
    backgroundSize: 'cover',
    transition: 'background-color 0.2s',
    '@media (hover: hover)': { '&:hover': isPressable ? highlight : {} },
  };
}

function Picture({ title = '', image, avatarImage, avatarGreyOut }: Props) {
  return (
    <Box
      component="span"
      sx={({ borderRadius }) => ({
        display: 'flex',
        flex: 'none',
        width: 'min(22%, 84px)',
        aspectRatio: '1',
        overflow: 'hidden',
        borderRadius: `${borderRadius}px`,
        filter: avatarGreyOut ? 'grayscale(1)' : undefined,
        '&& > *': { width: '100%', height: '100%', objectFit: 'contain' },
      })}
    >
      {!image && avatarImage ? (
        avatarImage
      ) : (
        <OutsidePicture src={image} fallback={Badge_XP_congrats} alt={title} />
      )}
    </Box>
  );
}

/*
 * Draws a progress ring with a round icon or image in its middle and a text below it. The outer
 * component sizes a square, lets the doughnut fill it, lays a disc over the ring's hole and hands
 * the props it doesn't use itself to `Face`, which decides between icon and image. The same
 * content then goes into a button or a plain span, depending on whether there is a click handler.
 */
import StarRoundedIcon from '@mui/icons-material/StarRounded';
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import type { SvgIconProps } from '@mui/material/SvgIcon';
import { useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import type { ComponentType } from 'react';
import { PercentDoughnut } from './PercentDoughnut';

interface Props {
  percentage?: number;
  colorCircle?: string;
  /** The edge of the square that holds the ring. */
  height?: number | string;
  /**
   * Wins over `image` when both are given. With neither, or with an empty image address, a star is
   * drawn.
   */
  icon?: ComponentType<SvgIconProps>;
  image?: string;
  /** The colour of the icon, or the one behind the image. */
  colorButton?: string;
  /**
   * Acts on an image, not on an icon, and gives way to `avatarNotVisible`, whose filter is grey
   * already.
   */
  avatarGreyOut?: boolean;
  /** Greys the image out and blurs it. */
  avatarNotVisible?: boolean;
  text?: string;
  colorText?: string;
  onClick?: () => void;
}

const column = {
  display: 'inline-flex',
  flexDirection: 'column',
  alignItems: 'center',
  verticalAlign: 'top',
} as const;

/** A round picture inside a progress ring, over a caption. Without `onClick` it leaves clicks to its parent. */
export function ProgressRingButton({
  percentage,
  colorCircle,
  height = 64,
  text,
  colorText,
  onClick,
  ...face
}: Props) {
  // The single space is truthy, so it takes the place of the percentage in the centre, while the
  // doughnut trims it for its label and still announces the percentage. A cutout of 92 makes the
  // hole's radius 49 * 0.92 = 45.08, which leaves a ring about 4 wide in a box of 100.
  const content = (
    <>
      <span style={{ position: 'relative', width: height, height, margin: 4 }}>
        <PercentDoughnut
          percentage={percentage}
          colorMain={colorCircle}
          overWriteText=" "
          cutoutPercentage={92}
        />
        <Box
          component="span"
          sx={{
            position: 'absolute',
            inset: '4px',
            display: 'flex',
            alignItems: 'center',
            justifyContent: 'center',
            borderRadius: '50%',
            backgroundColor: 'backPrimary',
            '@media (hover: hover)': { '&:hover': { backgroundColor: 'themeGold' } },
          }}
        >
          <Face {...face} />
        </Box>
      </span>
      <Typography component="span" variant="body2" sx={{ textAlign: 'center', color: colorText }}>
        {text}
      </Typography>
    </>
  );

  return onClick ? (
    <ButtonBase onClick={onClick} sx={{ ...column, borderRadius: 3 }}>
      {content}
    </ButtonBase>
  ) : (
    <span style={column}>{content}</span>
  );
}

function Face({ icon, image, colorButton, avatarGreyOut, avatarNotVisible }: Props) {
  const { palette } = useTheme();
  const size = { width: '80%', height: '80%' };
  if (icon || !image) {
    const Icon = icon ?? StarRoundedIcon;
    return <Icon sx={{ ...size, color: colorButton ?? palette.accentText }} />;
  }
  const greyOut = avatarGreyOut ? 'grayscale(1)' : undefined;
  return (
    <img
      src={image}
      alt=""
      style={{
        ...size,
        padding: 3,
        objectFit: 'contain',
        opacity: 0.94,
        backgroundColor: colorButton || palette.themeGold,
        borderRadius: colorButton === 'transparent' ? 0 : '50%',
        filter: avatarNotVisible ? 'grayscale(1) blur(2px)' : greyOut,
      }}
    />
  );
}

/*
 * Draws one line of a settings list: icon, label and hint on the left, then a value, then a
 * control or a chevron. The texts are built once and put into one of two frames: a button when
 * there is a click handler, otherwise a box. Both frames carry `data-settings-row`, by which the
 * shared style draws a hairline between neighbouring rows and none above the first.
 */
import ChevronRightIcon from '@mui/icons-material/ChevronRight';
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';

interface Props {
  icon?: ReactNode;
  label: ReactNode;
  hint?: ReactNode;
  value?: ReactNode;
  /** Makes the whole row a button, such as one that opens a dialog to edit the value. */
  onClick?: () => void;
  /** A control. The row is its label, so a tap anywhere on it reaches a switch. */
  children?: ReactNode;
}

const row = {
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 1.5,
  width: '100%',
  minHeight: 54,
  paddingBlock: 1,
  textAlign: 'left',
  '[data-settings-row] + &': { borderTop: 1, borderColor: 'hairline' },
};

const labelIcon = {
  '& > svg': { marginRight: 0.75, color: 'accentText', fontSize: 20, verticalAlign: '-5px' },
};

export function SettingsRow({ icon, label, hint, value, onClick, children }: Props) {
  // Beside a control the texts start from no width and may shrink; without one they keep their
  // natural width. Only undefined leaves the value out, so a 0 is still drawn.
  const texts = (
    <>
      <Box component="span" sx={{ flex: children ? '1 1 0' : '1 0 auto', maxWidth: value ? '55%' : '70%' }}>
        <Typography component="span" sx={{ display: 'block', fontWeight: 500, ...labelIcon }}>
          {icon}
          {label}
        </Typography>{' '}
        {hint && (
          <Typography component="span" variant="body2" color="textSecondary" sx={{ display: 'block' }}>
            {hint}
          </Typography>
        )}
      </Box>{' '}
      {value !== undefined && (
        <Typography
          component="span"
          color="secondary"
          sx={{ marginLeft: 'auto', fontWeight: 700, textAlign: 'right' }}
        >
          {value}
        </Typography>
      )}
    </>
  );

  // The click handler wins: children passed along with it are not drawn, as a button must not
  // contain another control.
  if (onClick) {
    return (
      <ButtonBase data-settings-row onClick={onClick} sx={row}>
        {texts}
        <ChevronRightIcon sx={{ marginInline: -0.75, color: 'mutedText' }} />
      </ButtonBase>
    );
  }
  return (
    <Box data-settings-row component={children ? 'label' : 'div'} sx={row}>
      {texts}
      {children}
    </Box>
  );
}

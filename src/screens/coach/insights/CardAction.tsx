import type { SvgIconComponent } from '@mui/icons-material';
import ButtonBase from '@mui/material/ButtonBase';

interface Props {
  Icon: SvgIconComponent;
  disabled?: boolean;
  onClick(): void;
  children: string;
}

const LOOK = {
  flex: 1,
  flexDirection: 'column',
  gap: 0.25,
  padding: 1,
  borderRadius: 1,
  typography: 'body2',
  fontWeight: 700,
  color: 'accentText',
  '&:hover': { backgroundColor: 'action.hover' },
  '&:disabled': { color: 'text.disabled' },
};

/** One of a row of buttons on a client's card: an icon over its caption. */
export const CardAction = ({ Icon, children, ...button }: Props) => (
  <ButtonBase {...button} sx={LOOK}>
    <Icon />
    {children}
  </ButtonBase>
);

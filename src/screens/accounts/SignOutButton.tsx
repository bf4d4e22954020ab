import LogoutIcon from '@mui/icons-material/Logout';
import Button, { type ButtonProps } from '@mui/material/Button';
import { useSignOut } from '@/core/data/session/useSignOut';

export function SignOutButton({ children = 'Sign Out', ...look }: Omit<ButtonProps, 'onClick'>) {
  return (
    <Button variant="outlined" color="secondary" startIcon={<LogoutIcon />} {...look} onClick={useSignOut()}>
      {children}
    </Button>
  );
}

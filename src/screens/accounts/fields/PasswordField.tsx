import VisibilityOffIcon from '@mui/icons-material/VisibilityOffOutlined';
import VisibilityIcon from '@mui/icons-material/VisibilityOutlined';
import IconButton from '@mui/material/IconButton';
import { useState } from 'react';
import { AUTH_TEXTS } from '../authTexts';
import { Field, type FieldProps } from './Field';

/** Leaves what is typed alone: blanks are part of a password. */
export function PasswordField(field: FieldProps & { autoComplete: 'current-password' | 'new-password' }) {
  const [isShown, setShown] = useState(false);
  return (
    <Field
      name="password"
      placeholder={AUTH_TEXTS.form_password}
      type={isShown ? 'text' : 'password'}
      inputProps={{ autoCapitalize: 'none' }}
      endAdornment={
        <IconButton
          edge="end"
          aria-label="toggle password visibility"
          aria-pressed={isShown}
          onClick={() => setShown(!isShown)}
        >
          {isShown ? <VisibilityOffIcon /> : <VisibilityIcon />}
        </IconButton>
      }
      {...field}
    />
  );
}

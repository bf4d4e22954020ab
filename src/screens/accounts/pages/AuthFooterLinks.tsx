/*
 * Sets the rows of LINKS in one centred line, each through OutsideLink, with a dot before every
 * link but the first.
 */
import Typography from '@mui/material/Typography';
import { Fragment } from 'react';
import { settings } from '@/core/settings';
import { AUTH_TEXTS } from '../authTexts';
import { OutsideLink } from './OutsideLink';

/**
 * `as const` keeps each row a pair of label and address. The label is also the React key, so no
 * two rows may share one.
 */
const LINKS = [
  [AUTH_TEXTS.linkAbout, settings.links.about],
  [AUTH_TEXTS.linkHelp, settings.links.support],
  [AUTH_TEXTS.linkPrivacy, settings.links.privacy],
  [AUTH_TEXTS.linkTerms, settings.links.terms],
] as const;

export function AuthFooterLinks() {
  return (
    <Typography component="footer" variant="body2" sx={{ color: 'mutedText', textAlign: 'center' }}>
      {LINKS.map(([label, href], position) => (
        <Fragment key={label}>
          {position > 0 && '\u00a0·\u00a0'}
          <OutsideLink href={href} underline="hover" sx={{ color: 'inherit', padding: '8px 4px' }}>
            {label}
          </OutsideLink>
        </Fragment>
      ))}
    </Typography>
  );
}

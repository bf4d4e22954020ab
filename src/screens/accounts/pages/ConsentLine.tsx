/*
 * Renders the consent sentence with its links to the terms and the privacy policy; `by` names the
 * act that counts as agreeing and has to read well after "By".
 */
import Typography from '@mui/material/Typography';
import { settings } from '@/core/settings';
import { OutsideLink } from './OutsideLink';

export function ConsentLine({ by }: { by: 'continuing' | 'signing up' }) {
  return (
    <Typography variant="body2" sx={{ color: 'mutedText', textAlign: 'center', textWrap: 'balance' }}>
      By {by}, you agree to the Velmo{' '}
      <OutsideLink href={settings.links.terms} underline="always">
        Terms of Service
      </OutsideLink>
      . Read our{' '}
      <OutsideLink href={settings.links.privacy} underline="always">
        Privacy Policy
      </OutsideLink>
    </Typography>
  );
}

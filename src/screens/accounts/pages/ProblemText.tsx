/*
 * Turns a problem into an alert: first its background, if there is one, in the normal colour, then
 * the message itself in the error colour. A problem names its links by key, and LINKS supplies the
 * route and the wording, so whoever reports a problem needs to know neither.
 */
import Box from '@mui/material/Box';
import Link from '@mui/material/Link';
import Typography from '@mui/material/Typography';
import { Fragment } from 'react';
import { Link as RouterLink } from 'react-router';
import { ROUTES } from '@/core/routes';
import { AUTH_TEXTS } from '../authTexts';
import { closeEntryDialog, type Problem, type ProblemLink } from '../entry/entryProgress';

/**
 * The Record type demands an entry for each ProblemLink, so a new key does not compile until it
 * has a route and a label here.
 */
const LINKS: Record<ProblemLink, { to: string; label: string; after?: string }> = {
  changePassword: { to: ROUTES.PASSWORD_FORGET, label: AUTH_TEXTS.linkResetPW },
  createAccount: { to: ROUTES.SIGN_UP, label: AUTH_TEXTS.linkResetNEW },
  logIn: { to: ROUTES.SIGN_IN, label: 'go to Log In', after: ' and use this email address.' },
};

export function ProblemText({ problem }: { problem: Problem | undefined }) {
  // An empty message also hides the background.
  if (!problem?.message) return null;
  return (
    <Box role="alert" sx={{ display: 'grid', gap: 1, textAlign: 'center' }}>
      {problem.background && <Sentence {...problem.background} />}
      <Sentence {...problem} color="error" />
    </Box>
  );
}

/**
 * Gets a whole problem as props but reads no `background`, so the nesting ends after one level.
 */
function Sentence({ message, links, color }: Problem & { color?: 'error' }) {
  return (
    <Typography color={color}>
      {message}
      {links?.map((name) => (
        <Fragment key={name}>
          {' '}
          <Link
            component={RouterLink}
            to={LINKS[name].to}
            underline="always"
            sx={{ whiteSpace: 'nowrap' }}
            onClick={closeEntryDialog}
          >
            {LINKS[name].label}
          </Link>
          {LINKS[name].after}
        </Fragment>
      ))}
    </Typography>
  );
}

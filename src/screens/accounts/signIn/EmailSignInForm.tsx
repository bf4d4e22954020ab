/*
 * Offers the email sign-in in two steps: a single button first and, once it is tapped, a form with
 * email, password and a link to the forgotten-password page. What is typed lives in local state
 * and goes to signInWithEmail together with the entrance that the page passes in. The problem to
 * show is read through useEntryProblem, not from the result of that call.
 */
import MailIcon from '@mui/icons-material/MailOutlined';
import Button from '@mui/material/Button';
import Link from '@mui/material/Link';
import { useState } from 'react';
import { Link as RouterLink } from 'react-router';
import { ROUTES } from '@/core/routes';
import { AUTH_TEXTS } from '../authTexts';
import type { Entrance } from '../entry/enter';
import { signInWithEmail } from '../entry/signInWithEmail';
import { EmailField } from '../fields/EmailField';
import { Form } from '../fields/Form';
import { PasswordField } from '../fields/PasswordField';
import { ProblemText } from '../pages/ProblemText';
import { useEntryProblem } from '../pages/useEntrance';

/** A button at first; it unfolds into the form. */
export function EmailSignInForm({ entrance }: { entrance: Entrance }) {
  const [isOpen, setOpen] = useState(false);
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  // Read above the early return, since hooks must run in the same order on each render, and both
  // branches show it.
  const problem = useEntryProblem();

  if (!isOpen) {
    return (
      <>
        <ProblemText problem={problem} />
        <Button size="large" startIcon={<MailIcon />} onClick={() => setOpen(true)}>
          Log In with Email
        </Button>
      </>
    );
  }
  return (
    <Form onSubmit={() => signInWithEmail(entrance, email, password)}>
      <EmailField autoFocus value={email} onChange={setEmail} />
      <PasswordField autoComplete="current-password" value={password} onChange={setPassword} />
      <ProblemText problem={problem} />
      <Link component={RouterLink} to={ROUTES.PASSWORD_FORGET} variant="body1" sx={{ alignSelf: 'end' }}>
        {AUTH_TEXTS.linkForgot}
      </Link>
      <Button type="submit" size="large">
        {AUTH_TEXTS.linkLogin}
      </Button>
    </Form>
  );
}

/*
 * Asks for an email address and requests a password reset for it. One request object holds where
 * the attempt stands: empty at first, then isSending, then either sentTo or problem. Each
 * setRequest replaces the whole object, so the success line and a problem never show together, and
 * a new attempt clears both.
 */
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { accountFailureText } from '@/core/data/errors/accountFailureText';
import { codeOf } from '@/core/data/errors/codeOf';
import { doPasswordReset } from '@/core/data/gateway/accounts';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { ROUTES } from '@/core/routes';
import { AUTH_TEXTS } from '../authTexts';
import type { Problem } from '../entry/entryProgress';
import { EmailField } from '../fields/EmailField';
import { Form } from '../fields/Form';
import { AccountFrame } from '../pages/AccountFrame';
import { AccountHeading } from '../pages/AccountHeading';
import { LogInOffer } from '../pages/LogInOffer';
import { ProblemText } from '../pages/ProblemText';

export function PasswordForgetPage() {
  const gateway = useGateway();
  const [email, setEmail] = useState('');
  const [request, setRequest] = useState<{ isSending?: boolean; sentTo?: string; problem?: Problem }>({});

  async function send() {
    // Drops a further submit while a request is under way, so that the same mail is not asked for
    // twice.
    if (request.isSending) return;
    setRequest({ isSending: true });
    try {
      await doPasswordReset(gateway, email);
      // Keeps its own copy of the address, since the field is emptied next and the status line
      // must still name it.
      setRequest({ sentTo: email });
      setEmail('');
    } catch (error) {
      // Only an unknown address brings the link to create an account; other failures show their
      // text alone.
      const isUnknown = codeOf(error) === AUTH_TEXTS.ERROR_CODE_USER_NOT_FOUND;
      setRequest({
        problem: { message: accountFailureText(error), links: isUnknown ? ['createAccount'] : [] },
      });
    }
  }

  return (
    <AccountFrame heading={<AccountHeading title={AUTH_TEXTS.linkForgot} logoLeadsTo={ROUTES.HOME} />}>
      <Form onSubmit={send}>
        <EmailField autoFocus placeholder="Email" value={email} onChange={setEmail} />
        <ProblemText problem={request.problem} />
        <Typography role="status" sx={{ color: 'successText', fontWeight: 700, textAlign: 'center' }}>
          {request.sentTo && `An email will be sent today to: ${request.sentTo}`}
        </Typography>
        <Typography sx={{ textAlign: 'center' }}>Send me instructions to change password.</Typography>
        <Button type="submit" size="large" loading={request.isSending}>
          Send via email
        </Button>
      </Form>
      <LogInOffer question="Back to Login" />
    </AccountFrame>
  );
}

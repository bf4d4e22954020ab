/*
 * Shows the free sign-up as a chat form inside the account frame, with an offer to log in below
 * it. The address decides whether the page also connects Alexa, which changes both the entrance
 * given to the form and the heading. Outside a browser the page is wrapped, so that a lost
 * connection puts a waiting text in its place; in a browser it is returned bare.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { type ReactNode, useState } from 'react';
import { RECONNECTING_TEXT } from '@/core/platform/connection/connectionTexts';
import { useConnection } from '@/core/platform/connection/useConnection';
import { isBrowser } from '@/core/platform/flavour';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { isAlexaLinking } from '../addressFlags';
import { AccountFrame } from '../pages/AccountFrame';
import { AccountHeading } from '../pages/AccountHeading';
import { LogInOffer } from '../pages/LogInOffer';
import { useEntrance } from '../pages/useEntrance';
import { SignUpChatForm } from './SignUpChatForm';

export function UserSignUpPage() {
  const isLinking = isAlexaLinking();
  const entrance = useEntrance(isLinking ? 'alexaLinking' : 'normal');
  const page = (
    <AccountFrame
      grows
      screenView={['PageSignUp']}
      heading={
        <AccountHeading title="Sign Up For Free">
          {isLinking && <b> and connect with Alexa!</b>}
        </AccountHeading>
      }
    >
      <SignUpChatForm entrance={entrance} />
      <LogInOffer question="Already have an account?" />
    </AccountFrame>
  );
  return isBrowser() ? page : <WhileConnected>{page}</WhileConnected>;
}

/** Hides the page without a connection. It stays mounted, so that what was typed is still there afterwards. */
function WhileConnected({ children }: { children: ReactNode }) {
  const isLost = useConnection().state === 'lost';
  // Starts as not lost, so a page that opens without a connection counts that as its first loss.
  const [seen, setSeen] = useState({ isLost: false, losses: 0 });
  // Setting state while rendering makes React render again at once, and the comparison ends this
  // after one extra pass. Only a change to lost adds 1: lost, regained and lost again counts 1, 1,
  // 2, so the second loss shows the reconnecting text.
  if (seen.isLost !== isLost) setSeen({ isLost, losses: seen.losses + Number(isLost) });

  return (
    <>
      {isLost && (
        <Box sx={{ textAlign: 'center' }}>
          <LoadingProgress type="LoadingPageAnimated" loadingText="I'm getting ready" />
          <Typography>{seen.losses > 1 ? RECONNECTING_TEXT : 'checking your internet...'}</Typography>
        </Box>
      )}
      <div hidden={isLost}>{children}</div>
    </>
  );
}

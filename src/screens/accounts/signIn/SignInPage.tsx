/*
 * Greets a visitor, asks whether they are new, and shows either that welcome or the ways to sign
 * in. SignInPage holds the choice in hasAccount; an address flag, a refusal, an error message or
 * Alexa linking leads straight to the sign-in. WelcomeView reports the answers through callbacks,
 * while SignInView receives the message and, where there is a way back, the function for it. Both
 * answers in the welcome try leaveFrame first and go on inside this page's app only if it returns
 * a falsy value.
 */
import ArrowBackIcon from '@mui/icons-material/ArrowBack';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { useEffect, useState } from 'react';
import { Link, useNavigate } from 'react-router';
import { useBrand } from '@/core/data/brand/useBrand';
import { useCloseOnBack } from '@/core/platform/back/useCloseOnBack';
import { ROUTES } from '@/core/routes';
import { MessageBlocks } from '@/features/conversation/messages/MessageBlocks';
import { addressHas, addressHidesDetails, isAlexaLinking, rememberDetailsHidden } from '../addressFlags';
import { AUTH_TEXTS } from '../authTexts';
import { entryProgress } from '../entry/entryProgress';
import { leaveFrame } from '../leaveFrame';
import { AccountFrame } from '../pages/AccountFrame';
import { AccountHeading } from '../pages/AccountHeading';
import { ConsentLine } from '../pages/ConsentLine';
import { FarewellText } from '../pages/FarewellText';
import { ProblemText } from '../pages/ProblemText';
import { Separator } from '../pages/Separator';
import { useEntrance, useRefusal } from '../pages/useEntrance';
import { EmailSignInForm } from './EmailSignInForm';
import { SocialSignInButtons } from './SocialSignInButtons';

const GREETING = ['Hello', 'I am your AI Coach', 'Do we already know each other?'];
/** Room is kept for each bubble and the avatar, so that the buttons stay put while the greeting is typed. */
const LINE_HEIGHT = 50;

/** Also stands in for any screen that its guard keeps shut; `errorMessage` then says why. */
export function SignInPage({ errorMessage }: { errorMessage?: string }) {
  const brand = useBrand();
  const { programTitle = '', programSubTitle = '', programDescription = '' } = brand;
  const refusal = useRefusal();
  // The initializer runs on the first render only; after that the choice belongs to the state, and
  // the address is not asked again.
  const [hasAccount, setHasAccount] = useState(() => addressHas('flagExistingAccount=true'));
  // Kept here and not in WelcomeView, which unmounts while the sign-in shows. After Back, the
  // greeting is then passed as finished and need not be typed again.
  const [hasGreeted, setHasGreeted] = useState(false);
  const showDetails = !addressHidesDetails();
  const message = refusal ?? errorMessage;
  // With an error message or Alexa linking there is no welcome to return to, so both the Back
  // button and the handling of the device's back are off.
  const isPinned = Boolean(errorMessage) || isAlexaLinking();
  // Set during render, so React renders again before the welcome can appear; the test of
  // hasAccount keeps this from looping. The sign-in then stays even after the refusal is gone,
  // until goBack resets it.
  if (refusal && !hasAccount) setHasAccount(true);

  useEffect(() => {
    if (!showDetails) rememberDetailsHidden();
  }, [showDetails]);

  function goBack() {
    // The refusal must go together with hasAccount: if it stayed, the next render would set
    // hasAccount to true again and Back would have no effect.
    entryProgress.setState({ refusal: undefined });
    setHasAccount(false);
  }
  useCloseOnBack(hasAccount && !isPinned, goBack);

  // Short brand texts count as missing. A title needs more than five characters, so 'Coach' gives
  // way to the default and 'Coaches' is kept; the description needs more than 100 for the program
  // to be shown.
  return (
    <AccountFrame
      screenView={['PageSignIn', 'SignInUser']}
      program={showDetails && programDescription.length > 100 ? brand : undefined}
      heading={
        <AccountHeading title={programTitle.length > 5 ? programTitle : 'Welcome to Velmo'}>
          {programSubTitle.length > 5 ? programSubTitle : 'Your Personal Development Sparring Partner'}
        </AccountHeading>
      }
    >
      <FarewellText />
      {isPinned || hasAccount ? (
        <SignInView message={message} onBack={isPinned ? undefined : goBack} />
      ) : (
        <WelcomeView
          showDetails={showDetails}
          hasGreeted={hasGreeted}
          onGreeted={() => setHasGreeted(true)}
          onHasAccount={() => setHasAccount(true)}
        />
      )}
    </AccountFrame>
  );
}

interface WelcomeProps {
  showDetails: boolean;
  hasGreeted: boolean;
  onGreeted(): void;
  onHasAccount(): void;
}

function WelcomeView({ showDetails, hasGreeted, onGreeted, onHasAccount }: WelcomeProps) {
  const { programIntro, programAvatarName } = useBrand();
  const navigate = useNavigate();
  // An empty Hello list falls back to GREETING as well. With its three lines the box below
  // reserves (3 + 1) * 50 = 200 pixels, the extra line being for the avatar.
  const text = programIntro?.Hello?.length ? programIntro.Hello : GREETING;

  function pushWelcome() {
    if (!leaveFrame(`${ROUTES.WELCOMECHAT}?showdetails=${showDetails}`)) navigate(ROUTES.WELCOMECHAT);
  }

  function pushExisting() {
    // The flag in this address is the one that SignInPage looks for when it starts, so the page
    // opened there begins with the sign-in. If no frame is left, onHasAccount brings about the
    // same here.
    if (!leaveFrame(`${ROUTES.HOME}?showdetails=${showDetails}&flagExistingAccount=true`)) onHasAccount();
  }

  return (
    <>
      <Box sx={{ minHeight: (text.length + 1) * LINE_HEIGHT }}>
        <MessageBlocks
          showAvatar
          messages={[{ uid: 'askName', isCoach: true, text }]}
          typingBotFinishTypingNow={hasGreeted}
          typingDoneHandler={onGreeted}
        />
      </Box>
      <Button size="large" onClick={pushWelcome}>
        I am new to {programAvatarName || 'Velmo'}
      </Button>
      <Separator>or</Separator>
      <Button size="large" variant="outlined" color="secondary" onClick={pushExisting}>
        I have an account
      </Button>
    </>
  );
}

function SignInView({ message, onBack }: { message?: string; onBack?: () => void }) {
  const isLinking = isAlexaLinking();
  // One entrance serves the social buttons and the email form, so that both sign in with the same
  // login type.
  const entrance = useEntrance(isLinking ? 'alexaLinking' : 'normal');

  return (
    <>
      <ProblemText problem={message ? { message } : undefined} />
      {onBack && (
        <Button
          variant="outlined"
          size="small"
          startIcon={<ArrowBackIcon />}
          sx={{ position: 'absolute', top: 12, left: { xs: 0, sm: 12 } }}
          onClick={onBack}
        >
          Back
        </Button>
      )}
      <Typography variant="subtitle1" sx={{ color: 'supportText', fontWeight: 600, textAlign: 'center' }}>
        Sign in to continue
        {isLinking && (
          <b>
            <br /> and connect with Alexa,
          </b>
        )}{' '}
        with
      </Typography>
      <SocialSignInButtons entrance={entrance} below="or" />
      <EmailSignInForm entrance={entrance} />
      <ConsentLine by="continuing" />
      <Separator>Don't have an account?</Separator>
      <Button component={Link} to={ROUTES.SIGN_UP} size="large" variant="outlined" color="secondary">
        {AUTH_TEXTS.linkSignup}
      </Button>
    </>
  );
}

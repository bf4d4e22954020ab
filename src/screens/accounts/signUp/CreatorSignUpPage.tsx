/*
 * Shows a business either two choices or the sign-up form, with the creator program presented in
 * the frame. The form appears after a tap or when the address carries FORM_FLAG, so a page opened
 * through leaveFrame can start with it. CREATOR_CODE ties the parts together: useCreatorProgram
 * loads the edition to present by it, and SignUpForm gets it as the default code.
 */
import Button from '@mui/material/Button';
import { useEffect, useState } from 'react';
import { useNavigate } from 'react-router';
import { LoadAndSaveSignupDefaultCode } from '@/core/data/brand/LoadAndSaveSignupDefaultCode';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { DefaultSet } from '@/core/data/records/signupCode';
import { CREATOR_CODE, creatorNewUserData } from '@/core/data/user/newUserData';
import { isBrowser } from '@/core/platform/flavour';
import { openExternal } from '@/core/platform/openExternal';
import { ROUTES } from '@/core/routes';
import { settings } from '@/core/settings';
import { animatedLogo, brandBannerImage } from '@/core/widgets/media';
import { addressHas, addressHidesDetails } from '../addressFlags';
import { leaveFrame } from '../leaveFrame';
import { AccountFrame } from '../pages/AccountFrame';
import { AccountHeading } from '../pages/AccountHeading';
import { LogInOffer } from '../pages/LogInOffer';
import { PersonalUseHint } from '../pages/PersonalUseHint';
import { SignUpForm } from './SignUpForm';

const FORM_FLAG = 'flagBussinessAccount=true';

/** The sign-up of a business that wants to build a coach of its own. */
export function CreatorSignUpPage() {
  const navigate = useNavigate();
  const program = useCreatorProgram();
  const [hasAskedForForm, setHasAskedForForm] = useState(false);
  const showDetails = !addressHidesDetails();

  function pushCreator() {
    // Set whatever leaveFrame does: if the page stays where it is, this state opens the form; if
    // another page is opened, FORM_FLAG in its address does so there.
    setHasAskedForForm(true);
    leaveFrame(`${ROUTES.CREATOR_SIGN_UP}?showdetails=${showDetails}&${FORM_FLAG}`);
  }

  function pushSignin() {
    // The address carries flagExistingAccount so that SignInPage skips its welcome. The route
    // inside the app is used only when leaveFrame returns a falsy value.
    if (leaveFrame(`${ROUTES.HOME}?showdetails=${showDetails}&flagExistingAccount=true`)) return;
    navigate(ROUTES.SIGN_IN);
  }

  return (
    <AccountFrame
      forCoaches
      screenView={['PageSignUpTeams', 'SignUpCoaches']}
      program={showDetails ? program : undefined}
      heading={<Heading />}
    >
      {hasAskedForForm || addressHas(FORM_FLAG) ? (
        <>
          <SignUpForm defaultSignUp={CREATOR_CODE} installationSet={creatorNewUserData} />
          <LogInOffer question="Already signed up?" onClick={pushSignin} />
          {showDetails && (
            <Button variant="outlined" onClick={() => openExternal(settings.links.productInformation)}>
              Product Information
            </Button>
          )}
        </>
      ) : (
        <>
          <Button size="large" onClick={pushCreator}>
            Create Business Account
          </Button>
          <LogInOffer question="Already have an account?" onClick={pushSignin} />
        </>
      )}
    </AccountFrame>
  );
}

function Heading() {
  // The dot put before both names makes the match end at a whole label. With the product domain
  // 'a.b', the hosts 'a.b' and 'x.a.b' match, but 'xa.b' does not. Outside a browser the first
  // test already decides, and the host name is not read.
  const isOwnHost = !isBrowser() || `.${location.hostname}`.endsWith(`.${settings.productDomain}`);
  return (
    <AccountHeading
      logo={isOwnHost ? animatedLogo : brandBannerImage}
      title={isOwnHost ? 'Velmo for Businesses' : 'Orvana for Businesses'}
    >
      Sign up here if you are ready to <b>Create</b> your custom <b>AI Coach</b> and if you want to access the{' '}
      <b>Creator Panel</b>.
      <PersonalUseHint to="signUp" />
    </AccountHeading>
  );
}

/** The page presents this edition without wearing it. Empty while it loads: its place is kept, so that nothing jumps. */
function useCreatorProgram() {
  const gateway = useGateway();
  // Two kinds of empty are told apart: the empty object means still loading, and undefined means
  // that no set with a programTitle came back, so that the frame gets no program.
  const [program, setProgram] = useState<DefaultSet | undefined>({});
  useEffect(() => {
    void LoadAndSaveSignupDefaultCode(gateway, CREATOR_CODE, 'none').then((loaded) =>
      setProgram(loaded?.programTitle ? loaded : undefined),
    );
  }, [gateway]);
  return program;
}

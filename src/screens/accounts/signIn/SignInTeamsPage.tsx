/*
 * Lays out an email sign-in for coaches, without social buttons, and a link to the coach sign-up.
 * The entrance is made here with the login type 'coachPanel' and handed to EmailSignInForm, which
 * collects the input and starts the sign-in.
 */
import Button from '@mui/material/Button';
import { Link } from 'react-router';
import { ROUTES } from '@/core/routes';
import { animatedLogo } from '@/core/widgets/media';
import { AccountFrame } from '../pages/AccountFrame';
import { AccountHeading } from '../pages/AccountHeading';
import { FarewellText } from '../pages/FarewellText';
import { PersonalUseHint } from '../pages/PersonalUseHint';
import { ProblemText } from '../pages/ProblemText';
import { Separator } from '../pages/Separator';
import { useEntrance, useRefusal } from '../pages/useEntrance';
import { EmailSignInForm } from './EmailSignInForm';

/** The sign-in of the coach and admin hosts. */
export function SignInTeamsPage() {
  const entrance = useEntrance('coachPanel');
  // A plain text, wrapped into a problem object for display above the form. What goes wrong in an
  // attempt is shown by EmailSignInForm itself, through useEntryProblem.
  const refusal = useRefusal();

  return (
    <AccountFrame
      forCoaches
      hideFooter
      screenView={['PageSignIn', 'SignInTeams']}
      heading={
        <AccountHeading logo={animatedLogo} title="Welcome to VELMO for COACHES">
          Login if you are a <b>Coach</b> or if you have a <b>VELMO for Coaches/Teams management account</b>.
          <PersonalUseHint to="userApp" />
        </AccountHeading>
      }
    >
      <FarewellText />
      <ProblemText problem={refusal ? { message: refusal } : undefined} />
      <EmailSignInForm entrance={entrance} />
      <Separator>or</Separator>
      <Button component={Link} to={ROUTES.COACH_SIGN_UP} size="large" variant="outlined" color="secondary">
        Create Coach Account
      </Button>
    </AccountFrame>
  );
}

/*
 * Fills CoachSignUp with the words for coaches and gives it coachesNewUserData as the template,
 * which passes through the form into the sign-up.
 */
import { coachesNewUserData } from '@/core/data/user/newUserData';
import { CoachSignUp } from './CoachSignUp';

export function SignUpCoachesPage() {
  return (
    <CoachSignUp
      screenClass="SignUpCoaches"
      title="Welcome to VELMO for COACHES"
      template={coachesNewUserData}
    >
      Sign up here if you are a <b>Coach</b> and if you have received a <b>Coach-Code</b> to access the{' '}
      <b>Coach Mode</b>.
    </CoachSignUp>
  );
}

/*
 * Fills the shared coach sign-up screen with the teams template, title and invitation text, and
 * holds no state itself.
 */
import { teamsNewUserData } from '@/core/data/user/newUserData';
import { CoachSignUp } from './CoachSignUp';

export function SignUpTeamsPage() {
  return (
    <CoachSignUp screenClass="SignUpTeams" title="Welcome to VELMO for TEAMS" template={teamsNewUserData}>
      Sign up here if you are a <b>Coach</b> or if you have received a <b>Coach-Code</b> for your
      organization.
    </CoachSignUp>
  );
}

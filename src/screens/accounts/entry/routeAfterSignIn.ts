import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import type { UserRecord } from '@/core/data/records/user';
import { isCoach } from '@/core/data/session/roles';
import { ROUTES, type RoutePath } from '@/core/routes';
import { isDetailsHidden } from '../addressFlags';
import { leaveFrame } from '../leaveFrame';

export type Navigate = (path: RoutePath, options: { replace: boolean }) => void | Promise<void>;

/** "coachPanel" is the sign-in of the coach hosts, which knows neither onboarding nor frames. */
export type LoginType = 'normal' | 'alexaLinking' | 'coachPanel';

export function destinationAfterSignIn(loginType: LoginType, user?: UserRecord): RoutePath {
  if (loginType === 'alexaLinking') return ROUTES.ALEXA_SIGN_IN;
  if (loginType === 'coachPanel' || !user || isCoach(user)) return ROUTES.HOME;
  if (user.onboardingRequired === false || user.onboardingDone) return ROUTES.HOME;
  const hasOnlyPublicPrograms = user.programs?.length === 1 && user.programs[0] === PUBLIC_EDITION;
  return user.features?.onboardFutureSelf && hasOnlyPublicPrograms && !isDetailsHidden()
    ? ROUTES.ONBOARDING
    : ROUTES.ONBOARDQUICK;
}

/** Sends the person on. The profile takes the sign-in page's place in the history, so "back" never returns there. */
export async function routeAfterSignIn(
  navigate: Navigate,
  loginType: LoginType,
  user?: UserRecord,
): Promise<void> {
  const destination = destinationAfterSignIn(loginType, user);
  if (loginType !== 'coachPanel' && leaveFrame(destination)) return;
  if (loginType !== 'alexaLinking') await navigate(ROUTES.PROFILE, { replace: true });
  await navigate(destination, { replace: false });
}

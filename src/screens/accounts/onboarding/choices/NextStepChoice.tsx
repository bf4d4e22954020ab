/*
 * Turns the page's active buttons into link tiles and notes the clicked one in the diary.
 * `homeward` supplies picture and route for buttons that lead to `end`; for the others it returns
 * undefined, which leaves the tile without a target from here.
 */
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { OnboardingPageRecord, PageButton } from '@/core/data/records/onboardingPage';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import type { RoutePath } from '@/core/routes';
import { Badge_Accomplishment, Badge_XP_start } from '@/core/widgets/media';
import { noteChoice } from '@/features/diary/noteChoice';
import { activeButtons } from './activeButtons';
import { nextStepNote } from './diaryNotes';
import { LinkTile, type Target } from './LinkTile';

/** Where to go from the onboarding. */
export function NextStepChoice({ page, end }: { page: OnboardingPageRecord; end: RoutePath }) {
  const gateway = useGateway();
  const user = useSessionUser();

  function homeward({ title, feature }: PageButton): Target | undefined {
    // Tested before the feature, so a HOME button with "busy" in its title gets this picture. The
    // match is case-sensitive.
    if (title?.includes('busy')) return { image: Badge_XP_start, route: end };
    return feature === 'HOME' ? { image: Badge_Accomplishment, route: end } : undefined;
  }

  return activeButtons(page).map(([position, button]) => (
    <LinkTile
      key={position}
      button={button}
      target={homeward(button)}
      onClick={() => noteChoice(gateway, user, nextStepNote(button))}
    />
  ));
}

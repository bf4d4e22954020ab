import type { OnboardingPageRecord } from '@/core/data/records/onboardingPage';
import { ROUTES } from '@/core/routes';
import { defaultItemImage } from '@/core/widgets/media';
import { PageAnswer } from '../stepper/PageAnswer';
import { activeButtons } from './activeButtons';
import { LinkTile } from './LinkTile';

const HOME = { image: defaultItemImage, route: ROUTES.HOME };

/** Staff pages can make a page of groups, but not its buttons, so a project may have none. */
export const offersGroups = (pages: OnboardingPageRecord[]) =>
  pages.some(
    (page) =>
      page.features?.includes('chooseGroup') &&
      activeButtons(page).some(([, { feature }]) => feature === 'BUTTONSTATE'),
  );

/** The groups of future selves, and whatever other ways out staff have put among them. */
export function GroupChoice({
  page,
  onChoose,
}: {
  page: OnboardingPageRecord;
  onChoose(group?: string): void;
}) {
  const buttons = activeButtons(page);
  if (buttons.length === 0) return <PageAnswer onClick={() => onChoose()}>Okay</PageAnswer>;
  return buttons.map(([position, button]) =>
    button.feature === 'BUTTONSTATE' ? (
      <PageAnswer key={position} onClick={() => onChoose(button.value)}>
        {button.title}
      </PageAnswer>
    ) : (
      <LinkTile key={position} button={button} target={button.feature === 'VALUE' ? HOME : undefined} />
    ),
  );
}

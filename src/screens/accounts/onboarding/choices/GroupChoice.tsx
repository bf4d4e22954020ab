import type { OnboardingPageRecord } from '@/core/data/records/onboardingPage';
import { ROUTES } from '@/core/routes';
import { defaultItemImage } from '@/core/widgets/media';
import { PageAnswer } from '../stepper/PageAnswer';
import { activeButtons } from './activeButtons';
import { LinkTile } from './LinkTile';

const HOME = { image: defaultItemImage, route: ROUTES.HOME };

/** The groups of future selves, and whatever other ways out staff have put among them. */
export function GroupChoice({
  page,
  onChoose,
}: {
  page: OnboardingPageRecord;
  onChoose(group?: string): void;
}) {
  return activeButtons(page).map(([position, button]) =>
    button.feature === 'BUTTONSTATE' ? (
      <PageAnswer key={position} onClick={() => onChoose(button.value)}>
        {button.title}
      </PageAnswer>
    ) : (
      <LinkTile key={position} button={button} target={button.feature === 'VALUE' ? HOME : undefined} />
    ),
  );
}
